#pragma once
#include "base/reactive/Subject.h"

namespace varnholt {

// Shows the details of the level that was chosen, or hides them.
class PreBattlePanelTrigger {
 public:
  const Subject<bool>& SetPreBattlePanelVisible() const { return _setVisible; }

 private:
  Subject<bool> _setVisible;
};

}  // namespace varnholt
