#pragma once
#include <cstdint>
#include <optional>

namespace varnholt {

// Where a counter lies, and whether it can be seen at all.
enum class HudStateItem : std::int32_t { Hidden = 10, HudUnderlay = 20, HudOverlay = 30, Overlay = 40 };

// What the top of the screen shows beside a panel. Gold and income are large, the others stand below them;
// without the income there is one row of small ones.
struct HudState {
  HudStateItem IdleCash = HudStateItem::HudOverlay, Cash = HudStateItem::HudOverlay,
               SuperCash = HudStateItem::HudOverlay, Energy = HudStateItem::Hidden,
               CaptainCash = HudStateItem::Hidden, AdventureEvolution = HudStateItem::Hidden,
               AdBubbles = HudStateItem::HudUnderlay;  // what a video gives
  bool Settings = true;
  bool operator==(const HudState&) const = default;
};

inline constexpr HudState kNoHud{
    HudStateItem::Hidden, HudStateItem::Hidden, HudStateItem::Hidden, HudStateItem::Hidden,
    HudStateItem::Hidden, HudStateItem::Hidden, HudStateItem::Hidden, false};

// The buttons of the bottom bar.
enum class BottomHudContext : std::int32_t { Island = 0, Shop = 1, AdBoost = 2, Battles = 3, Shipyard = 4 };

// What the bottom bar shows: the way to where the player is, or nothing.
struct BottomHudState {
  BottomHudContext Context = BottomHudContext::Island;
  bool IsHidden = false;
  bool operator==(const BottomHudState&) const = default;
};

inline constexpr BottomHudState kNoBottomHud{.IsHidden = true};

// What a panel makes of the screen around it while it lies on top. What it doesn't name stays as the panel
// below has it.
struct AroundPanel {
  std::optional<HudState> Hud = {};
  std::optional<BottomHudState> Bottom = {};
};

}  // namespace varnholt
