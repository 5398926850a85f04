#pragma once
#include <string>

#include "base/reactive/Subject.h"
#include "game/ships/ShipyardType.h"

namespace varnholt {

// Who wants to see a ship's panel asks here.
class ShipPanelModel {
 public:
  struct Request {
    std::string ShipId;
    varnholt::ShipyardType ShipyardType;
  };
  void OpenPanelFor(const std::string& shipId, ShipyardType shipyardType) {
    _requests.OnNext({shipId, shipyardType});
  }
  const Observable<Request>& ShipPanelTrigger() const { return _requests; }

 private:
  Subject<Request> _requests;
};

}  // namespace varnholt
