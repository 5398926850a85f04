#pragma once
#include <string>

#include "tools/draw/Picture.h"
#include "tools/draw/Pixels.h"

namespace varnholt::draw {

// Tells one text from another, in 16 letters that may stand in a file's name.
std::string Mark(const std::string& text);

// A picture as shapes on a sheet, not yet as pixels. Its mark changes whenever it would look different.
class Drawing {
 public:
  explicit Drawing(const Picture& picture);
  Pixels Paint() const;

  int width, height;  // pixels
  std::string mark;

 private:
  std::string _shapes, _without;
};

}  // namespace varnholt::draw
