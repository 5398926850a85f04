#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/screen/tutorial/TutorialSavegame.h"

namespace varnholt {

// What the player has done at least once. Whoever sees it happen sets the flag; nobody takes it back.
class TutorialPersistence {
 public:
  using Flag = ReactiveProperty<bool>;
  TutorialPersistence(IDisposer& life, TutorialSavegame& savegame, IAnalyticsLogger& diary)
      : _life(life), _done(savegame.FirstTimeUserExperience), _diary(diary) {}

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
  Flag Of(bool& stored, AnalyticsKeys step) {
    Flag done = Remembered(_life, stored);
    done.Skip(1).Take(1).Subscribe(_life, [this, step] { _diary.LogTutorialComplete(step); });
    return done;
  }

  IDisposer& _life;
  FirstTimeUserExperience& _done;
  IAnalyticsLogger& _diary;
  // Whoever has sent a ship has seen it return by the next start. Savegames know only the sending.
  Flag _shipReturned = Of(_done.FirstShipSentOnRouteOnce, AnalyticsKeys::FirstShipReturned);
  Flag _shipSent = Of(_done.FirstShipSentOnRouteOnce, AnalyticsKeys::FirstShipSentOnRoute);
  Flag _dockBought = Of(_done.FirstDockBought, AnalyticsKeys::FirstDockBought);
  Flag _shipBought = Of(_done.FirstShipBought, AnalyticsKeys::FirstShipBought);
  Flag _automationComplete = Of(_done.FirstShipAutomationComplete, AnalyticsKeys::ReachedFirstAutomation);
  Flag _automationUnlocked = Of(_done.FirstAutomationUnlocked, AnalyticsKeys::FirstAutomationUnlocked);
  Flag _adBoostOpened = Of(_done.AdBoostOpenedAtLeastOnce, AnalyticsKeys::AdBoostOpened);
  Flag _battlesOpened = Of(_done.ShipBattlesOpenedAtLeastOnce, AnalyticsKeys::ShipBattlesOpened);
  Flag _battlesComplete = Of(_done.ShipBattlesTutorialComplete, AnalyticsKeys::ShipBattlesTutorialComplete);
  Flag _shopOpened = Of(_done.ShopOpenedAtLeastOnce, AnalyticsKeys::ShopOpened);
  Flag _idleCashClosed = Of(_done.IdleCashPanelClosedAtLeastOnce, AnalyticsKeys::IdleCashCollected);
  Flag _shipyardBuilt = Of(_done.ShipyardBuilt, AnalyticsKeys::ShipyardBuilt);
  Flag _boostCardsOpened = Of(_done.BoostCardsOpenedAtLeastOnce, AnalyticsKeys::ArtifactsOpened);
  Flag _captainsOpened = Of(_done.CaptainsBuildingOpenedAtLeastOnce, AnalyticsKeys::CaptainsBuildingOpened);
  Flag _adventuresOpened = Of(_done.AdventuresOpenedAtLeastOnce, AnalyticsKeys::AdventuresModeOpened);
};

}  // namespace varnholt
