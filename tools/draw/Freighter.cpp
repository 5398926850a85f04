#include <algorithm>

#include "tools/draw/Parts.h"
#include "tools/draw/Ships.h"

namespace varnholt::draw {
namespace {

constexpr const char* kWall = "#FFF8EA";
constexpr const char* kHull = "#2FA07F";

void Rig(const Pose& p, const Hull&, const Dress& dress) {
  const std::vector<Hue> boxes{"#F0654A", "#F7B538", "#2C8FDC", "#FFF1D0", "#8E5BD0"};
  const bool ahead = p.Sees(1, 0);
  const int near = p.Sees(0, 1) ? 1 : -1;
  FarToNear(
      p, {[&] {
            Contact(p, Box(-106, 0, 50, 86, 8), 50, .4, 6, 6);
            p.Prism(Box(-106, 0, 48, 86, 8), 50, 112, kWall, {.bands = {{0, .1, "#F7B538"}}});
            for (const double z : {70., 94.}) {
              for (const double x : {-118., -96.}) Window(p, x, near * 43.4, z, 12, 12, Side::Y);
              if (ahead)
                for (const double y : {-28., 0., 28.}) Window(p, -81.6, y, z, 16, 12, Side::X);
            }
            p.Prism(Box(-106, 0, 58, 112, 10), 112, 118, dress.trim);
            p.Prism(Box(-100, 0, 34, 96, 7), 118, 140, kWall);
            Window(p, -100, near * 48.4, 129, 22, 12, Side::Y);
            if (ahead) Window(p, -82.6, 0, 129, 74, 12, Side::X);
            p.Prism(Box(-100, 0, 44, 106, 9), 140, 145, dress.trim);
            p.Prism(Disc(-122, 0, 12), 118, 168, kHull,
                    {.top = "#39405C", .taper = .92, .bands = {{.55, .75, "#FFF6E3"}, {.84, 1, "#39405C"}}});
          },
          [&] {
            for (const double x : ahead ? std::vector{-48., -4., 40.} : std::vector{40., -4., -48.})
              p.Prism(Box(x, 0, 36, 84, 3), 50, 57, "#3F7FA8", {.top = "#6FA6C8"});
            if (!dress.loaded) return;
            struct Stack {
              double x, y;
              int height;
            };
            std::vector<Stack> stacks{{83, 0, 1}};
            for (const auto& [x, h] : {std::pair{-48., 2}, {-4., 3}, {40., 2}})
              for (const double y : {-27., 27.}) stacks.push_back({x, y, h});
            std::sort(stacks.begin(), stacks.end(),
                      [&](const Stack& a, const Stack& b) { return p.Depth(a.x, a.y) < p.Depth(b.x, b.y); });
            for (const Stack& stack : stacks)
              for (int k = 0; k < stack.height; ++k) {
                const int which = int(stack.x + 60) / 44 * 2 + (stack.y > 0) + k * 3;
                const Hue& hue = boxes[std::size_t(which) % boxes.size()];
                const double z = 50 + k * 26 + (stack.x > 60 ? 4 : 0);
                p.Prism(Box(stack.x, stack.y, 41, 50, 2), z, z + 25, hue);
                for (const double u : {-12., -4., 4., 12.})
                  p.sheet.Line({p(stack.x + u, stack.y + near * 25.4, z + 4),
                                p(stack.x + u, stack.y + near * 25.4, z + 21)},
                               Shade(hue, -.5), 2 * p.size, .5);
              }
          }});
  Mast(p, 128, 0, 70, 120, 4);
  Flag(p, 128, 0, 120, dress.flag, 26, 14);
}

}  // namespace

Ship Freighter() {
  return {"freighter",
          580,
          580,
          1.4,
          {.length = 300,
           .beam = 118,
           .height = 58,
           .color = kHull,
           .deck = "#C9D3DE",
           .rail = "#FFF1D0",
           .boot = "#B8402F",
           .sheer = 26,
           .sheerAft = 6,
           .bulwark = 9,
           .stern = .86,
           .fine = 1.5,
           .bands = {{.80, .88, "#FFF6E3"}}},
          {.flag = "#FFC93C", .trim = "#F0654A"},
          Rig};
}

}  // namespace varnholt::draw
