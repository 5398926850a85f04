#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// Sound, music, language and the player's data, and ways to reach those who made the game.
class SettingsPanelView final : public PanelView {
 public:
  SettingsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "SettingsPanelView") {}
  AroundPanel Around() const override { return {HudState(), BottomHudState()}; }

  const IReadOnlyButton& Music() const { return Part<ReactiveButton>("MusicToggle"); }
  const IReadOnlyButton& Sound() const { return Part<ReactiveButton>("SoundToggle"); }
  const IReadOnlyButton& Languages() const { return Part<ReactiveButton>("LanguagesButton"); }
  // WriteUs, PrivacyPolicy, TermsAndConditions or Imprint
  const IReadOnlyButton& Outside(const std::string& name) const {
    return Part<ReactiveButton>(name + "Button");
  }
  void SetMusic(bool on, const std::string& text) { Show("MusicToggle", on, text); }
  void SetSound(bool on, const std::string& text) { Show("SoundToggle", on, text); }
  const IReadOnlyButton& RateUs() const { return Part<ReactiveButton>("RateUsButton"); }
  const IReadOnlyButton& RestorePurchases() const { return Part<ReactiveButton>("RestorePurchasesButton"); }
  void SetRestorePurchases(bool visible) { Part("RestorePurchasesButton").SetVisible(visible); }
  const IReadOnlyButton& DataPrivacy() const { return Part<ReactiveButton>("DataPrivacyButton"); }
  const IReadOnlyButton& AccountDeletion() const { return Part<ReactiveButton>("AccountDeletionButton"); }
  void SetAccountDeletion(bool enabled) { Part("AccountDeletionButton").SetVisible(enabled); }
  const IReadOnlyButton& CloudSave() const { return Part<ReactiveButton>("CloudSaveButton"); }
  void SetCloudSaveNotification(bool visible) {
    Part("CloudSaveNotification").SetVisible(visible);
    Part<Text>("CloudSaveNotification/Text").SetText("!");
  }
  void SetUserInfo(const std::string& text) { Part<Text>("UserInfo").SetText(text); }

 private:
  void Show(const std::string& toggle, bool on, const std::string& text) {
    Part(toggle + "/On").SetVisible(on);
    Part(toggle + "/Off").SetVisible(!on);
    Part<Text>(toggle + "/State").SetText(text);
  }
};

}  // namespace varnholt
