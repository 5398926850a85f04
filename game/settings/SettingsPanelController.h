#pragma once
#include "base/logging/LogCalls.h"
#include "engine/storage/AddressOpener.h"
#include "game/panels/PanelController.h"
#include "game/privacy/AccountDeletionView.h"
#include "game/privacy/IDataPrivacySettingsModel.h"
#include "game/settings/LanguageSettingsPanelView.h"
#include "game/settings/SettingsNotification.h"
#include "game/settings/SettingsPanelView.h"
#include "game/shell/AppStoreHelper.h"
#include "game/shell/IAudioService.h"
#include "game/shell/IUserInfoService.h"
#include "game/shell/WebLinks.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Each switch acts at once.
class SettingsPanelController final : public PanelController<SettingsPanelView> {
 public:
  SettingsPanelController(IDisposer& life, const Lazy<SettingsPanelView>& view,
                          const PanelFramework& framework, IAudioService& audio,
                          const LocalizationKeys& texts, AddressOpener& addresses,
                          const IUserInfoService& user, const BuildKind& build,
                          const SettingsNotification& notification, IDataPrivacySettingsModel& dataPrivacy)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _openPanels(framework.OpenPanels),
        _audio(audio),
        _texts(texts),
        _addresses(addresses),
        _user(user),
        _build(build),
        _notification(notification),
        _dataPrivacy(dataPrivacy) {}

 private:
  void InitializeView() override {
    View().Languages().OnClickAsObservable().Subscribe(
        _life, [this] { _openPanels.OpenPanel<LanguageSettingsPanelView>(); });
    View().Music().OnClickAsObservable().Subscribe(_life, [this] {
      _audio.SetMusicEnabled(!_audio.MusicEnabled());
      ShowSwitches();
    });
    View().Sound().OnClickAsObservable().Subscribe(_life, [this] {
      _audio.SetSoundEnabled(!_audio.SoundEnabled());
      ShowSwitches();
    });
    OpenOutside("WriteUs", WebLinks::FeedbackMail());
    OpenOutside("PrivacyPolicy", WebLinks::PrivacyPolicy);
    OpenOutside("TermsAndConditions", WebLinks::TermsAndConditions);
    OpenOutside("Imprint", WebLinks::Imprint);
    View().RateUs().OnClickAsObservable().Subscribe(_life, [this] {
      Close();
      AppStoreHelper::OpenPlatformStore(_build, _addresses);
    });
    View().DataPrivacy().OnClickAsObservable().Subscribe(_life, [this] { _dataPrivacy.Open(); });
    View().SetAccountDeletion(_dataPrivacy.IsAccountDeletionEnabled());
    View().AccountDeletion().OnClickAsObservable().Subscribe(
        _life, [this] { _openPanels.OpenPanel<AccountDeletionView>(); });
    _notification.CloudSave().Subscribe(_life,
                                        [this](bool waits) { View().SetCloudSaveNotification(waits); });
    _texts.Language().Subscribe(_life, [this] {
      ShowSwitches();
      ShowUser();
    });
    _user.GenerateUserId().Skip(1).Subscribe(_life, [this] { ShowUser(); });
  }

  void OpenOutside(const char* button, const std::string& address) {
    View().Outside(button).OnClickAsObservable().Subscribe(_life,
                                                           [this, address] { _addresses.Open(address); });
  }
  void ShowSwitches() {
    const auto word = [this](bool on) { return _texts.Get(on ? "On" : "Off"); };
    View().SetMusic(_audio.MusicEnabled(), word(_audio.MusicEnabled()));
    View().SetSound(_audio.SoundEnabled(), word(_audio.SoundEnabled()));
  }

  void ShowUser() {
    View().SetUserInfo(FormatMessage(_texts.Get("Version"), {_user.GenerateUserId().Value()}) + "<br>" +
                       _user.SavegameId());
  }

  OpenPanelService& _openPanels;
  IAudioService& _audio;
  const LocalizationKeys& _texts;
  AddressOpener& _addresses;
  const IUserInfoService& _user;
  const BuildKind& _build;
  const SettingsNotification& _notification;
  IDataPrivacySettingsModel& _dataPrivacy;
};

}  // namespace varnholt
