#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/screen/tutorial/TutorialSavegame.h"

namespace varnholt {

class IAnalyticsLogger;

// What the player has done at least once. Whoever sees it happen sets the flag; nobody takes it back.
class TutorialPersistence {
 public:
  using Flag = ReactiveProperty<bool>;
  TutorialPersistence(IDisposer& life, TutorialSavegame& savegame, IAnalyticsLogger& diary);

  const Flag& FirstShipReturnedOnce() const { return _shipReturned; }
  const Flag& FirstShipSentOnRouteOnce() const { return _shipSent; }
  const Flag& FirstDockBought() const { return _dockBought; }
  const Flag& FirstShipBought() const { return _shipBought; }
  const Flag& FirstShipAutomationComplete() const { return _automationComplete; }
  const Flag& FirstAutomationUnlocked() const { return _automationUnlocked; }
  const Flag& AdBoostOpenedAtLeastOnce() const { return _adBoostOpened; }
  const Flag& ShipBattlesOpenedAtLeastOnce() const { return _battlesOpened; }
  const Flag& ShipBattlesTutorialComplete() const { return _battlesComplete; }
  const Flag& ShopOpenedAtLeastOnce() const { return _shopOpened; }
  const Flag& IdleCashPanelClosedAtLeastOnce() const { return _idleCashClosed; }
  const Flag& ShipyardBuilt() const { return _shipyardBuilt; }
  const Flag& BoostCardsOpenedAtLeastOnce() const { return _boostCardsOpened; }
  const Flag& CaptainsBuildingOpenedAtLeastOnce() const { return _captainsOpened; }
  const Flag& AdventuresOpenedAtLeastOnce() const { return _adventuresOpened; }

 private:
  Flag _shipReturned, _shipSent, _dockBought, _shipBought, _automationComplete, _automationUnlocked,
      _adBoostOpened, _battlesOpened, _battlesComplete, _shopOpened, _idleCashClosed, _shipyardBuilt,
      _boostCardsOpened, _captainsOpened, _adventuresOpened;
};

}  // namespace varnholt
