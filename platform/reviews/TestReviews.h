#pragma once
#include <stdexcept>

#include "base/container/Lazy.h"
#include "base/container/Serves.h"
#include "packages/promises/Promise.h"
#include "platform/PlatformSettings.h"
#include "platform/reviews/INativeInAppReviewService.h"
#include "platform/reviews/IReviewSheet.h"

namespace varnholt {

// Lets the player give stars as a phone does. Nobody counts them.
class TestReviews final : public INativeInAppReviewService {
 public:
  using Interfaces = Serves<INativeInAppReviewService>;
  TestReviews(const PlatformSettings& settings, const Lazy<IReviewSheet>& sheet)
      : _settings(settings.Reviews), _sheet(sheet) {}
  IPromise<Unit> RequestReview() override {
    if (_settings.Error.empty()) return _sheet->Show();
    return Promise::RejectUnit(Exception::Make<std::runtime_error>(_settings.Error));
  }

 private:
  const ReviewSettings& _settings;
  const Lazy<IReviewSheet> _sheet;
};

}  // namespace varnholt
