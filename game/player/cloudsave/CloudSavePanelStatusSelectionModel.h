#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "game/player/cloudsave/CloudSavePanelStatus.h"

namespace varnholt {

// Which state of the panel is shown; the panel opens for it by itself.
class CloudSavePanelStatusSelectionModel {
 public:
  const IReadOnlyReactiveProperty<CloudSavePanelStatus>& Selected() const { return _selected; }
  void SetStatus(CloudSavePanelStatus value) { _selected.Set(value); }
  void ResetStatus() { _selected.Set(CloudSavePanelStatus::None); }

 private:
  ReactiveProperty<CloudSavePanelStatus> _selected;
};

}  // namespace varnholt
