/*
 * Registers the consumables and the reward services with the savegame's container: Makes for the
 * single kinds of consumable, Single for the pool, the texts, the sprites and the processing of
 * rewards.
 */
#include "game/gifts/GiftsInstaller.h"

#include "base/container/Context.h"
#include "game/gifts/CaptainRewardOverlayDtoFactory.h"
#include "game/gifts/RewardProcessor.h"
#include "game/gifts/RewardsDescriptionService.h"

namespace varnholt {

void InstallGifts(Context& savegame) {
  savegame.Single<InstantCashModel>();
  savegame.Makes<InstantCashConsumableModel>();
  savegame.Makes<ShipPartsChestConsumableModel>();
  savegame.Makes<BlueprintConsumableModel>();
  savegame.Makes<EnergyConsumableModel>();
  savegame.Makes<CaptainCashConsumableModel>();
  savegame.Single<ConsumablePool>();
  savegame.Single<RewardTexts>();
  savegame.Single<SpriteService>();
  // Entered by its class; its Interfaces alias names the interface under which others ask for it.
  savegame.Single<CaptainRewardOverlayDtoFactory>();
  savegame.Single<RewardsDescriptionService>();
  savegame.Single<RewardProcessor>();
}

}  // namespace varnholt
