#pragma once
#include <algorithm>
#include <initializer_list>

#include "engine/scene/Stage.h"
#include "engine/views/View.h"
#include "game/screen/panels/HudState.h"

namespace varnholt {

// Moves a canvas with counters or bubbles to the layer of the foremost of them, or hides it when none of them
// is to be seen.
inline void ShowOnLayer(Stage& stage, View& view, std::initializer_list<HudStateItem> items) {
  const HudStateItem item = std::max(items);
  view.SetVisible(item != HudStateItem::Hidden);
  stage.MoveTo(item == HudStateItem::Overlay      ? SortingLayer::Overlay
               : item == HudStateItem::HudOverlay ? SortingLayer::HudOverlay
                                                  : SortingLayer::HudUnderlay,
               *view.Root().OnCanvas());
}

}  // namespace varnholt
