#pragma once
#include "base/container/IInitializable.h"
#include "engine/storage/PreferenceStore.h"
#include "engine/text/Texts.h"
#include "packages/dataplatform/metadata/DeviceCulture.h"

namespace varnholt {

// The game speaks the language that was chosen last, and the device's until then: nobody can agree to what
// they can't read. The choice lies with the device, as the switches for sound do.
class LanguageMemory final : public IInitializable {
 public:
  LanguageMemory(IDisposer& life, Texts& words, PreferenceStore& preferences)
      : _life(life), _words(words), _preferences(preferences) {}
  void Initialize() override {
    _words.SetLanguage(_preferences.Text(kLanguage, DeviceCulture().Language));
    _words.Language().Skip(1).Subscribe(_life, [this](const std::string& code) {
      _preferences.Set(kLanguage, code);
      _preferences.Flush();
    });
  }

 private:
  static constexpr std::string_view kLanguage = "Language";
  IDisposer& _life;
  Texts& _words;
  PreferenceStore& _preferences;
};

}  // namespace varnholt
