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
  LanguageMemory(IDisposer& life, Texts& texts, PreferenceStore& preferences)
      : _life(life), _texts(texts), _preferences(preferences) {}
  void Initialize() override {
    _texts.SetLanguage(_preferences.Text(kLanguage, DeviceCulture().Language));
    _texts.Language().Skip(1).Subscribe(_life, [this](const std::string& code) {
      _preferences.Set(kLanguage, code);
      _preferences.Flush();
    });
  }

 private:
  static constexpr std::string_view kLanguage = "Language";
  IDisposer& _life;
  Texts& _texts;
  PreferenceStore& _preferences;
};

}  // namespace varnholt
