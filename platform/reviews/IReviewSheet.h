#pragma once
#include "packages/promises/IPromise.h"

namespace varnholt {

// Shows the stars: to a player, or to a test.
class IReviewSheet {
 public:
  virtual ~IReviewSheet() = default;
  // Settled when the player is back; how many stars it were stays between the player and the store.
  virtual IPromise<Unit> Show() = 0;
};

}  // namespace varnholt
