#include "engine/render/Atlas.h"

#include <stdexcept>

#include "base/records/Table.h"
#include "engine/storage/Files.h"

namespace varnholt {
namespace {

struct Row {
  std::string Name;
  std::int32_t Page = 0;
  float X = 0, Y = 0, Width = 0, Height = 0;       // pixels, from the page's top left corner
  float Scale = 1;                                 // pixels in a unit
  float PivotX = 0.5, PivotY = 0.5;                // from the picture's bottom left corner
  float Left = 0, Bottom = 0, Right = 0, Top = 0;  // units that stay unstretched
  void Tell(Fields& f) {
    f("Name", Name);
    f("Page", Page);
    f("X", X);
    f("Y", Y);
    f("Width", Width);
    f("Height", Height);
    f("Scale", Scale);
    f("PivotX", PivotX);
    f("PivotY", PivotY);
    f("Left", Left);
    f("Bottom", Bottom);
    f("Right", Right);
    f("Top", Top);
  }
};

}  // namespace

Atlas::Atlas(const std::filesystem::path& folder) {
  const auto file = folder / "sprites.csv";
  for (Row& row : TableFrom<Row>(ReadFile(file), file.string())) {
    if (row.Page < 0 || !(row.Scale > 0) || !(row.Width > 0) || !(row.Height > 0))
      throw std::runtime_error(file.string() + ": the picture \"" + row.Name + "\" needs a page and a size");
    while (_pages.size() <= static_cast<std::size_t>(row.Page))
      _pages.push_back(folder / ("page" + std::to_string(_pages.size()) + ".png"));
    Sprite& sprite = _sprites[row.Name];
    sprite.name = row.Name;
    sprite.page = row.Page;
    sprite.onPage = {{row.X, row.Y}, {row.Width, row.Height}};
    sprite.size = sprite.onPage.size * (1 / row.Scale);
    sprite.pivot = {row.PivotX, row.PivotY};
    sprite.border = {row.Left, row.Bottom, row.Right, row.Top};
  }
}

const Sprite& Atlas::Find(std::string_view name) const {
  const auto at = _sprites.find(name);
  if (at == _sprites.end()) throw std::runtime_error("There is no picture \"" + std::string(name) + "\"");
  return at->second;
}

}  // namespace varnholt
