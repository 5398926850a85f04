#pragma once
#include <cstdint>
#include <string>

#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

class ViewLoader;

// A day of the calendar. Today's shines, and what is over is ticked off. The last one is larger, and always
// shows its prize.
class DailyRewardItemView final : public ViewPart {
 public:
  DailyRewardItemView(Node& root, const ViewLoader& loader) : ViewPart(root), _loader(loader) {}

  const IReadOnlyButton& RewardButton() const { return *Root().Get<ReactiveButton>(); }
  void SetDay(const std::string& text);
  void SetReward(const std::string& sprite, const std::string& description);
  void SetChest(std::int32_t chestId);  // shown open; only the large last day has a picture for it

  enum class State { Collected, Today, Upcoming };
  void SetState(State state);

 private:
  const ViewLoader& _loader;
};

}  // namespace varnholt
