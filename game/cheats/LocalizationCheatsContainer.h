#pragma once
#include "base/reactive/Merge.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/text/Texts.h"
#include "game/cheats/AbstractCheatContainer.h"

namespace varnholt {

// Shows each panel in all languages, one after the other, to see whether the words fit.
class LocalizationCheatsContainer final : public AbstractCheatContainer {
 public:
  LocalizationCheatsContainer(IDisposer& life, CheatConsole& console, Texts& texts, Scheduler& scheduler)
      : AbstractCheatContainer(life, console), _texts(texts), _languages(texts.Languages()) {
    Category("Localization");
    Switch(
        "LocaleCycling", [this] { return _cycles.Value(); }, [this](bool on) { _cycles.Set(on); });
    Number(
        "LocaleCycleSpeed", [this] { return _seconds.Value(); },
        [this](float seconds) { _seconds.Set(seconds); }, {.least = 0.1, .most = 3600, .step = 0.1});
    Key("SetEnglish", [&texts] { texts.SetLanguage("en"); });
    Key("SetGerman", [&texts] { texts.SetLanguage("de"); });
    MergeAsUnit(_cycles, _seconds).Subscribe(life, [this, &life, &scheduler] {
      const auto pause = static_cast<std::int64_t>(_seconds.Value() * 1000);
      _cycle.Set(_cycles.Value() ? scheduler.Every(life, pause, pause, [this] { UseNextLocale(); })
                                 : Disposable());
    });
  }

 private:
  void UseNextLocale() {
    _current = (_current + 1) % _languages.size();
    _texts.SetLanguage(_languages[_current]);
  }

  Texts& _texts;
  const std::vector<std::string> _languages;
  std::size_t _current = 0;
  const ReactiveProperty<bool> _cycles;
  const ReactiveProperty<float> _seconds{0.5};
  SerialDisposable _cycle;
};

}  // namespace varnholt
