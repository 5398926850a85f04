#include "tools/draw/Captain.h"

namespace varnholt::draw {
namespace {

constexpr const char* kRound = "stroke-linecap=\"round\"";

// Lit from the top left, as everything is.
std::string Lit(Sheet& s, const Hue& color, double light = .35, double dark = -.35) {
  return s.Gradient({-60, -60}, {60, 70}, {{0, Shade(color, light)}, {1, Shade(color, dark)}});
}
void Stroke(Sheet& s, const std::string& way, const Hue& color, double width, double opacity = 1) {
  s.Path(way, {.stroke = color, .width = width, .opacity = opacity, .more = kRound});
}

void Coat(Sheet& s, const Hue& coat) {
  s.Path("M-92,112 C-88,60 -50,46 0,46 C50,46 88,60 92,112Z", {.fill = Lit(s, coat)});
  s.Path("M-30,48 L0,112 L30,48Z", {.fill = "#FFFBF0"});
  s.Path("M-12,64 L0,112 L12,64 L0,56Z", {.fill = "#E8452F"});
  s.Path("M-34,46 L-6,112 L-52,112 L-58,56Z", {.fill = Shade(coat, -.15)});
  s.Path("M34,46 L6,112 L52,112 L58,56Z", {.fill = Shade(coat, -.42)});
  for (const double m : {-1., 1.}) {
    s.OpenAt(m * 68, 68, 1, 1, m * 26);
    s.Box(-20, -8, 40, 16, 6, {.fill = "#F2A01E"});
    s.Box(-20, -8, 40, 11, 5, {.fill = "#FFD95C"});
    s.Box(-16, -7, 32, 4, 2, {.fill = "#FFF6C8"});
    s.Close();
  }
}

void Face(Sheet& s, const CaptainLook& look) {
  for (const double m : {-1., 1.})
    s.Ellipse(m * 58, 4, 13, 16, {.fill = Shade(look.skin, m < 0 ? -.1 : -.35)});
  s.Path("M-58,-20 C-60,34 -34,62 0,62 C34,62 60,34 58,-20 C56,-56 -56,-56 -58,-20Z",
         {.fill = Lit(s, look.skin, .3, -.3)});
  if (look.beard == Beard::Full) {
    s.Path(
        "M-59,-4 C-62,58 -34,92 0,92 C34,92 62,58 59,-4 C52,10 44,18 34,16 C22,8 -22,8 -34,16 C-44,18 "
        "-52,10 -59,-4Z",
        {.fill = Lit(s, look.hair, .25, -.25)});
    Stroke(s, "M-42,44 C-30,66 -16,74 0,76 M40,40 C34,56 22,68 12,72", Shade(look.hair, -.4), 4, .8);
  }
  s.Path("M-15,36 C-8,46 8,46 15,36 C8,40 -8,40 -15,36Z",
         {.fill = "#8E3B3B", .stroke = "#8E3B3B", .width = 3});
  if (look.beard != Beard::None)
    s.Path("M0,20 C-14,16 -30,20 -38,34 C-24,38 -8,36 0,28 C8,36 24,38 38,34 C30,20 14,16 0,20Z",
           {.fill = Lit(s, look.hair, .4, -.1)});
  for (const double m : {-1., 1.}) {
    const auto x = [m](double value) { return Number(m * value); };
    s.Ellipse(m * 23, -8, 8, 10.5, {.fill = "#2B2A44"});
    s.Circle(m * 23 - 2.6, -12, 3.4, {.fill = "#fff"});
    if (look.longHair) Stroke(s, "M" + x(30) + ",-15 L" + x(36) + ",-19", "#2B2A44", 3.5);
    Stroke(s, "M" + x(12) + ",-26 Q" + x(24) + ",-34 " + x(38) + ",-24", Shade(look.hair, -.1),
           look.longHair ? 5 : 8);
    s.Ellipse(m * 38, 9, 10, 7, {.fill = "#F2665C", .opacity = .45});
  }
  s.Ellipse(0, 8, look.longHair ? 8 : 12, look.longHair ? 7 : 10, {.fill = Shade(look.skin, -.28)});
  s.Ellipse(-3, 5, 4, 3, {.fill = "#fff", .opacity = .6});
}

void Cap(Sheet& s, const Hue& cap, const Hue& band) {
  s.Path("M-66,-34 C-88,-70 -60,-112 0,-112 C60,-112 88,-70 66,-34 C40,-52 -40,-52 -66,-34Z",
         {.fill = Lit(s, cap, .3, -.3)});
  s.Path("M-66,-54 C-40,-74 40,-74 66,-54 L66,-34 C40,-52 -40,-52 -66,-34Z", {.fill = Lit(s, band)});
  Stroke(s, "M-66,-37 C-40,-54 40,-54 66,-37", "#FFC93C", 5);
  s.Path("M-62,-34 C-40,-52 40,-52 62,-34 C48,-20 -48,-20 -62,-34Z", {.fill = Lit(s, "#2B3450", .1, -.2)});
  Stroke(s, "M-48,-33 C-30,-43 10,-45 26,-41", "#8EA3C8", 4, .8);
  s.Circle(0, -64, 14, {.fill = "#C9861A"});
  s.Circle(0, -65, 12, {.fill = "#FFD257"});
  Stroke(s, "M0,-72V-58M-6,-63C-5,-57 5,-57 6,-63M-4,-68H4", "#A8650F", 3);
}

}  // namespace

const std::vector<CaptainLook>& AllCaptains() {
  static const std::vector<CaptainLook> captains{
      {"captain_white", "#2F62B4", "#FFCFA6", "#E9EEF8", Beard::Full},
      {"captain_red", "#2FA07F", "#FFD8B8", "#E8703A", Beard::None, true, "#FFFFFF", "#1F7F6A"},
      {"captain_dark", "#E0533F", "#A86B45", "#3A2A33", Beard::Moustache, false, "#FFF3D9", "#A8322F"},
      {"captain_black", "#7A4FC4", "#C98E63", "#33283F", Beard::None, true, "#FFFFFF", "#5B33A0"},
      {"captain_blond", "#F0962B", "#FFD2AC", "#F2C45A", Beard::Moustache, false, "#FFFFFF", "#2B3F6B"},
      {"captain_brown", "#3B4A74", "#EDB78C", "#8A5230", Beard::Full, false, "#3F5690", "#27304F"},
  };
  return captains;
}

void Captain(Sheet& s, const CaptainLook& look) {
  if (look.longHair)
    s.Path("M-66,-40 C-92,20 -84,70 -62,92 C-40,80 40,80 62,92 C84,70 92,20 66,-40Z",
           {.fill = Lit(s, look.hair, .1, -.45)});
  Coat(s, look.coat);
  Face(s, look);
  if (look.longHair)
    for (const double m : {-1., 1.}) {
      const auto x = [m](double value) { return Number(m * value); };
      s.Path("M" + x(66) + ",-42 C" + x(84) + ",6 " + x(80) + ",48 " + x(60) + ",72 C" + x(62) + ",36 " +
                 x(58) + ",2 " + x(44) + ",-40Z",
             {.fill = Shade(look.hair, m < 0 ? .15 : -.15)});
    }
  Cap(s, look.cap, look.band);
}

}  // namespace varnholt::draw
