#pragma once
#include "base/reactive/Subject.h"

namespace varnholt {

// Whoever has chosen a level lets its details be seen, or hides them.
class PreBattlePanelTrigger {
 public:
  const Subject<bool>& SetPreBattlePanelVisible() const { return _setVisible; }

 private:
  Subject<bool> _setVisible;
};

}  // namespace varnholt
