#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "game/fleet/ships/ShipyardType.h"

namespace varnholt {

// Who wants to see a ship's panel asks here, and needs to know nothing else of it.
class ShipPanelModel {
 public:
  struct Request {
    std::string ShipId;
    varnholt::ShipyardType ShipyardType;
    bool ShouldMakeRoom = false;  // an arrow points at her way to the shipyard
  };
  void OpenPanelFor(const std::string& shipId, ShipyardType shipyardType) {
    _requests.OnNext({shipId, shipyardType});
  }
  void OpenPanelToMakeRoom(const std::string& shipId) {
    _requests.OnNext({shipId, ShipyardType::Construction, true});
  }
  void ClosePanel() { _closing.OnNext(); }
  const IReadOnlyReactiveProperty<bool>& IsOpen() const { return _isOpen; }

  // For the panel's controller
  const Observable<Request>& ShipPanelTrigger() const { return _requests; }
  const Observable<Unit>& CloseTrigger() const { return _closing; }
  void SetIsOpen(bool open) { _isOpen.Set(open); }

 private:
  Subject<Request> _requests;
  Subject<Unit> _closing;
  ReactiveProperty<bool> _isOpen;
};

}  // namespace varnholt
