#include "game/rewards/gifts/RewardsDescriptionService.h"

#include <stdexcept>

#include "base/collections/DoubleExtensions.h"
#include "game/balance/ShipPartsGatchaData.h"

namespace varnholt {
namespace {

[[noreturn]] void NotSupported() { throw std::out_of_range("type: Not yet supported"); }

}  // namespace

std::string RewardsDescriptionService::Blueprint(std::int32_t shipType) const {
  return _around.Texts.Blueprint(_around.Texts.Get(_around.Ships.GetName(shipType)));
}
std::string RewardsDescriptionService::Chest(std::int32_t chestId) const {
  return _around.Texts.Get(ShipPartsGatchaData::ChestLocaKey(chestId));
}
std::string RewardsDescriptionService::Hours(std::int32_t instantCash) const {
  return LocalizationKeys::Clock(_around.InstantCash.GetPackage(instantCash).Seconds);
}

std::string RewardsDescriptionService::GetBattleRewardText(RewardType type, double amount,
                                                           std::int32_t subType) const {
  switch (type) {
    case RewardType::SoftCurrency:
      return NumberFormatter::MinifyFormat(amount);
    case RewardType::CaptainCash:
      return _around.Texts.CaptainCashRewardDescription(amount);
    case RewardType::ShipPartsChestsConsumable:
      return Chest(subType);
    case RewardType::BlueprintsConsumable:
      return Blueprint(subType);
    case RewardType::InstantCashConsumable:
    case RewardType::PremiumCurrency:
    case RewardType::Energy:
    case RewardType::Boost:
    case RewardType::Captain:
    case RewardType::Artifact:
    case RewardType::Ship:
      break;
  }
  NotSupported();
}

std::string RewardsDescriptionService::GetDailyRewardsDescription(RewardType type, std::int32_t subType,
                                                                  std::int32_t amount) const {
  switch (type) {
    case RewardType::InstantCashConsumable:
      return Hours(subType);
    case RewardType::PremiumCurrency:
      return LocalizationKeys::SuperCash(amount);
    case RewardType::Energy:
      return LocalizationKeys::Energy(amount);
    case RewardType::ShipPartsChestsConsumable:
      return _around.Texts.XTimes(amount);
    case RewardType::SoftCurrency:
    case RewardType::Boost:
    case RewardType::Captain:
    case RewardType::CaptainCash:
    case RewardType::BlueprintsConsumable:
    case RewardType::Artifact:
    case RewardType::Ship:
      break;
  }
  NotSupported();
}

std::string RewardsDescriptionService::GetMissionsRewardsDescription(RewardType type, std::int32_t subType,
                                                                     std::int32_t amount) const {
  switch (type) {
    case RewardType::SoftCurrency:
    case RewardType::PremiumCurrency:
    case RewardType::Energy:
    case RewardType::CaptainCash:
      return NumberFormatter::MinifyFormat(amount);
    case RewardType::InstantCashConsumable:
      return Hours(subType);
    case RewardType::Captain:
      return _around.Captains.GetCaptainName(subType);
    case RewardType::ShipPartsChestsConsumable:
      return _around.Texts.XTimes(amount);
    case RewardType::Boost:
    case RewardType::BlueprintsConsumable:
    case RewardType::Artifact:
    case RewardType::Ship:
      break;
  }
  NotSupported();
}

std::string RewardsDescriptionService::GetRewardOfferTitle(RewardType type, std::int32_t subType) const {
  const RewardTexts& texts = _around.Texts;
  switch (type) {
    case RewardType::SoftCurrency:
    case RewardType::InstantCashConsumable:
      return texts.Get("Gold");
    case RewardType::PremiumCurrency:
      return texts.Get("Gems");
    case RewardType::Energy:
      return texts.Get("Ammo");
    case RewardType::Boost:
      return texts.XBoost(_around.Boosts.GetPackage(subType).Multiplier);
    case RewardType::Captain:
      return texts.Get("Captain");
    case RewardType::ShipPartsChestsConsumable:
      return Chest(subType);
    case RewardType::BlueprintsConsumable:
      return Blueprint(subType);
    case RewardType::CaptainCash:
    case RewardType::Artifact:
    case RewardType::Ship:
      break;
  }
  NotSupported();
}

std::string RewardsDescriptionService::GetRewardOfferDescription(RewardType type, double amount,
                                                                 std::int32_t subType) const {
  switch (type) {
    case RewardType::SoftCurrency:
      return LocalizationKeys::Cash(amount);
    case RewardType::InstantCashConsumable:
      return Hours(subType);
    case RewardType::PremiumCurrency:
      return LocalizationKeys::SuperCash(amount);
    case RewardType::Energy:
      return LocalizationKeys::Energy(WholePart(amount));
    case RewardType::Boost:
      return LocalizationKeys::SailTime(static_cast<double>(_around.Boosts.GetPackage(subType).Seconds));
    case RewardType::Captain:
      return _around.Captains.GetCaptainName(subType);
    case RewardType::ShipPartsChestsConsumable:
    case RewardType::BlueprintsConsumable:
      return _around.Texts.XTimes(amount);
    case RewardType::CaptainCash:
    case RewardType::Artifact:
    case RewardType::Ship:
      break;
  }
  NotSupported();
}

}  // namespace varnholt
