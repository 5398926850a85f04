#pragma once
#include "base/logging/LogCalls.h"
#include "engine/storage/AddressOpener.h"
#include "game/economy/purchases/IPurchaseRestoreService.h"
#include "game/player/cloudsave/CloudSaveAnalyticsModel.h"
#include "game/player/cloudsave/CloudSavePanelMediatorModel.h"
#include "game/player/privacy/AccountDeletionView.h"
#include "game/player/privacy/IDataPrivacySettingsModel.h"
#include "game/player/settings/LanguageSettingsPanelView.h"
#include "game/player/settings/SettingsNotification.h"
#include "game/player/settings/SettingsPanelView.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shell/AppStoreHelper.h"
#include "game/shell/IAudioService.h"
#include "game/shell/IUserInfoService.h"
#include "game/shell/WebLinks.h"

namespace varnholt {

// Each switch acts at once.
class SettingsPanelController final : public PanelController<SettingsPanelView> {
 public:
  struct Surroundings {
    IAudioService& SoundSwitches;
    const LocalizationKeys& Terms;
    AddressOpener& Addresses;
    const IUserInfoService& User;
    const BuildKind& Build;
    IDataPrivacySettingsModel& DataPrivacy;
    CloudSavePanelMediatorModel& CloudSaveFlow;
    const CloudSaveAnalyticsModel& CloudSaveEvents;
    const SettingsNotification& Notification;
    IPurchaseRestoreService& Restoring;
    TextBannerService& Banners;
  };
  SettingsPanelController(IDisposer& life, const Lazy<SettingsPanelView>& view,
                          const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _openPanels(framework.OpenPanels),
        _around(around) {}

 private:
  void InitializeView() override {
    View().Languages().OnClickAsObservable().Subscribe(
        _life, [this] { _openPanels.OpenPanel<LanguageSettingsPanelView>(); });
    View().Music().OnClickAsObservable().Subscribe(_life, [this] {
      _around.SoundSwitches.SetMusicEnabled(!_around.SoundSwitches.MusicEnabled());
      ShowSwitches();
    });
    View().Sound().OnClickAsObservable().Subscribe(_life, [this] {
      _around.SoundSwitches.SetSoundEnabled(!_around.SoundSwitches.SoundEnabled());
      ShowSwitches();
    });
    OpenOutside("WriteUs", WebLinks::FeedbackMail());
    OpenOutside("PrivacyPolicy", WebLinks::PrivacyPolicy);
    OpenOutside("TermsAndConditions", WebLinks::TermsAndConditions);
    OpenOutside("Imprint", WebLinks::Imprint);
    View().RateUs().OnClickAsObservable().Subscribe(_life, [this] {
      Close();
      AppStoreHelper::OpenPlatformStore(_around.Build, _around.Addresses);
    });
    View().SetRestorePurchases(_around.Restoring.CanRestorePurchases());
    View().RestorePurchases().OnClickAsObservable().Subscribe(_life, [this] {
      Close();
      _around.Restoring.Restore();
    });
    View().DataPrivacy().OnClickAsObservable().Subscribe(_life, [this] {
      _around.DataPrivacy.Open().Handle(_life, [this](const Exception&) {
        _around.Banners.ShowBanner(_around.Terms.Get("CheckYourInternetConnection"));
      });
    });
    View().SetAccountDeletion(_around.DataPrivacy.IsAccountDeletionEnabled());
    View().AccountDeletion().OnClickAsObservable().Subscribe(
        _life, [this] { _openPanels.OpenPanel<AccountDeletionView>(); });
    View().CloudSave().OnClickAsObservable().Subscribe(_life, [this] {
      _around.CloudSaveFlow.StartCloudSaveProgress();
      _around.CloudSaveEvents.PublishOpenEvent();
    });
    _around.Notification.CloudSave().Subscribe(
        _life, [this](bool waits) { View().SetCloudSaveNotification(waits); });
    _around.Terms.Language().Subscribe(_life, [this] {
      ShowSwitches();
      ShowUser();
    });
    _around.User.GenerateUserId().Skip(1).Subscribe(_life, [this] { ShowUser(); });
  }

  void OpenOutside(const char* button, const std::string& address) {
    View().Outside(button).OnClickAsObservable().Subscribe(
        _life, [this, address] { _around.Addresses.Open(address); });
  }
  void ShowSwitches() {
    const auto word = [this](bool on) { return _around.Terms.Get(on ? "On" : "Off"); };
    View().SetMusic(_around.SoundSwitches.MusicEnabled(), word(_around.SoundSwitches.MusicEnabled()));
    View().SetSound(_around.SoundSwitches.SoundEnabled(), word(_around.SoundSwitches.SoundEnabled()));
  }

  void ShowUser() {
    View().SetUserInfo(FormatMessage(_around.Terms.Get("Version"), {_around.User.GenerateUserId().Value()}) +
                       "<br>" + _around.User.SavegameId());
  }

  OpenPanelService& _openPanels;
  const Surroundings& _around;
};

}  // namespace varnholt
