#pragma once

namespace varnholt {

// Shows that the game waits for something outside, and keeps fingers away meanwhile.
class IActivityIndicator {
 public:
  virtual ~IActivityIndicator() = default;
  virtual void Show() = 0;
  virtual void Hide() = 0;
};

}  // namespace varnholt
