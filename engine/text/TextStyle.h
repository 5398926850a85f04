#pragma once
#include <cstdint>
#include <string>

#include "engine/render/Color.h"

namespace varnholt {

// A look that texts share. All lengths but the size are in em.
struct TextStyle {
  std::string name;
  float size = 35;
  Color color = Color::Rgb(0x27304F);
  bool narrow = false;  // the narrow font, for long numbers in little room; it needs no `fat`
  float fat = 0;        // a round stroke of the letter's own colour
  bool hasRim = false;
  Color rim{};
  float rimWidth = 0.085f;  // further out than the letter
  float drop = 0.05f;       // the rim hangs lower, as a shadow would
};

enum class Align : std::int32_t { Left = 0, Center = 1, Right = 2 };

}  // namespace varnholt
