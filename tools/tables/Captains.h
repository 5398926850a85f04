#pragma once
#include <array>

namespace varnholt::tables {

struct Captain {
  int id;
  const char* name;
  int ability;
  double seconds;         // how long a battle ability lasts; 0: the whole fight
  double first, highest;  // what the ability gives at level 1 and at level 50
  std::array<double, 5> stars;
  int drawWeight;
};

namespace captains {

inline constexpr std::array<double, 5> kCargo{1, 1.1, 1.25, 1.4, 1.6}, kSpeed{1, 1.05, 1.1, 1.15, 1.2},
    kFight{1, 1.15, 1.3, 1.5, 1.75};
inline constexpr std::array<Captain, 16> kAll{{
    {1, "Marit", 1, 0, 1.2, 1.7, kCargo, 6},
    {2, "Oskar", 2, 0, 1.1, 1.25, kSpeed, 5},
    {3, "Bryn", 1002, 0, 4, 7, kFight, 10},
    {4, "Isolde", 2003, 0, .12, .25, kFight, 4},
    {5, "Tomas", 1, 0, 1.2, 1.7, kCargo, 6},
    {6, "Greta", 2002, 0, .25, .45, kFight, 10},
    {7, "Holm", 4001, 6, .2, .4, kFight, 10},
    {8, "Pia", 2, 0, 1.1, 1.25, kSpeed, 5},
    {9, "Rasmus", 1102, 6, 5, 8, kFight, 10},
    {10, "Ylva", 1003, 0, 4, 7, kFight, 10},
    {11, "Anton", 1, 0, 1.2, 1.7, kCargo, 6},
    {12, "Sunna", 6002, 6, -.2, -.4, kFight, 8},
    {13, "Jorun", 2101, 6, .3, .5, kFight, 10},
    {14, "Elias", 2, 0, 1.1, 1.25, kSpeed, 5},
    {15, "Vidar", 6001, 6, -.2, -.4, kFight, 8},
    {16, "Runa", 4004, 6, .25, .45, kFight, 8},
}};
inline constexpr std::array kStarCards{1, 3, 8, 20, 50}, kStarLevels{10, 20, 30, 40, 50};
inline constexpr int kLevels = 50, kDrawCost = 50;

double Experience(int level);  // needed for it, in all
double Ability(const Captain& captain, int level);

}  // namespace captains
}  // namespace varnholt::tables
