#include "game/videos/adboost/PersonalizedAdsModel.h"

#include "packages/dataprivacy/PrivacyState.h"

namespace varnholt {

bool PersonalizedAdsModel::ShouldShowPanel() const {
  const PersonalizedAdsSavegame& seen = _around.Savegame;
  if (seen.HasSeenNativePanel) return false;
  if (_around.Clock.UtcNow() - seen.LastShownTimestamp <= TimeSpan::FromDays(1)) return false;
  const Status status = _around.Tracking.CurrentStatus();
  return status != Status::Restricted && status != Status::Authorized && status != Status::NotIos14;
}

void PersonalizedAdsModel::UseCalmMoment() {
  constexpr std::int32_t K_showPanelMaxAmount = 4;
  if (!ShouldShowPanel()) return;
  if (_around.Savegame.PanelShownAmount >= K_showPanelMaxAmount) return ShowNativePanel();
  _triggerPanelOpen.OnNext();
  ++_around.Savegame.PanelShownAmount;
  _around.Savegame.LastShownTimestamp = _around.Clock.UtcNow();
}

void PersonalizedAdsModel::ShowNativePanel() {
  _around.Savegame.HasSeenNativePanel = true;
  _around.Tracking.RequestTracking().Then(
      _life, [this](Status status) { OnResolveTracking(status); },
      [this](const Exception& error) {
        _around.Log.Error(error, "Error when trying to request tracking authorization");
      });
}

void PersonalizedAdsModel::OnResolveTracking(Status status) {
  switch (status) {
    case Status::NotDetermined:
      return _around.Log.Error("User has not decided yet");
    case Status::Restricted:
      return _around.Log.Error("Restricted access");
    case Status::NotIos14:
      return _around.Log.Error("Not on valid device");
    case Status::Error:
      return _around.Log.Error("Error when trying to request tracking authorization");
    case Status::Denied:
      return Report(status);
    case Status::Authorized:
      _around.AdvertiserId.GetAdvertisementIdentifierAsync().Finally(_life,
                                                                     [this, status] { Report(status); });
  }
}

void PersonalizedAdsModel::Report(Status status) {
  PrivacyStateChangedPayload state = PrivacyState(_around.Privacy);
  state.State = EnumHelper<Status>::NameOf(status);
  state.Context = PrivacyStateChangedContextDto{_around.Savegame.PanelShownAmount, {}};
  _around.Bus.Publish(state);
}

}  // namespace varnholt
