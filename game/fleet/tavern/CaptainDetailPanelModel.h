#pragma once
#include "game/fleet/captains/CaptainsPool.h"

namespace varnholt {

// Whoever wants all about a captain to be told selects her or him here.
class CaptainDetailPanelModel {
 public:
  explicit CaptainDetailPanelModel(const CaptainsPool& captains) : _captains(captains) {}
  void SelectCaptain(std::int32_t id) { _onCaptainSelected.OnNext(&_captains.GetCaptain(id)); }
  const Observable<CaptainModel*>& OnCaptainSelected() const { return _onCaptainSelected; }

 private:
  const CaptainsPool& _captains;
  Subject<CaptainModel*> _onCaptainSelected;
};

}  // namespace varnholt
