#pragma once

namespace varnholt {

class IDisposer;

// What the map shows in one of the battles' modes.
class IPreBattleController {
 public:
  virtual ~IPreBattleController() = default;
  virtual void Start(IDisposer& life) = 0;  // from now on the map shows this mode, until the owner ends
  virtual void SetupView() = 0;             // the player has just come to the map
};

}  // namespace varnholt
