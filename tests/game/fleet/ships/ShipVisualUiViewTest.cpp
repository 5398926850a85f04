#include <algorithm>

#include "game/balance/ImportEntityProvider.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

using enum FacingDirection;

class ShipVisualUiViewTest : public PanelsOnScreen {
 protected:
  const ShipSpritesConfig _ships{_loader, ImportEntityProvider(_assets.Folder("tables"))};
  Node& _frame = _engine.stage.AddCanvas("Card", SortingLayer::Panels).Root().AddChild("Frame");
};

// Whatever she looks like and wherever she looks to, she fills her frame and does not stick out of it.
TEST_F(ShipVisualUiViewTest, AShipFitsIntoHerFrame) {
  _frame.SetSize({200, 150});
  _frame.SetPosition({70, -40});
  ShipVisualUiView view(_frame);
  for (const std::int32_t type : {1, 2, 8, 16})
    for (const FacingDirection facing : {UpRight, UpLeft, DownLeft, DownRight}) {
      view.SetShipSpriteVisual(_ships.GetShipVisual(type), facing);
      const Node& hull = *_frame.Find("Hull");
      const Vec2 one = hull.ToCanvas()(hull.Area().min), other = hull.ToCanvas()(hull.Area().Max());
      const Vec2 low{std::min(one.x, other.x), std::min(one.y, other.y)},
          high{std::max(one.x, other.x), std::max(one.y, other.y)};
      EXPECT_NEAR((low.x + high.x) / 2, 70, 0.1) << type << " " << static_cast<int>(facing);
      EXPECT_NEAR((low.y + high.y) / 2, -40, 0.1) << type << " " << static_cast<int>(facing);
      EXPECT_NEAR(std::max((high.x - low.x) / 200, (high.y - low.y) / 150), 1, 0.001) << type;
    }
}

TEST_F(ShipVisualUiViewTest, ALockedShipIsOnlyAShape) {
  _frame.SetSize({200, 150});
  ShipVisualUiView view(_frame);
  view.SetShipSpriteVisual(_ships.GetShipVisual(3));
  view.SetLevel(10);
  const auto color = [this](const char* layer) { return _frame.Find(layer)->Get<Picture>()->Tint(); };
  const Color trim = color("Trim");
  view.SetLocked(true);
  for (const char* layer : {"Hull", "Trim", "Flag"}) EXPECT_LT(color(layer).r, 60) << layer;
  view.SetLocked(false);
  EXPECT_EQ(color("Hull"), Color{});
  EXPECT_EQ(color("Trim"), trim);
}

}  // namespace
}  // namespace varnholt
