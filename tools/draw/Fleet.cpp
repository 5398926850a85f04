#include "tools/draw/Fleet.h"

#include <algorithm>
#include <cctype>
#include <stdexcept>

#include "tools/draw/Ships.h"
#include "tools/tables/Ships.h"

namespace varnholt::draw {
namespace {

constexpr int kColumns = 4;
constexpr std::array kWidths{500., 640., 860., 980.};
constexpr double kHeight = 560, kWidth = 2980, kRows = (tables::Ships::kTypes + kColumns - 1) / kColumns;

Ship Named(std::string name) {
  std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
  for (const Ship& ship : AllShips())
    if (ship.name == name) return ship;
  throw std::runtime_error("nobody has drawn the ship \"" + name + "\"");
}

void Draw(Sheet& sheet) {
  sheet.Box(0, 0, kWidth, kRows * kHeight, 0,
            {.fill = sheet.Down(0, kRows * kHeight, {{0, "#3CC4DF"}, {1, "#1597CB"}})});
  for (int type = 0; type < tables::Ships::kTypes; ++type) {
    const Ship ship = Named(tables::Ships::kAll[type].name);
    double left = 0;
    for (int column = 0; column < type % kColumns; ++column) left += kWidths[column];
    for (const auto& [share, degrees] : {std::pair{.27, 90.}, {.75, -90.}}) {
      const Pose pose(sheet, left + kWidths[type % kColumns] * share, (type / kColumns + .74) * kHeight,
                      degrees, ship.size);
      DrawHullShadow(pose, ship.hull);
      Dress dress = ship.dress;
      dress.loaded = true;
      ship.Draw(pose, dress);
    }
  }
}

}  // namespace

Picture Fleet() { return {"fleet", 0, 0, kWidth, kRows * kHeight, Draw, {}, .5}; }

}  // namespace varnholt::draw
