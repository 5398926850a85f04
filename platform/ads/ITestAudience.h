#pragma once
#include <functional>
#include <string>

namespace varnholt {

// Who watches the test network's videos: a person with a screen, or a test.
class ITestAudience {
 public:
  virtual ~ITestAudience() = default;
  struct Reactions {
    std::function<void()> onClick;
    std::function<void()> onEnd;  // watched to the end: the reward is earned, whatever happens now
    std::function<void()> onClose;
  };
  virtual void Watch(const std::string& placement, Reactions reactions) = 0;
};

}  // namespace varnholt
