#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/panels/PanelView.h"

namespace varnholt {

// What the player may have otherwise, and ways to reach those who made the game.
class SettingsPanelView final : public PanelView {
 public:
  SettingsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "SettingsPanelView"),
        _music(Part<ReactiveButton>("MusicToggle")),
        _sound(Part<ReactiveButton>("SoundToggle")),
        _languages(Part<ReactiveButton>("LanguagesButton")) {}

  const IReadOnlyButton& Music() const { return _music; }
  const IReadOnlyButton& Sound() const { return _sound; }
  const IReadOnlyButton& Languages() const { return _languages; }
  // WriteUs, PrivacyPolicy, TermsAndConditions or Imprint
  const IReadOnlyButton& Outside(const std::string& name) const {
    return Part<ReactiveButton>(name + "Button");
  }
  void SetMusic(bool on, const std::string& text) { Show(_music.Owner(), on, text); }
  void SetSound(bool on, const std::string& text) { Show(_sound.Owner(), on, text); }
  void SetUserInfo(const std::string& text) { Part<Text>("UserInfo").SetText(text); }

 private:
  static void Show(const Node& toggle, bool on, const std::string& text) {
    toggle.Find("On")->SetVisible(on);
    toggle.Find("Off")->SetVisible(!on);
    toggle.Find("State")->Get<Text>()->SetText(text);
  }
  ReactiveButton &_music, &_sound, &_languages;
};

}  // namespace varnholt
