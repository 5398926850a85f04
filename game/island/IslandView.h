#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/docks/DockView.h"

namespace varnholt {

// The island and the sea around it, with a berth for each ship.
class IslandView final : public View {
 public:
  IslandView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "IslandView", stage.AddWorld(life, "World").Root()),
        _upgrade(Part<ReactiveButton>("UpgradeSign")) {
    while (Node* dock = Root().Find(Dock(static_cast<std::int32_t>(_docks.size()))))
      _docks.emplace_back(*dock);
  }

  const std::vector<DockView>& DocksViews() const { return _docks; }  // in the order in which they are sold
  Rect GetBounds() const {                                            // what the camera may show
    const Node& bounds = Part("CameraBounding");
    return {bounds.ToCanvas()(bounds.Area().min), bounds.Size()};
  }
  Node& Ships() const { return Part("Ships"); }  // they sail here: before the piers, behind signs and clouds

  const IReadOnlyButton& Upgrade() const { return _upgrade; }  // at the pier
  void SetUpgradeReady(bool ready) {
    Part("UpgradeSign/Ready").SetVisible(ready);
    Part("UpgradeSign/Later").SetVisible(!ready);
  }

  Node& MillSails() const { return Part("MillSails"); }              // a quarter turn, picture by picture
  Node& Aloft(const std::string& name) const { return Part(name); }  // a cloud or a gull

  // The docks that can be bought here, by their index.
  static constexpr std::int32_t kFirstForSale = 1, kLastForSale = 2;
  Node& Pier(std::int32_t dock) const { return Part("Pier" + std::to_string(dock + 1)); }
  const IReadOnlyButton& BuyDock(std::int32_t dock) const { return BuyButton(dock); }
  void SetDockBought(std::int32_t dock, bool bought) { Pier(dock).SetAlpha(bought ? 1 : 0.5f); }
  void ShowDockPrice(std::int32_t dock, bool show) { Part(Dock(dock) + "/BuyButton").SetVisible(show); }
  void SetDockPrice(std::int32_t dock, const std::string& price) {
    Part<Text>(Dock(dock) + "/BuyButton/Price").SetText(price);
  }
  void SetCanBuyDock(std::int32_t dock, bool can) {
    BuyButton(dock).SetInteractable(can);
    Part(Dock(dock) + "/BuyButton/Ready").SetVisible(can);
    Part(Dock(dock) + "/BuyButton/Later").SetVisible(!can);
  }

 private:
  static std::string Dock(std::int32_t dock) { return "Dock" + std::to_string(dock + 1); }
  ReactiveButton& BuyButton(std::int32_t dock) const {
    return Part<ReactiveButton>(Dock(dock) + "/BuyButton");
  }

  ReactiveButton& _upgrade;
  std::vector<DockView> _docks;
};

}  // namespace varnholt
