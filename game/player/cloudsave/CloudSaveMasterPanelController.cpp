#include "game/player/cloudsave/CloudSaveMasterPanelController.h"

#include "game/screen/texts/UpdateOnCurrentLanguage.h"
#include "game/shell/AppStoreHelper.h"

namespace varnholt {
namespace {

using Back = UiInteractionGoBackReason;
using Sure = UiInteractionConfirmReason;
using Other = UiInteractionElementType;

void Tell(const CloudSaveAnalyticsModel& events, Back why) { events.PublishGoBackButtonEvent(why); }
void Tell(const CloudSaveAnalyticsModel& events, Sure of) { events.PublishConfirmButtonEvent(of); }
void Tell(const CloudSaveAnalyticsModel& events, Other button) { events.PublishEvent(button); }

}  // namespace

void CloudSaveMasterPanelController::Initialize() {
  _around.Selection.Selected().Subscribe(_life, [this](Status status) { OnStatusChanged(status); });
  OnClosed().Subscribe(_life, [this] { _around.Selection.ResetStatus(); });
}

void CloudSaveMasterPanelController::InitializeView() {
  CloudSavePanelMediatorModel& flow = _around.Flow;
  const auto look = [&flow] { flow.StartCloudSaveProgress(); };
  const auto close = [this] { Close(); };

  // Each button says what was pressed, then does it.
  const auto on = [this](Status shown, const char* button, auto what, auto act) {
    View().Button(shown, button).OnClickAsObservable().Subscribe(_life, [this, what, act] {
      Tell(_around.Events, what);
      act();
    });
  };
  on(Status::Cancel, "BackButton", Back::CancelQuitCloudSave, look);
  on(Status::Cancel, "ConfirmButton", Sure::BackToSettings, close);
  on(Status::Conflict, "UploadButton", Other::TakeLocalButton, [&flow] { flow.TakeLocalSave(); });
  on(Status::Conflict, "DownloadButton", Other::TakeRemoteButton, [&flow] { flow.TakeCloudSave(); });
  on(Status::Conflict, "CancelButton", Other::CancelButton, [&flow] { flow.CancelCloudSave(); });
  on(Status::Download, "BackButton", Back::CancelDownloadSavegame, look);
  on(Status::Download, "ConfirmButton", Sure::DownloadSavegame, [&flow] { flow.ConfirmCloudSave(); });
  on(Status::GameCenter, "BackButton", Back::NoGameCenterConnection, close);
  on(Status::GenericError, "ConfirmButton", Sure::GenericError, close);
  on(Status::GooglePlay, "BackButton", Back::NoGooglePlayGamesConnection, close);
  on(Status::GooglePlay, "ConnectButton", Other::ConnectButton, [&flow] { flow.ConnectDevicePlatform(); });
  on(Status::NoInternet, "BackButton", Back::NoInternetConnection, close);
  on(Status::Synchronized, "ConfirmButton", Other::AwesomeButton, close);
  on(Status::Update, "BackButton", Back::GameNeedsUpdate, close);
  on(Status::Update, "UpdateButton", Other::UpdateButton,
     [this] { AppStoreHelper::OpenPlatformStore(_around.Build, _around.Addresses); });
  on(Status::Upload, "BackButton", Back::CancelUploadSavegame, look);
  on(Status::Upload, "ConfirmButton", Sure::UploadSavegame, [&flow] { flow.ConfirmLocalSave(); });

  UpdateOnCurrentLanguage(_around.Errors.ErrorCode(), _around.Texts)
      .Subscribe(_life, [this](std::int32_t code) { View().SetErrorCode(_around.Texts.ErrorCode(code)); });
  _around.Errors.ErrorMessage().Subscribe(
      _life, [this](const std::string& message) { View().SetErrorMessage(message); });
  _around.Texts.Language().Subscribe(_life, [this] {
    const bool isAndroid = _around.Build.Platform == RuntimePlatform::Android;
    View().SetSwitchText(_around.Texts.IfYouWishToSwitchTo(isAndroid));
  });
}

// What is shown is looked up once more, but nobody waits twice for a cloud that doesn't answer.
void CloudSaveMasterPanelController::Show(IDisposer&) {
  if (_around.Selection.Selected().Value() != Status::NoInternet) _around.Flow.StartCloudSaveProgress();
  _around.Events.PublishOpenEvent();
}

void CloudSaveMasterPanelController::OnStatusChanged(Status status) {
  if (status == Status::None) return;  // the last one leaves with the panel
  View().SetStatus(status);
  if (status == Status::Conflict) CompareHarbours();
  if (!_panels.OpenPanelViews().Contains(&View())) Open();
}

void CloudSaveMasterPanelController::CompareHarbours() {
  const ISavegameMetaDataProvider& local = _around.CloudSave.LocalMetaData();
  const ISavegameMetaDataProvider& remote = _around.CloudSave.RemoteMetaData();
  // Whoever plays here and there on one day needs the time, too.
  const bool sameDay = local.UpdatedAt().LocalDate() == remote.UpdatedAt().LocalDate();
  const auto fill = [this, sameDay](CloudSaveSavegameItemView& item, const ISavegameMetaDataProvider& own,
                                    const ISavegameMetaDataProvider& other) {
    item.SetLastModified(
        sameDay ? _around.Texts.ShortDateAndTime(own.UpdatedAt()) : _around.Texts.ShortDate(own.UpdatedAt()),
        own.UpdatedAt() > other.UpdatedAt());
    item.SetTotalPlayed(CloudSaveTexts::TotalPlayed(own.PlayTimeSeconds()),
                        own.PlayTimeSeconds() > other.PlayTimeSeconds());
    item.SetCreated(_around.Texts.ShortDate(own.CreatedAt()));
  };
  fill(View().LocalItem, local, remote);
  fill(View().RemoteItem, remote, local);
}

}  // namespace varnholt
