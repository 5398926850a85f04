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
  LocalizationCheatsContainer(IDisposer& life, CheatConsole& console, Texts& words, Scheduler& time)
      : AbstractCheatContainer(life, console), _words(words), _languages(words.Languages()) {
    Category("Localization");
    Switch(
        "LocaleCycling", [this] { return _cycles.Value(); }, [this](bool on) { _cycles.Set(on); });
    Number(
        "LocaleCycleSpeed", [this] { return _seconds.Value(); },
        [this](float seconds) { _seconds.Set(seconds); }, {.least = 0.1, .most = 3600, .step = 0.1});
    Key("SetEnglish", [&words] { words.SetLanguage("en"); });
    Key("SetGerman", [&words] { words.SetLanguage("de"); });
    MergeAsUnit(_cycles, _seconds).Subscribe(life, [this, &life, &time] {
      const auto pause = static_cast<std::int64_t>(_seconds.Value() * 1000);
      _cycle.Set(_cycles.Value() ? time.Every(life, pause, pause, [this] { UseNextLocale(); })
                                 : Disposable());
    });
  }

 private:
  void UseNextLocale() {
    _current = (_current + 1) % _languages.size();
    _words.SetLanguage(_languages[_current]);
  }

  Texts& _words;
  const std::vector<std::string> _languages;
  std::size_t _current = 0;
  const ReactiveProperty<bool> _cycles;
  const ReactiveProperty<float> _seconds{0.5};
  SerialDisposable _cycle;
};

}  // namespace varnholt
