#include "game/shop/offers/OffersInstaller.h"

#include "base/container/Context.h"
#include "game/shop/offers/IdleCashPanelOfferController.h"
#include "game/shop/offers/OfferBubbleInitializer.h"
#include "game/shop/offers/OfferRewardController.h"

namespace varnholt {

void InstallOffers(Context& savegame) {
  savegame.Single<OfferTexts>();
  savegame.Single<OfferSources>();
  savegame.Single<OfferModel::Surroundings>();
  savegame.Single<OfferPool>();
}

void InstallOfferViews(Context& game) {
  game.Single<OfferPanelView>();
  game.Single<OfferPanelController>();
  game.Single<OfferBubbleInitializer>();
  game.Single<OfferRewardController>();
  game.Single<IdleCashPanelOfferController>();
}

}  // namespace varnholt
