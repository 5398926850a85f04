#pragma once
#include <stdexcept>

#include "base/container/Serves.h"
#include "packages/promises/Promise.h"
#include "platform/reviews/INativeInAppReviewService.h"

namespace varnholt {

// A desktop has no such sheet: whoever asks is sent to the store's page instead.
class NativeInAppReviewDummy final : public INativeInAppReviewService {
 public:
  using Interfaces = Serves<INativeInAppReviewService>;
  IPromise<Unit> RequestReview() override {
    return Promise::RejectUnit(
        Exception::Make<std::runtime_error>("There is no review sheet on this device"));
  }
};

}  // namespace varnholt
