#pragma once
#include <string>

#include "base/reactive/Subject.h"

namespace varnholt {

// Which ship lights up on the island: its id, or nothing for none.
class SelectedShipHighlightTrigger {
 public:
  void ShouldHighlightShip(const std::string& shipId) { _selected.OnNext(shipId); }
  void HighlightNone() { _selected.OnNext({}); }
  const Observable<std::string>& HighlightedShip() const { return _selected; }

 private:
  Subject<std::string> _selected;
};

}  // namespace varnholt
