/*
 * Offers the player's first-time milestones as reactive flags, each built over a bool in the
 * savegame's FirstTimeUserExperience. The constructor takes hold of that record, and the member
 * initialisers then turn its fields into flags through Of. Readers subscribe to a flag or ask for
 * its current value without touching the savegame themselves.
 */
#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/tutorial/TutorialSavegame.h"

namespace varnholt {

// What the player has done at least once. Whoever sees it happen sets the flag; nobody takes it back.
class TutorialPersistence {
 public:
  using Flag = ReactiveProperty<bool>;
  // Refers into the savegame instead of copying from it, so the savegame must outlive this object.
  TutorialPersistence(IDisposer& life, TutorialSavegame& savegame)
      : _life(life), _done(savegame.FirstTimeUserExperience) {}

  // Has no stored field of its own. With a savegame in which FirstShipSentOnRouteOnce is true,
  // both this flag and FirstShipSentOnRouteOnce start out true.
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
  // Takes the stored bool by reference, so the flag is tied to the field in the savegame and not
  // to a copy of its value.
  Flag Of(bool& stored) { return Remembered(_life, stored); }

  // These two references must stay declared before the flags. Members are initialised in the order
  // of their declaration, and the flags' initialisers already use both.
  IDisposer& _life;
  FirstTimeUserExperience& _done;
  // Whoever has sent a ship has seen it return by the next start. Savegames know only the sending.
  Flag _shipReturned = Of(_done.FirstShipSentOnRouteOnce), _shipSent = Of(_done.FirstShipSentOnRouteOnce),
       _dockBought = Of(_done.FirstDockBought), _shipBought = Of(_done.FirstShipBought),
       _automationComplete = Of(_done.FirstShipAutomationComplete),
       _automationUnlocked = Of(_done.FirstAutomationUnlocked),
       _adBoostOpened = Of(_done.AdBoostOpenedAtLeastOnce),
       _battlesOpened = Of(_done.ShipBattlesOpenedAtLeastOnce),
       _battlesComplete = Of(_done.ShipBattlesTutorialComplete),
       _shopOpened = Of(_done.ShopOpenedAtLeastOnce),
       _idleCashClosed = Of(_done.IdleCashPanelClosedAtLeastOnce), _shipyardBuilt = Of(_done.ShipyardBuilt),
       _boostCardsOpened = Of(_done.BoostCardsOpenedAtLeastOnce),
       _captainsOpened = Of(_done.CaptainsBuildingOpenedAtLeastOnce),
       _adventuresOpened = Of(_done.AdventuresOpenedAtLeastOnce);
};

}  // namespace varnholt
