/*
 * Queues missions as they are completed and shows their banners one at a time. Watch fills the
 * queue, TryDisplayBanner starts a round, DisplayInCalm waits for a quiet moment and takes the
 * next mission, and Display starts over when its banner has ended. After the start, _available is
 * false during a wait or a banner, so two never run at once.
 */
#include "game/daily/missions/MissionPopUpBannerController.h"

namespace varnholt {

void MissionPopUpBannerController::Initialize() {
  for (const auto& bundle : _around.MissionLines.MissionBundleModels())
    Watch(_life, *bundle,
          [this, id = bundle->Id()] { return _around.MissionDescriptions.GetMissionBundleName(id); });
  SubscribeForEachEntry(_life, _around.DailyMissions.DailyMissionSlotModels(),
                        [this](IDisposer& life, const DailyMissionsPoolModel::Slot& slot) {
                          Watch(life, *slot, [this] { return _around.Texts.Get("DailyMissions"); });
                        });
  // Keep this order: whatever the subscriptions above have queued at once was done before the
  // start, and _available, still false, held it back. It must go before the way is opened.
  _waiting = {};
  _available = true;
  _around.Panels.AnyPanelsOpen().Skip(1).IfTrue().Subscribe(_life, [this] {
    if (_shown) _shown->Leave(_life, _around.Tweening);
  });
  // Whoever has looked at the missions' panel needs no banner for them any more.
  ForPanel<MissionsPanelView>(_around.Panels.PanelClosed()).Subscribe(_life, [this] { _waiting = {}; });
}

template <class T>
void MissionPopUpBannerController::Watch(IDisposer& life, const T& place, std::function<std::string()> name) {
  // Holds what is subscribed for the place's present mission. Reset drops that first, so a mission
  // that has left the place isn't announced.
  const auto current = std::make_shared<CustomLifecycle>(life);
  place.ActiveMission().Subscribe(life, [this, current, name](const std::shared_ptr<MissionModel>& mission) {
    current->Reset();
    if (!mission) return;
    mission->Complete().IfTrue().Subscribe(*current, [this, mission, name] {
      if (mission->Claimed().Value() || !_around.MissionsUnlock.BundleMissionsUnlocked().Value()) return;
      _waiting.push({mission, name()});
      TryDisplayBanner();
    });
  });
}

void MissionPopUpBannerController::TryDisplayBanner() {
  if (!_available || _waiting.empty()) return;
  _available = false;
  DisplayInCalm();
}

void MissionPopUpBannerController::DisplayInCalm() {
  constexpr std::int64_t kPause = 800;  // milliseconds; by then any panel that the same action opens is there
  _around.Time.After(_life, kPause, [this] {
    // Waits another full pause. _available stays false meanwhile, so missions done by then just
    // join the queue.
    if (_around.Queue.IsHeldBack() || _around.Panels.AnyPanelsOpen().Value()) return DisplayInCalm();
    while (!_waiting.empty() && _waiting.front().mission->Claimed().Value()) _waiting.pop();  // paid by now
    // The queue can be empty here, as claims and a closed missions' panel both clear it during the
    // pause.
    _available = _waiting.empty();
    if (_available) return;
    const Done next = std::move(_waiting.front());
    _waiting.pop();
    Display(next);
  });
}

void MissionPopUpBannerController::Display(const Done& done) {
  MissionPopUpBannerView& view = *_around.View;
  view.SetTexts(done.bundle, _around.Missions.Description(*done.mission));
  _around.Missions.ShowLook(view, *done.mission);
  _around.Missions.ShowProgress(view, *done.mission);
  _around.Audio.PlaySting("mission");
  _shown = &view;
  view.ShowBanner(_life, _around.Tweening, [this] {
    _shown = nullptr;
    _available = true;
    TryDisplayBanner();
  });
}

}  // namespace varnholt
