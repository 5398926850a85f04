#pragma once
#include <filesystem>
#include <vector>

#include "tools/draw/Picture.h"

namespace varnholt::draw {

// Where a picture lies: the page, and its upper left corner there.
struct Place {
  int page, x, y;
};
struct Size {
  int width, height;
};
// Rows from the highest picture to the lowest. What fills most of a page gets one of its own.
std::vector<Place> Pack(const std::vector<Size>& pictures);

// Writes sprites.json and the pages it names. Pages are named after what is on them, and painted pictures are
// kept beside them: only what changed is painted again.
void WritePages(const std::vector<Picture>& pictures, const std::filesystem::path& folder);

}  // namespace varnholt::draw
