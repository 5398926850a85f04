#include "tools/draw/Chest.h"

#include <fmt/format.h>
#include <tuple>

namespace varnholt::draw {
namespace {

constexpr const char* kRound = "stroke-linecap=\"round\"";

std::string Dark(const ChestLook& look) { return Shade(look.wood, -1.15); }

std::string Metal(Sheet& s, const ChestLook& look, double x, double w) {
  return s.Gradient(
      {x, 0}, {x + w, 0},
      {{0, Shade(look.metal, .75)}, {.35, Shade(look.metal, .2)}, {1, Shade(look.metal, -.45)}});
}
void Rivet(Sheet& s, const ChestLook& look, double x, double y) {
  s.Circle(x + .8, y + 1.6, 5.6, {.fill = Shade(look.metal, -.8), .opacity = .7});
  s.Circle(x, y, 5, {.fill = Shade(look.metal, .1)});
  s.Circle(x - 1.4, y - 1.6, 2.2, {.fill = "#FFFFFF", .opacity = .9});
}
// A strip of metal with a dark edge, a light line and rivets at its ends.
void Strip(Sheet& s, const ChestLook& look, double x, double y, double w, double h) {
  s.Box(x - 3, y - 3, w + 6, h + 6, 7, {.fill = Shade(look.metal, -1), .opacity = .9});
  s.Box(x, y, w, h, 5,
        {.fill = w > h ? s.Down(y, y + h,
                                {{0, Shade(look.metal, .7)}, {.4, look.metal}, {1, Shade(look.metal, -.4)}})
                       : Metal(s, look, x, w)});
}

}  // namespace

void ChestBody(Sheet& s, const ChestLook& look) {
  const std::string outline = "M-196,-168 H196 L186,-12 Q185,0 172,0 H-172 Q-185,0 -186,-12Z";
  s.Path(outline, {.fill = Dark(look), .stroke = Dark(look), .width = 16, .more = kRound});
  s.Path(outline, {.fill = s.Down(
                       -168, 0, {{0, Shade(look.wood, .28)}, {.5, look.wood}, {1, Shade(look.wood, -.42)}})});
  s.Open("clip-path=\"" + s.Clip(outline) + "\"");
  for (const double y : {-112., -56.}) {  // planks
    s.Line({{-200, y}, {200, y}}, Shade(look.wood, -.8), 5, .75);
    s.Line({{-200, y + 4.5}, {200, y + 4.5}}, Shade(look.wood, .7), 3, .6);
  }
  Dice dice(5);
  for (int i = 0; i < 15; ++i) {  // grain
    const double x = dice.In(-170, 130), y = dice.In(-140, -10);
    s.Path(fmt::format("M{:.0f},{:.0f} q{:.0f},{:.0f} {:.0f},0", x, y, dice.In(14, 34), dice.In(-4, 4),
                       dice.In(30, 66)),
           {.stroke = Shade(look.wood, -.6), .width = 3, .opacity = .3, .more = kRound});
  }
  s.Box(-200, -168, 400, 34, 0,
        {.fill = s.Down(-168, -134, {{0, "#2A1A3888"}, {1, "#2A1A3800"}})});  // the lid's shadow
  s.Close();
  Strip(s, look, -188, -20, 376, 18);
  for (const double x : {-190., 152.}) Strip(s, look, x, -164, 38, 162);
  for (const double x : {-112., 80.}) Strip(s, look, x, -164, 32, 162);
  for (const double x : {-171., -96., 96., 171.})
    for (const double y : {-148., -84., -16.}) Rivet(s, look, x, y);
  Strip(s, look, -198, -176, 396, 20);
  Strip(s, look, -26, -170, 52, 44);  // the catch
  s.Box(-13, -152, 26, 9, 4, {.fill = "#3A2238"});
}

void ClosedLid(Sheet& s, const ChestLook& look) {
  const std::string outline =
      "M-204,-176 V-210 C-204,-286 -164,-318 -104,-318 H104 C164,-318 204,-286 204,-210 V-176Z";
  s.Path(outline, {.fill = Dark(look), .stroke = Dark(look), .width = 16, .more = kRound});
  s.Path(outline,
         {.fill = s.Down(
              -318, -176,
              {{0, Shade(look.wood, .75)}, {.35, Shade(look.wood, .3)}, {1, Shade(look.wood, -.25)}})});
  s.Open("clip-path=\"" + s.Clip(outline) + "\"");
  const auto line = [](double y, double bend) {
    return fmt::format("M-206,{} Q0,{} 206,{}", y + bend, y - bend, y + bend);
  };
  for (const auto& [y, bend] : {std::pair{-246., 6.}, {-288., 12.}}) {
    s.Path(line(y, bend), {.stroke = Shade(look.wood, -.7), .width = 5, .opacity = .6});
    s.Path(line(y + 4.5, bend), {.stroke = Shade(look.wood, .8), .width = 3, .opacity = .7});
  }
  s.Close();
  // Bands run over the dome, the outer ones around its edge.
  for (const double m : {-1., 1.}) {
    const auto band = [&](const std::string& way) {
      s.Path(way, {.fill = Shade(look.metal, -1), .stroke = Shade(look.metal, -1), .width = 6});
      s.Path(way,
             {.fill = s.Down(-318, -176,
                             {{0, Shade(look.metal, .8)}, {.4, look.metal}, {1, Shade(look.metal, -.35)}})});
    };
    s.OpenAt(0, 0, m, 1);
    s.Open("clip-path=\"" + s.Clip(outline) + "\"");
    band("M166,-170 V-214 C166,-262 152,-290 120,-324 H240 V-170Z");
    s.Close();
    band("M80,-180 V-214 Q80,-276 72,-317 H104 Q112,-276 112,-214 V-180Z");
    for (const double x : {96., 185.}) Rivet(s, look, x, -212);
    s.Close();
  }
  s.Path("M-150,-292 C-128,-306 -112,-309 -96,-309 H60",
         {.stroke = "#FFFFFF", .width = 9, .opacity = .55, .more = kRound});
  Strip(s, look, -206, -196, 412, 24);
  if (!look.bow.empty()) {
    const std::string ribbon = s.Gradient(
        {-30, 0}, {30, 0}, {{0, Shade(look.bow, .45)}, {.5, look.bow}, {1, Shade(look.bow, -.35)}});
    s.Box(-33, -321, 66, 150, 5, {.fill = Shade(look.bow, -.95)});
    s.Box(-28, -319, 56, 146, 3, {.fill = ribbon});
    for (const double m : {-1., 1.}) {
      s.OpenAt(0, -322, m, 1);
      const char* tail = "M4,4 C26,16 44,34 54,62 L72,40 L92,46 C76,16 46,0 12,-6Z";
      const char* loop = "M0,0 C22,-58 108,-72 118,-30 C124,6 52,22 0,6Z";
      s.Path(tail,
             {.fill = Shade(look.bow, -.3), .stroke = Shade(look.bow, -.95), .width = 6, .more = kRound});
      s.Path(loop,
             {.fill = s.Down(-60, 16, {{0, Shade(look.bow, .5)}, {.6, look.bow}, {1, Shade(look.bow, -.35)}}),
              .stroke = Shade(look.bow, -.95),
              .width = 6,
              .more = kRound});
      s.Path("M20,-8 C44,-34 84,-42 96,-26 C98,-10 60,0 20,-8Z", {.fill = Shade(look.bow, -.7)});
      s.Path("M26,-32 C46,-50 76,-54 92,-46",
             {.stroke = "#FFFFFF", .width = 6, .opacity = .6, .more = kRound});
      s.Close();
    }
    s.Box(-25, -346, 50, 44, 16,
          {.fill = s.Down(-346, -302, {{0, Shade(look.bow, .55)}, {1, Shade(look.bow, -.2)}}),
           .stroke = Shade(look.bow, -.95),
           .width = 6});
  }
  // The lock hangs down over the body.
  const char* plate = "M-38,-204 H38 V-146 C38,-124 18,-112 0,-106 C-18,-112 -38,-124 -38,-146Z";
  s.Path(plate,
         {.fill = Shade(look.metal, -1), .stroke = Shade(look.metal, -1), .width = 12, .more = kRound});
  s.Path(plate,
         {.fill = s.Gradient(
              {-30, -204}, {34, -106},
              {{0, Shade(look.metal, .85)}, {.45, Shade(look.metal, .15)}, {1, Shade(look.metal, -.4)}})});
  s.Path("M-28,-194 H10", {.stroke = "#FFFFFF", .width = 7, .opacity = .8, .more = kRound});
  s.Circle(0, -162, 11, {.fill = "#3A2238"});
  s.Path("M-5,-160 H5 L9,-132 H-9Z", {.fill = "#3A2238"});
}

void OpenLid(Sheet& s, const ChestLook& look) {
  const char* outline = "M-200,-200 C-212,-330 -166,-376 -104,-376 H104 C166,-376 212,-330 200,-200Z";
  s.Path(outline, {.fill = Dark(look), .stroke = Dark(look), .width = 16, .more = kRound});
  s.Path(outline,
         {.fill = s.Down(-376, -200,
                         {{0, Shade(look.metal, .7)}, {.3, look.metal}, {1, Shade(look.metal, -.4)}})});
  const char* inside = "M-180,-200 C-188,-312 -150,-354 -100,-354 H100 C150,-354 188,-312 180,-200Z";
  s.Path(inside, {.fill = Shade(look.lining, -.9)});
  const char* velvet = "M-174,-200 C-180,-304 -146,-344 -98,-344 H98 C146,-344 180,-304 174,-200Z";
  s.Path(velvet, {.fill = s.Down(-344, -200, {{0, Shade(look.lining, -.55)}, {1, Shade(look.lining, .25)}})});
  for (const double x : {-116., -58., 0., 58., 116.})  // quilted
    s.Path(fmt::format("M{:.0f},-344 Q{:.0f},-270 {:.0f},-200", x * .8, x * .98, x),
           {.stroke = Shade(look.lining, -.8), .width = 5, .opacity = .45});
  for (const double x : {-178., 178.})
    for (const double y : {-236., -290.}) Rivet(s, look, x * (y < -260 ? .965 : 1.03), y);
  // Into the chest
  s.Path("M-192,-206 H192 L198,-160 H-198Z",
         {.fill = Dark(look), .stroke = Dark(look), .width = 8, .more = kRound});
  s.Path("M-182,-202 H182 L186,-160 H-186Z",
         {.fill = s.Down(-202, -160, {{0, "#2A1A38"}, {1, Shade(look.lining, -.7)}})});
}

void ChestParts(Sheet& s) {
  const auto plank = [&](double x, double y, double degrees, double length, const Hue& wood) {
    s.OpenAt(x, y, 1, 1, degrees);
    s.Box(-15, -length, 30, length, 5, {.fill = Shade(wood, -.9), .stroke = Shade(wood, -.9), .width = 7});
    s.Box(
        -15, -length, 30, length, 4,
        {.fill = s.Gradient({-15, 0}, {15, 0}, {{0, Shade(wood, .5)}, {.5, wood}, {1, Shade(wood, -.35)}})});
    s.Box(-15, -length, 30, 9, 4, {.fill = Shade(wood, .75)});
    for (const double at : {.3, .6})
      s.Line({{-2, -length * at - 14}, {-1, -length * at + 10}}, Shade(wood, -.6), 3, .5);
    s.Close();
  };
  plank(-128, -160, -20, 138, "#E2AC6B");
  plank(-96, -160, -9, 160, "#C98B4E");
  plank(128, -160, 24, 120, "#D69A55");
  // A rolled sail
  s.OpenAt(86, -166, 1, 1, 12);
  s.Box(-25, -146, 50, 146, 22, {.fill = "#A8683A", .stroke = "#A8683A", .width = 7});
  s.Box(-25, -146, 50, 146, 22,
        {.fill = s.Gradient({-25, 0}, {25, 0}, {{0, "#FFFFFF"}, {.5, "#FFF3DC"}, {1, "#DDBFA0"}})});
  for (const double y : {-118., -62.})
    s.Box(-27, y, 54, 15, 4, {.fill = s.Gradient({-25, 0}, {25, 0}, {{0, "#FF8A6B"}, {1, "#C23A2C"}})});
  s.Path("M-12,-138 C0,-150 14,-146 12,-136 C8,-130 -2,-132 0,-137",
         {.stroke = "#C9A26E", .width = 5, .more = kRound});
  s.Close();
  // The ship's wheel in the middle
  s.OpenAt(-8, -226, 1.62, 1.62, 12);
  for (int k = 0; k < 8; ++k) {
    s.OpenAt(0, 0, 1, 1, 45 * k);
    s.Path("M0,-10V-45", {.stroke = "#5E2F1B", .width = 12, .more = kRound});
    s.Path("M0,-10V-45", {.stroke = "#B5683A", .width = 7, .more = kRound});
    s.Path("M-1,-38V-45", {.stroke = "#F0B878", .width = 5, .more = kRound});
    s.Close();
  }
  s.Circle(0, 0, 27, {.stroke = "#5E2F1B", .width = 16});
  s.Circle(0, 0, 27, {.stroke = "#C97B42", .width = 11});
  s.Circle(-.8, -1.2, 28, {.stroke = "#F6C48A", .width = 3, .opacity = .8});
  s.Circle(0, 0, 12, {.fill = "#8A4A12"});
  s.Circle(0, 0, 10, {.fill = s.Down(-10, 10, {{0, "#FFF6B8"}, {1, "#F2A01E"}})});
  s.Close();
  // Brass fittings along the rim
  for (const auto& [x, y, r] : {std::tuple{-150., -172., 22.},
                                {-52., -164., 24.},
                                {44., -170., 26.},
                                {150., -170., 22.},
                                {0., -158., 20.}}) {
    s.Circle(x, y, r + 3.5, {.fill = "#8A4A12"});
    s.Circle(x, y, r,
             {.fill = s.Gradient({x - r, y - r}, {x + r, y + r},
                                 {{0, "#FFF3A0"}, {.5, "#FFC02E"}, {1, "#E8801E"}})});
    s.Circle(x, y, r * .42, {.fill = "#A85A12"});
    s.Path(fmt::format("M{:.0f},{:.0f} a{:.0f},{:.0f} 0 0 1 {:.0f},{:.0f}", x - r * .7, y + 1, r * .72,
                       r * .72, r * .7, -r * .72),
           {.stroke = "#FFFFFF", .width = 4, .opacity = .9, .more = kRound});
  }
}

}  // namespace varnholt::draw
