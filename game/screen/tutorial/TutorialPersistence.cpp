#include "game/screen/tutorial/TutorialPersistence.h"

#include "game/reports/analytics/AnalyticsKeys.h"
#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

TutorialPersistence::TutorialPersistence(IDisposer& life, TutorialSavegame& savegame,
                                         IAnalyticsLogger& diary) {
  const auto remember = [&life, &diary](bool& stored, AnalyticsKeys step) {
    const Flag done = Remembered(life, stored);
    done.Skip(1).Take(1).Subscribe(life, [&diary, step] { diary.LogTutorialComplete(step); });
    return done;
  };
  FirstTimeUserExperience& done = savegame.FirstTimeUserExperience;
  // Savegames know only whether a ship was sent: by the next start she has returned, too.
  _shipReturned = remember(done.FirstShipSentOnRouteOnce, AnalyticsKeys::FirstShipReturned);
  _shipSent = remember(done.FirstShipSentOnRouteOnce, AnalyticsKeys::FirstShipSentOnRoute);
  _dockBought = remember(done.FirstDockBought, AnalyticsKeys::FirstDockBought);
  _shipBought = remember(done.FirstShipBought, AnalyticsKeys::FirstShipBought);
  _automationComplete = remember(done.FirstShipAutomationComplete, AnalyticsKeys::ReachedFirstAutomation);
  _automationUnlocked = remember(done.FirstAutomationUnlocked, AnalyticsKeys::FirstAutomationUnlocked);
  _adBoostOpened = remember(done.AdBoostOpenedAtLeastOnce, AnalyticsKeys::AdBoostOpened);
  _battlesOpened = remember(done.ShipBattlesOpenedAtLeastOnce, AnalyticsKeys::ShipBattlesOpened);
  _battlesComplete = remember(done.ShipBattlesTutorialComplete, AnalyticsKeys::ShipBattlesTutorialComplete);
  _shopOpened = remember(done.ShopOpenedAtLeastOnce, AnalyticsKeys::ShopOpened);
  _idleCashClosed = remember(done.IdleCashPanelClosedAtLeastOnce, AnalyticsKeys::IdleCashCollected);
  _shipyardBuilt = remember(done.ShipyardBuilt, AnalyticsKeys::ShipyardBuilt);
  _boostCardsOpened = remember(done.BoostCardsOpenedAtLeastOnce, AnalyticsKeys::ArtifactsOpened);
  _captainsOpened = remember(done.CaptainsBuildingOpenedAtLeastOnce, AnalyticsKeys::CaptainsBuildingOpened);
  _adventuresOpened = remember(done.AdventuresOpenedAtLeastOnce, AnalyticsKeys::AdventuresModeOpened);
}

}  // namespace varnholt
