#pragma once
#include <array>
#include <vector>

namespace varnholt::tables {

// Sixteen types of ship with a hundred levels each. Everything about them follows from the few numbers below.
class Ships {
 public:
  static constexpr int kTypes = 16, kLevels = 100;
  static constexpr std::array kNames{"Skiff",   "Tug",      "Barge",   "Carrack", "Cutter",    "Ketch",
                                     "Fluyt",   "Galleon",  "Lugger",  "Brig",    "Freighter", "Indiaman",
                                     "Pinnace", "Corvette", "Clipper", "Flagship"};

  Ships();

  // Sizes go S, M, L, XL and round again: each new type sends the player back to another dock.
  static int Size(int type) { return (type - 1) % 4 + 1; }
  static int Trip(int type);                                  // seconds
  static int Parts(int type) { return 10 + 3 * (type - 1); }  // to build one
  static double Speed(int level);
  static double TankFactor(int type);    // large ships take more,
  static double AttackPeriod(int type);  // and shoot less often
  double Cargo(int type, int level) const { return _cargo[type][level]; }
  double UpgradeCost(int type, int level) const { return _cost[type][level]; }  // from the level below
  double Power(int type, int level) const { return _power[type][level]; }

  // Ships that only enemies sail: the first battles need weaker ones than any player can own.
  static constexpr std::array kWeak{3.0, 5.0, 7.0, 9.0, 11.0, 13.0, 15.0, 17.5};

 private:
  using Grid = std::array<std::array<double, kLevels + 1>, kTypes + 1>;
  Grid _cargo{}, _cost{}, _power{};
};

}  // namespace varnholt::tables
