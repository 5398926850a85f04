#pragma once
#include "packages/promises/IPromise.h"

namespace varnholt {

// A phone's own sheet with the stars, shown over the game.
class INativeInAppReviewService {
 public:
  virtual ~INativeInAppReviewService() = default;
  // Settled when the player is back, or with what went wrong.
  virtual IPromise<Unit> RequestReview() = 0;
};

}  // namespace varnholt
