#pragma once
#include <map>

#include "engine/views/CarefulButton.h"
#include "game/player/cloudsave/CloudSavePanelStatus.h"
#include "game/player/cloudsave/CloudSaveSavegameItemView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// Where the harbour is kept, one state at a time. Nobody loses one by a quick tap: what decides about that
// listens a little later.
class CloudSaveMasterPanelView final : public PanelView {
 public:
  using Status = CloudSavePanelStatus;
  CloudSaveMasterPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "CloudSaveMasterPanelView"),
        LocalItem(Part("Conflict/LocalItem")),
        RemoteItem(Part("Conflict/RemoteItem")),
        _tweening(loader.Tools().tweening) {
    for (const auto& [status, button] : kCareful) _careful.emplace(status, Part(PathOf(status, button)));
  }
  AroundPanel Around() const override { return {kNoHud, kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }

  const IReadOnlyButton& Button(Status status, const char* name) const {
    return Part<ReactiveButton>(PathOf(status, name));
  }
  void SetStatus(Status shown) {
    for (const auto& [status, name] : EnumHelper<Status>::Iterator)
      if (status != Status::None) Part(name).SetVisible(status == shown);
    constexpr float kDefaultDelaySeconds = 3.5;
    const auto [first, last] = _careful.equal_range(shown);
    for (auto button = first; button != last; ++button)
      button->second.ListenAfter(kDefaultDelaySeconds, _tweening);
  }
  void SetError(const std::string& code, const std::string& reason) {
    Part<Text>("GenericError/ErrorCodeText").SetText(code);
    Part<Text>("GenericError/ReasonText").SetText(reason);
  }
  void SetPlayer(const std::string& text, bool canSwitch) {
    Part<Text>("Synchronized/Player/PlayerText").SetText(text);
    Part("Synchronized/Player/NotYouButton").SetVisible(canSwitch);
  }
  void SetSwitchText(const std::string& text) { Part<Text>("Synchronized/SwitchText").SetText(text); }

  CloudSaveSavegameItemView LocalItem, RemoteItem;

 private:
  static constexpr std::pair<Status, const char*> kCareful[] = {
      {Status::Cancel, "ConfirmButton"},    {Status::Conflict, "UploadButton"},
      {Status::Conflict, "DownloadButton"}, {Status::Conflict, "CancelButton"},
      {Status::Download, "ConfirmButton"},  {Status::Update, "BackButton"},
      {Status::Update, "UpdateButton"},     {Status::Upload, "ConfirmButton"}};
  static std::string PathOf(Status status, const char* part) {
    return EnumHelper<Status>::NameOf(status) + "/" + part;
  }

  Tweens& _tweening;
  std::multimap<Status, CarefulButton> _careful;
};

}  // namespace varnholt
