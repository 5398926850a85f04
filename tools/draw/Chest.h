#pragma once
#include <array>

#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// A chest of ship parts, seen from its front. 0,0 is the middle of its lower edge. It is drawn in layers, so
// that the lid can fly open: first the open lid, then what is inside, the body, and the closed lid.
struct ChestLook {
  int id;  // in the tables
  Hue wood, metal, lining;
  Hue bow = "";  // a gift has one
};

inline const std::array<ChestLook, 9> kChestLooks{{
    {3000, "#D08A4E", "#A9BED6", "#8A4A6B"},
    {3001, "#B5683A", "#FFC02E", "#B5304A"},
    {3002, "#2C6FC0", "#FFC02E", "#8A2CCB"},
    {3100, "#2FA7A0", "#FFC02E", "#1F6F9A", "#F0563F"},
    {3101, "#C8452F", "#B9C6DA", "#4A3556"},
    {3102, "#6B3FA8", "#FFC02E", "#C23A5E"},
    {3103, "#3E9BDC", "#FFE3A8", "#2A4A9A"},
    {3104, "#C9753C", "#FFC02E", "#B5304A", "#F0465A"},
    {3105, "#3E9BDC", "#FFC02E", "#2A4A9A"},
}};

void OpenLid(Sheet& s, const ChestLook& look);
void ChestBody(Sheet& s, const ChestLook& look);
void ClosedLid(Sheet& s, const ChestLook& look);
void ChestParts(Sheet& s);  // a wheel, planks, sails and brass

}  // namespace varnholt::draw
