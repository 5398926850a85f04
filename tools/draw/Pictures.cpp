#include "tools/draw/Pictures.h"

#include "tools/draw/Captain.h"
#include "tools/draw/Chest.h"
#include "tools/draw/Crest.h"
#include "tools/draw/Effects.h"
#include "tools/draw/Icons.h"
#include "tools/draw/Interface.h"
#include "tools/draw/Nature.h"
#include "tools/draw/Parts.h"
#include "tools/draw/PartsCard.h"
#include "tools/draw/Rewards.h"
#include "tools/draw/Scenery.h"
#include "tools/draw/Ships.h"
#include "tools/draw/World.h"

namespace varnholt::draw {
namespace {

// Both facings; each with her shadow to lay under, and over her what changes: her flags and trim, white to be
// tinted, and her cargo.
void AddShip(std::vector<Picture>& all, const Ship& ship) {
  for (const auto& [facing, degrees] : {std::pair{"_down", 90.}, {"_up", -90.}}) {
    const std::string name = std::string(ship.name) + facing;
    const auto add = [&, degrees = degrees](const std::string& part, std::function<void(const Pose&)> draw) {
      all.push_back(Standing(name + part, ship.width + 80, ship.height + 120, ship.width / 2 + 40,
                             ship.height * .72 + 60, ship.size, std::move(draw), degrees));
      return all.back().draw;
    };
    const auto dressed = [&](auto change) {
      Dress dress = ship.dress;
      change(dress);
      return [ship, dress](const Pose& p) { ship.Draw(p, dress); };
    };
    const auto layer = [&](const std::string& part, auto change, auto changeBack) {
      const auto without = add(part, dressed(changeBack));
      all.pop_back();
      add(part, dressed(change));
      all.back().without = without;
    };
    add("", dressed([](Dress&) {}));
    layer(
        "_flag", [](Dress& d) { d.flag = "#FFFFFF"; }, [](Dress& d) { d.flag = "#000000"; });
    layer(
        "_trim", [](Dress& d) { d.trim = "#FFFFFF"; }, [](Dress& d) { d.trim = "#000000"; });
    layer(
        "_cargo", [](Dress& d) { d.loaded = true; }, [](Dress&) {});
    add("_shadow", [ship](const Pose& p) { DrawHullShadow(p, ship.hull); });
    all.back().scale = .5;  // soft enough
    add("_glow", [ship, draw = dressed([](Dress&) {})](const Pose& p) {
      p.sheet.OpenGlow();
      draw(p);
      p.sheet.Close();
    });
    all.back().scale = .5;
  }
}

void AddWorld(std::vector<Picture>& all) {
  for (Picture& picture : Scenery()) all.push_back(std::move(picture));
  for (const Ship& ship : AllShips()) {
    const std::size_t first = all.size();
    AddShip(all, ship);
    for (std::size_t i = first; i < all.size(); ++i) all[i].group = ship.name;
  }
}

void AddEffects(std::vector<Picture>& all) {
  all.push_back({"wake", -470, -60, 540, 360, Wake});
  all.push_back({"foam", -70, -44, 140, 88, [](Sheet& s) { Foam(s, 62); }});
  all.push_back({"splash", -50, -60, 100, 72, Splash});
  all.push_back({"smoke", -40, -40, 80, 80, [](Sheet& s) { Puff(s, 40); }});
  all.push_back({"leaf", -20, -16, 40, 32, Leaf});
  all.push_back({"rays", -256, -256, 512, 512, [](Sheet& s) { Rays(s, 256); }});
  for (const auto& [name, color] :
       {std::pair{"red", "#F0654A"}, {"gold", "#FFC93C"}, {"blue", "#3E9BDC"}, {"green", "#5DBB46"}})
    all.push_back({std::string("confetti_") + name, -12, -10, 24, 20,
                   [color = Hue(color)](Sheet& s) { Confetti(s, color); }});
}

void AddChests(std::vector<Picture>& all) {
  const auto add = [&all](const std::string& name, std::function<void(Sheet&)> draw) {
    all.push_back({name, -230, -410, 460, 424, std::move(draw)});
    all.back().trim = true;
  };
  for (const ChestLook& look : kChestLooks) {
    const std::string name = "chest_" + std::to_string(look.id);
    add(name + "_open", [look](Sheet& s) { OpenLid(s, look); });
    add(name + "_body", [look](Sheet& s) { ChestBody(s, look); });
    add(name + "_lid", [look](Sheet& s) { ClosedLid(s, look); });
  }
  add("chest_parts", ChestParts);
  all.push_back({"parts_card", -300, -370, 600, 750, PartsCard});
  all.push_back({"parts_card_back", -300, -370, 600, 750, PartsCardBack, {}, .6});
}

void AddInterface(std::vector<Picture>& all) {
  for (const auto& [name, color] : {std::pair{"buy", "#5DBB46"},
                                    {"video", "#F59B2D"},
                                    {"neutral", "#3E9BDC"},
                                    {"stop", "#E1543F"},
                                    {"coin", "#2FB8A6"},
                                    {"locked", "#9AA3AD"}})
    all.push_back({std::string("button_") + name,
                   -20,
                   -14,
                   160,
                   160,
                   [color = Hue(color)](Sheet& s) { Button(s, 0, 0, 120, 120, color, 36, 10); },
                   {60, 66, 60, 56}});
  all.push_back({"frame", -20, -16, 260, 260, [](Sheet& s) { Frame(s, 0, 0, 220, 200); }, {90, 100, 90, 90}});
  all.push_back({"ribbon",
                 -70,
                 -10,
                 320,
                 130,
                 [](Sheet& s) { Ribbon(s, 90, 0, 180, 88, "#E8553F"); },
                 {130, 10, 130, 10}});
  all.push_back({"row",
                 0,
                 0,
                 90,
                 66,
                 [](Sheet& s) {
                   s.Box(0, 0, 90, 66, 20, {.fill = "#F3DFB6"});
                   Gloss(s, 2, 2, 86, 31, 18);
                 },
                 {30, 30, 30, 30}});
  all.push_back({"pill", -6, -4, 100, 90, [](Sheet& s) { Pill(s, 0, 0, 86, 74); }, {45, 44, 45, 44}});
  all.push_back({"pointer", -90, -160, 180, 180, Pointer});
  all.push_back({"banner", -16, -12, 152, 152, [](Sheet& s) { Banner(s, 120, 120); }, {60, 66, 60, 60}});
  all.push_back({"tab_on",
                 0,
                 0,
                 90,
                 88,
                 [](Sheet& s) {
                   s.Box(0, 0, 90, 88, 24, {.fill = "#3E9BDC"});
                   Gloss(s, 4, 4, 82, 40, 20);
                 },
                 {30, 40, 30, 40}});
  all.push_back({"tab_off",
                 0,
                 0,
                 90,
                 88,
                 [](Sheet& s) { s.Box(2, 10, 86, 78, 22, {.fill = "#D9B988"}); },
                 {30, 40, 30, 40}});
  all.push_back({"bar",
                 0,
                 0,
                 90,
                 66,
                 [](Sheet& s) {
                   s.Box(0, 0, 90, 66, 33, {.fill = "#4A2616"});
                   s.Box(5, 5, 80, 56, 28, {.fill = s.Down(5, 61, {{0, "#6B3F26"}, {1, "#8F5A36"}})});
                 },
                 {40, 30, 40, 30}});
  all.push_back(
      {"bar_fill",
       0,
       0,
       80,
       56,
       [](Sheet& s) {
         s.Box(0, 0, 80, 56, 28, {.fill = s.Down(0, 56, {{0, "#FFE88C"}, {.5, "#FFC02E"}, {1, "#F2901C"}})});
         s.Box(13, 6, 54, 16, 8, {.fill = "#FFFFFF", .opacity = .5});
       },
       {34, 26, 34, 26}});
  all.push_back({"picture", -6, -6, 440, 350, [](Sheet& s) { SeaPicture(s, 428, 336); }});
  all.push_back(
      {"bottombar", 0, -50, 1080, 270, [](Sheet& s) { BottomBar(s, 1080, 220); }, {430, 10, 430, 60}});
  all.push_back({"tab_gold", 0, 0, 206, 250, [](Sheet& s) { Tab(s, 0, 0, 206, 290); }, {60, 20, 60, 150}});
  all.push_back({"bottombar_gap", -5, 0, 10, 40, [](Sheet& s) { PlankGap(s, 40); }, {4, 10, 4, 10}});
  all.push_back({"tag", -4, -4, 68, 54, [](Sheet& s) { Tag(s, 60, 44); }, {28, 25, 28, 25}});
  all.push_back({"bubble_red", -70, -66, 140, 144, [](Sheet& s) { Bubble(s, 58, "#FF8A5C"); }});
  all.push_back({"bubble_blue", -70, -66, 140, 144, [](Sheet& s) { Bubble(s, 58, "#3E9BDC"); }});
  all.push_back({"card", -10, -10, 252, 304, [](Sheet& s) { Card(s, 232, 272); }, {44, 80, 44, 44}});
  for (const CaptainLook& look : AllCaptains())
    all.push_back({look.name, -110, -118, 220, 230, [look](Sheet& s) { Captain(s, look); }});
  for (Picture& picture : all)
    if (picture.name.starts_with("captain_")) picture.group = "captains";
  all.push_back({"emblem", -380, -420, 760, 800, Crest});
  all.back().group = "emblem";
  for (const auto& [name, color, seed, glints] : {std::tuple{"swell_light", "#74DDEC", 3u, 0},
                                                  {"swell", "#22ACDB", 8u, 6},
                                                  {"swell_deep", "#0F86C4", 5u, 7}}) {
    all.push_back({name,
                   0,
                   -70,
                   1080,
                   380,
                   [=](Sheet& s) { Swell(s, 1080, 310, color, seed, glints); },
                   {0, 4, 0, 370}});
    all.back().scale = .6;
    all.back().group = "emblem";
  }
  all.push_back({"badge", -28, -28, 56, 56, [](Sheet& s) { Badge(s, 19); }});
  all.push_back(
      {"white", 0, 0, 8, 8, [](Sheet& s) { s.Box(0, 0, 8, 8, 0, {.fill = "#FFFFFF"}); }, {2, 2, 2, 2}});
  all.push_back({"glow", -32, -32, 64, 64, [](Sheet& s) {
                   s.Circle(
                       0, 0, 32,
                       {.fill = s.Ball(.5, .5, .5, {{0, "#FFFFFFFF"}, {.4, "#FFFFFFA0"}, {1, "#FFFFFF00"}})});
                 }});
  all.push_back(
      {"sparkle", -32, -32, 64, 64, [](Sheet& s) { s.Path(Star(0, 0, 30, .18, 4), {.fill = "#FFFFFF"}); }});
  for (const Icon& icon : AllIcons())
    all.push_back({std::string("icon_") + icon.name, -64, -64, 128, 128, [icon](Sheet& s) {
                     if (icon.rim) s.OpenRim();
                     icon.draw(s);
                     if (icon.rim) s.Close();
                   }});
}

void AddRewards(std::vector<Picture>& all) {
  all.push_back({"reward_rays", 0, 0, 820, 820, [](Sheet& s) { GreatRays(s, 820); }, {}, .7});
  all.push_back({"reward_wheel", -360, -360, 720, 720, [](Sheet& s) { ShipsWheel(s, 350); }});
  all.push_back({"reward_sailing", -230, -330, 460, 560, [](Sheet& s) { SailingAlone(s, 215); }});
  all.push_back({"reward_blueprint", -320, -260, 640, 520, [](Sheet& s) { BlueprintSheet(s, 580, 450); }});
  for (const Icon& icon : AllIcons())
    for (const std::string_view given :
         {"coin", "gem", "energy", "captain_coin", "parts", "chest", "gift", "boost"})
      if (icon.name == given)
        all.push_back({"large_icon_" + std::string(given),
                       -64,
                       -64,
                       128,
                       128,
                       [icon](Sheet& s) {
                         s.OpenRim();
                         icon.draw(s);
                         s.Close();
                       },
                       {},
                       3.4,
                       {},
                       false,
                       {},
                       true});
  for (Picture& pier : Scenery()) {
    if (!pier.name.starts_with("pier_")) continue;
    pier.name = "large_" + pier.name;
    pier.scale = 1.9;
    pier.grown = true;
    pier.trim = true;
    all.push_back(std::move(pier));
  }
}

}  // namespace

std::vector<Picture> AllPictures() {
  std::vector<Picture> all;
  const auto add = [&all](const char* group, void (*pictures)(std::vector<Picture>&)) {
    pictures(all);
    for (Picture& picture : all)
      if (picture.group.empty()) picture.group = group;
  };
  add("world", AddWorld);
  for (Picture& picture : all) picture.trim = picture.name != "sea" && !picture.name.starts_with("sealight");
  add("effects", AddEffects);
  add("chests", AddChests);
  add("interface", AddInterface);
  add("rewards", AddRewards);
  return all;
}

}  // namespace varnholt::draw
