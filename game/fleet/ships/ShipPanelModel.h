#pragma once
#include <cstdint>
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
  };
  void OpenPanelFor(const std::string& shipId, ShipyardType shipyardType) {
    _requests.OnNext({shipId, shipyardType});
  }
  // From now on her panel shows the way to the shipyard, where a ship of that type is built for her dock.
  void OpenPanelToMakeRoom(const std::string& shipId, std::int32_t successor) {
    _leaving = shipId;
    _successor = successor;
    OpenPanelFor(shipId, ShipyardType::Construction);
  }
  void ClosePanel() { _closing.OnNext(); }
  const IReadOnlyReactiveProperty<bool>& IsOpen() const { return _isOpen; }

  // For the panel's controller
  const Observable<Request>& ShipPanelTrigger() const { return _requests; }
  const Observable<Unit>& CloseTrigger() const { return _closing; }
  std::int32_t SuccessorOf(const std::string& shipId) const {  // 0: she stays
    return shipId == _leaving ? _successor : 0;
  }
  void SetIsOpen(bool open) { _isOpen.Set(open); }

 private:
  Subject<Request> _requests;
  Subject<Unit> _closing;
  ReactiveProperty<bool> _isOpen;
  std::string _leaving;
  std::int32_t _successor = 0;
};

}  // namespace varnholt
