#pragma once
#include "base/container/IInitializable.h"
#include "engine/text/Texts.h"
#include "game/settings/LanguageSettingsPanelView.h"
#include "game/settings/SettingsPanelView.h"

namespace varnholt {

// Opens over the settings and closes with the choice.
class LanguageSettingsPanelController final : public IInitializable {
 public:
  // The settings come first: what is made later lies on top.
  LanguageSettingsPanelController(IDisposer& life, const SettingsPanelView& settings,
                                  LanguageSettingsPanelView& view, Texts& texts)
      : _life(life), _settings(settings), _view(view), _texts(texts) {}

  void Initialize() override {
    _settings.Languages().OnClickAsObservable().Subscribe(_life, [this] { _view.Open(); });
    for (const std::string& code : _texts.Languages()) {
      LanguageOptionView& option = _view.AddOption(_texts.Get("Language_" + code));
      option.Choose().OnClickAsObservable().Subscribe(_life, [this, code] {
        _texts.SetLanguage(code);
        _view.Close();
      });
      _texts.Language().Subscribe(
          _life, [&option, code](const std::string& spoken) { option.SetSelected(spoken == code); });
    }
  }

 private:
  IDisposer& _life;
  const SettingsPanelView& _settings;
  LanguageSettingsPanelView& _view;
  Texts& _texts;
};

}  // namespace varnholt
