#pragma once
#include "engine/text/Texts.h"
#include "game/player/settings/LanguageSettingsPanelView.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Opens over the settings and closes with the choice.
class LanguageSettingsPanelController final : public PanelController<LanguageSettingsPanelView> {
 public:
  LanguageSettingsPanelController(IDisposer& life, const Lazy<LanguageSettingsPanelView>& view,
                                  const PanelFramework& framework, Texts& words)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _words(words) {}

 private:
  void InitializeView() override {
    for (const std::string& code : _words.Languages()) {
      LanguageOptionView& option = View().AddOption(_words.Get("Language_" + code));
      option.Choose().OnClickAsObservable().Subscribe(_life, [this, code] {
        _words.SetLanguage(code);
        Close();
      });
      _words.Language().Subscribe(
          _life, [&option, code](const std::string& spoken) { option.SetSelected(spoken == code); });
    }
  }

  Texts& _words;
};

}  // namespace varnholt
