#include "game/rewards/gifts/GiftsInstaller.h"

#include "base/container/Context.h"
#include "game/rewards/gifts/CaptainRewardOverlayDtoFactory.h"
#include "game/rewards/gifts/RewardProcessor.h"
#include "game/rewards/gifts/RewardSources.h"
#include "game/rewards/gifts/RewardsDescriptionService.h"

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
  savegame.Single<CaptainRewardOverlayDtoFactory>();
  savegame.Single<RewardSources>();
  savegame.Single<RewardsDescriptionService>();
  savegame.Single<RewardProcessor>();
}

}  // namespace varnholt
