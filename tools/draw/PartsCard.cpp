#include "tools/draw/PartsCard.h"

#include <cmath>
#include <numbers>

#include "tools/draw/Interface.h"
#include "tools/draw/Pose.h"

namespace varnholt::draw {
namespace {

constexpr double kWidth = 560, kHeight = 700, kLeft = -kWidth / 2, kTop = -kHeight / 2;

void GoldenFrame(Sheet& s) {
  s.Box(kLeft - 8, kTop + 8, kWidth + 16, kHeight + 10, 62, {.fill = "#0B1F42", .opacity = .5, .soft = 10});
  s.Box(kLeft - 6, kTop - 6, kWidth + 12, kHeight + 16, 60, {.fill = "#7A3A12"});
  s.Box(kLeft, kTop, kWidth, kHeight, 54,
        {.fill = s.Gradient(
             {kLeft, kTop}, {-kLeft, -kTop},
             {{0, "#FFF3A0"}, {.3, "#FFC93C"}, {.55, "#F7A928"}, {.8, "#FFD257"}, {1, "#E88A1C"}})});
  s.Box(kLeft + 4, kTop + 4, kWidth - 8, kHeight - 8, 50,
        {.stroke = s.Down(kTop, -kTop, {{0, "#FFFFFFD0"}, {.4, "#FFFFFF20"}, {1, "#FFFFFF00"}}), .width = 5});
  s.Box(kLeft + 19, kTop + 19, kWidth - 38, kHeight - 38, 38, {.fill = "#9A4E14"});
}

}  // namespace

void PartsCard(Sheet& s) {
  GoldenFrame(s);
  constexpr double kInset = 25;
  s.Box(kLeft + kInset, kTop + kInset, kWidth - 2 * kInset, kHeight - 2 * kInset, 32,
        {.fill = s.Down(90, -kTop, {{0, "#FFFBF0"}, {1, "#F9E0B0"}})});
  s.OpenAt(kLeft + kInset, kTop + kInset, 1, 1);
  SeaPicture(s, kWidth - 2 * kInset, 452);
  s.Close();
}

void PartsCardBack(Sheet& s) {
  GoldenFrame(s);
  constexpr double kInset = 25;
  const double w = kWidth - 2 * kInset, h = kHeight - 2 * kInset;
  s.OpenClip(Box(0, 0, w, h, 32));
  s.Box(-w / 2, -h / 2, w, h, 0,
        {.fill = s.Ball(.5, .5, .65, {{0, "#3FB4E8"}, {.6, "#1C78C0"}, {1, "#123F86"}})});
  for (int k = 0; k < 16; ++k) {
    const double a = std::numbers::pi * k / 8, b = a + std::numbers::pi / 16;
    s.Path(Points{{0, 0}, {600 * std::cos(a), 600 * std::sin(a)}, {600 * std::cos(b), 600 * std::sin(b)}},
           {.fill = "#FFFFFF", .opacity = .10});
  }
  s.Close();
  s.Box(-w / 2 + 16, -h / 2 + 16, w - 32, h - 32, 22, {.stroke = "#FFE38A", .width = 5, .opacity = .8});
  // A wheel in a ring of rope
  s.Circle(0, 6, 172, {.fill = "#0B2F66", .opacity = .5, .soft = 6});
  s.Circle(0, 0, 166, {.fill = "#7A3A12"});
  s.Circle(0, 0, 160,
           {.fill = s.Gradient({-110, -110}, {110, 110}, {{0, "#FFF3A0"}, {.5, "#FFC93C"}, {1, "#E88A1C"}})});
  s.Circle(0, 0, 140, {.fill = "#9A4E14"});
  s.Circle(0, 0, 134, {.fill = s.Ball(.45, .4, .65, {{0, "#2C8FDC"}, {1, "#123F86"}})});
  s.OpenAt(0, 0, 2.5, 2.5, 11);
  const char* round = "stroke-linecap=\"round\"";
  for (int k = 0; k < 8; ++k) {
    s.OpenAt(0, 0, 1, 1, 45 * k);
    s.Path("M0,-10V-45", {.stroke = "#7A3A12", .width = 11, .more = round});
    s.Path("M0,-10V-45", {.stroke = "#FFD257", .width = 6.5, .more = round});
    s.Close();
  }
  s.Circle(0, 0, 27, {.stroke = "#7A3A12", .width = 14});
  s.Circle(0, 0, 27, {.stroke = "#FFC93C", .width = 9.5});
  s.Circle(-.6, -1, 28.5, {.stroke = "#FFF6C8", .width = 2.4});
  s.Circle(0, 0, 11, {.fill = "#7A3A12"});
  s.Circle(0, 0, 8.5, {.fill = "#FFF0A0"});
  s.Close();
}

}  // namespace varnholt::draw
