#pragma once
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/battlemap/BattleBuildingView.h"
#include "game/battle/saga/FreeCaptainModel.h"
#include "game/daily/logbook/NextStep.h"
#include "game/daily/treasures/BoostCardsBuildingView.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/fleet/ships/ShipPanelModel.h"
#include "game/fleet/shipyard/ShipyardPanelTrigger.h"
#include "game/fleet/tavern/CaptainsBuildingView.h"
#include "game/island/IslandView.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/island/locations/ISceneLocationChanger.h"
#include "game/screen/panels/PanelRequests.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Where steps can lead, and where their words come from.
struct StepPlaces {
  const LocalizationKeys& Terms;
  const ShipsData& ShipTable;
  const ShipModelPool& Ships;
  const DocksModelPool& Docks;
  const DocksPoolPersistence& OwnDocks;
  const IslandView& Island;
  GameCameraModel& Camera;
  OpenPanelService& OpenPanels;
  ShipPanelModel& ShipPanel;
  const ShipyardPanelTrigger& ShipyardPanel;
  const CaptainsBuildingView& Tavern;
  const FreeCaptainModel& FreeCaptain;
  const BattleBuildingView& Beacon;
  const BoostCardsBuildingView& Treasury;
  IBattleModeSelectionModel& Mode;
  ISceneLocationChanger& Places;
};

// A step, and the island on which it is taken.
struct StepOnIsland {
  const NextStep& Step;
  const StepPlaces& Game;

  std::string Say(const char* term, const std::string& what = {}, const std::string& who = {}) const {
    return Game.Terms.NextStep(term, what, who);
  }
};

}  // namespace varnholt
