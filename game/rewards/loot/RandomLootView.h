#pragma once
#include <string>

#include "engine/ui/ReactiveButton.h"
#include "engine/views/IViewPool.h"
#include "engine/views/View.h"

namespace varnholt {

// A pile of gold on the island.
class RandomLootView final : public View {
 public:
  RandomLootView(const ViewLoader& loader, Node& parent) : View(loader, "RandomLootView", parent) {}

  void SetSprite(const std::string& sprite) {
    for (const char* pile : {"loot_coins", "loot_pouch", "loot_coffer"})
      Part(pile).SetVisible(sprite == pile);
  }
  const IReadOnlyButton& RandomLootButton() const { return *Root().Get<ReactiveButton>(); }
};

}  // namespace varnholt
