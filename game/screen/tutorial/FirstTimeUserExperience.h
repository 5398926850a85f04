#pragma once

#include "base/records/Fields.h"

namespace varnholt {

// What the player has done at least once. Nothing here ever becomes false again.
struct FirstTimeUserExperience {
  bool FirstShipSentOnRouteOnce = false;
  bool FirstShipReturnedOnce = false;
  bool FirstDockBought = false;
  bool FirstShipBought = false;
  bool FirstShipAutomationComplete = false;
  bool FirstAutomationUnlocked = false;
  bool AdBoostOpenedAtLeastOnce = false;
  bool ShipBattlesOpenedAtLeastOnce = false;
  bool ShopOpenedAtLeastOnce = false;
  bool ShipBattlesTutorialComplete = false;
  bool IdleCashPanelClosedAtLeastOnce = false;
  bool ShipyardBuilt = false;
  bool BoostCardsOpenedAtLeastOnce = false;
  bool CaptainsBuildingOpenedAtLeastOnce = false;
  bool AdventuresOpenedAtLeastOnce = false;
  void Tell(Fields& f) {
    f("FirstShipSentOnRouteOnce", FirstShipSentOnRouteOnce);
    f("FirstShipReturnedOnce", FirstShipReturnedOnce);
    f("FirstDockBought", FirstDockBought);
    f("FirstShipBought", FirstShipBought);
    f("FirstShipAutomationComplete", FirstShipAutomationComplete);
    f("FirstAutomationUnlocked", FirstAutomationUnlocked);
    f("AdBoostOpenedAtLeastOnce", AdBoostOpenedAtLeastOnce);
    f("ShipBattlesOpenedAtLeastOnce", ShipBattlesOpenedAtLeastOnce);
    f("ShopOpenedAtLeastOnce", ShopOpenedAtLeastOnce);
    f("ShipBattlesTutorialComplete", ShipBattlesTutorialComplete);
    f("IdleCashPanelClosedAtLeastOnce", IdleCashPanelClosedAtLeastOnce);
    f("ShipyardBuilt", ShipyardBuilt);
    f("BoostCardsOpenedAtLeastOnce", BoostCardsOpenedAtLeastOnce);
    f("CaptainsBuildingOpenedAtLeastOnce", CaptainsBuildingOpenedAtLeastOnce);
    f("AdventuresOpenedAtLeastOnce", AdventuresOpenedAtLeastOnce);
  }
};

}  // namespace varnholt
