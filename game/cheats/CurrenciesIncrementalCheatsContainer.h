#pragma once
#include <cmath>

#include "game/cheats/AbstractCheatContainer.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/EnergyPersistence.h"
#include "game/economy/SuperCashPersistence.h"

namespace varnholt {

// Lets the player earn or spend so much, as if it had happened in the game.
class CurrenciesIncrementalCheatsContainer final : public AbstractCheatContainer {
 public:
  CurrenciesIncrementalCheatsContainer(IDisposer& life, CheatConsole& console, EnergyPersistence& energy,
                                       CashPersistence& cash, SuperCashPersistence& superCash)
      : AbstractCheatContainer(life, console) {
    Category("Currencies Incremental");
    Number("ChangeCash", _cash);
    Number("ChangeSuperCash", _superCash);
    Number("ChangeEnergy", _energy);
    Key("Apply", [this, &energy, &cash, &superCash] {
      Change(superCash, _superCash);
      Change(cash, _cash);
      Change(energy, std::trunc(_energy));
    });
  }

 private:
  static void Change(CurrencyPersistence& currency, double change) {
    if (change > 0) currency.Add(change);
    if (change < 0) currency.Deduct(std::min(-change, currency.Amount().Value()));
  }

  double _cash = 0, _superCash = 0, _energy = 0;
};

}  // namespace varnholt
