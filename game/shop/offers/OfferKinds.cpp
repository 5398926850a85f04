#include <algorithm>
#include <iterator>
#include <stdexcept>

#include "game/fleet/captains/CaptainAbilityConfig.h"
#include "game/fleet/captains/CaptainPortraits.h"
#include "game/shop/offers/OfferKind.h"
#include "game/shop/offers/OfferSources.h"

namespace varnholt {
namespace {

using O = const Offer&;
using Condition = Observable<bool>;

constexpr Color kDay = Color::Rgb(0x84BEFF), kNight = Color::Rgb(0x4C62C0);

template <IapType kOther>
Condition IsBought(O o) {
  return o.Sources.Purchases.GetIsPurchased(o.Sources.Products.GetIapId(kOther));
}
std::string BuyItOnceKeepIt(O o) { return o.Sources.Texts.Get("ThisUpgradeIsPermanent"); }

// A captain is offered with her own portrait and talent.
const CaptainBundleMapping& Hired(O o) { return o.Sources.CaptainsForMoney.GetBundle(o.Product.IapId); }
OfferLook Portrait(O o) {
  const std::int32_t captain = Hired(o).CaptainId;
  return {CaptainPortraits::Small(captain), "large_" + CaptainPortraits::GetPortrait(captain),
          CaptainPortraits::Sky(captain), Color::Rgb(0x7A5FD0),
          CaptainAbilityConfig::GetIcon(o.Sources.CaptainTable.GetAbilityByCaptainId(captain))};
}
std::string TalentOnTheFirstDay(O o) {
  const auto& [id, captain, stars] = Hired(o);
  const CaptainsData& captains = o.Sources.CaptainTable;
  return o.Sources.Abilities.GetShortDescription(
      captains.GetAbilityByCaptainId(captain),
      captains.GetAbilityBaseValue(captain, 1) * captains.GetAbilityMultiplier(captain, stars),
      captains.GetDuration(captain));
}

// All that is offered: who has use for it, how it looks, and what it says.
constexpr OfferKind kKinds[] = {
    {.Type = IapType::StarterPack,
     .IsUnlocked = [](O o) -> Condition { return o.Sources.Tutorial.ShopOpenedAtLeastOnce(); },
     .Seconds = 48 * 3600,
     .Look =
         [](O) {
           return OfferLook{"icon_starter", "offer_starter", kDay, Color::Rgb(0x7ED08A)};
         },
     .Description = [](O o) { return o.Sources.Texts.Get("StarterPackageIdlePanelDescription"); }},

    {.Type = IapType::Captain,
     .IsUnlocked =
         [](O o) {
           return o.Sources.Captains.HiredCaptainModels().ObserveCountChanged(true).Select(
               [](std::int32_t hired) { return hired > 0; });
         },
     .IsThere =
         [](O o) {  // the player may have drawn her already
           return o.Sources.Captains.GetCaptain(Hired(o).CaptainId).Stars().Select([](std::int32_t stars) {
             return stars > 0;
           });
         },
     .Look = Portrait,
     .Promise = TalentOnTheFirstDay,
     .Description =
         [](O o) {
           return o.Sources.Texts.Get(o.Sources.CaptainTable.GetCaptainFlavorTextLocaKey(Hired(o).CaptainId));
         }},

    {.Type = IapType::PermanentDoubleBoost,
     .IsUnlocked =
         [](O o) {
           return o.Sources.OwnDocks.DocksCount().Select([](std::int32_t docks) { return docks >= 5; });
         },
     .Look =
         [](O) {
           return OfferLook{"icon_pile", "offer_double", Color::Rgb(0xFFB765), Color::Rgb(0xE8A04A)};
         },
     .Promise = [](O o) { return o.Sources.Texts.Get("Permanent2xIncomeBoost"); },
     .Description = BuyItOnceKeepIt,
     .WelcomeBack =
         [](O o) { return o.Sources.Texts.WouldHaveBeen(2 * o.Sources.IdleCash.LatestCompleteIdleCash()); }},

    {.Type = IapType::NoAds,
     .IsUnlocked =
         [](O o) { return o.Sources.Statistics.AdsWatched().Select([](auto videos) { return videos > 0; }); },
     .Look =
         [](O) {
           return OfferLook{"icon_quiet", "offer_quiet", Color::Rgb(0xC0A6FA), Color::Rgb(0x8E7BE0)};
         },
     .Promise = [](O o) { return o.Sources.Texts.Get("DirectAdvantagesWithoutWatchingVideos"); },
     .Description = BuyItOnceKeepIt,
     .WelcomeBack = [](O o) { return o.Sources.Texts.RewardsWithoutVideos(); }},

    // Longer trips, one after the other
    {.Type = IapType::ExtendIdleCash1,
     .IsUnlocked = [](O o) -> Condition { return o.Sources.Tutorial.IdleCashPanelClosedAtLeastOnce(); },
     .Look =
         [](O) {
           return OfferLook{"icon_night_1", "offer_night", kDay, kNight};
         },
     .Promise = [](O o) { return o.Sources.Texts.Get("ExtendIdleCashOfferDescription"); },
     .Description = BuyItOnceKeepIt,
     .WelcomeBack = [](O o) { return o.Sources.Texts.MakeItLonger("4h"); }},

    {.Type = IapType::ExtendIdleCash2,
     .IsUnlocked = IsBought<IapType::ExtendIdleCash1>,
     .Look =
         [](O) {
           return OfferLook{"icon_night_2", "offer_night", kDay, kNight};
         },
     .Promise = [](O o) { return o.Sources.Texts.Get("ExtendIdleCash2OfferDescription"); },
     .Description = BuyItOnceKeepIt,
     .WelcomeBack = [](O o) { return o.Sources.Texts.MakeItLonger("8h"); }},

    {.Type = IapType::ExtendIdleCash3,
     .IsUnlocked = IsBought<IapType::ExtendIdleCash2>,
     .Look =
         [](O) {
           return OfferLook{"icon_night_3", "offer_night", kDay, kNight};
         },
     .Promise = [](O o) { return o.Sources.Texts.Get("ExtendIdleCash3OfferDescription"); },
     .Description = BuyItOnceKeepIt,
     .WelcomeBack = [](O o) { return o.Sources.Texts.MakeItLonger("16h"); }}};

}  // namespace

const OfferKind& OfferKind::Of(IapType type) {
  const auto kind = std::ranges::find(kKinds, type, &OfferKind::Type);
  if (kind == std::end(kKinds))
    throw std::out_of_range("Nothing says how this is offered: " +
                            std::to_string(static_cast<std::int32_t>(type)));
  return *kind;
}

}  // namespace varnholt
