#pragma once
#include <string>

#include "base/reactive/Observable.h"
#include "engine/render/Color.h"
#include "game/balance/IapDataConfig.h"

namespace varnholt {

struct OfferSources;

// Something that is sold for money once, and what the game knows that matters for it.
struct Offer {
  const IapData& Product;
  const OfferSources& Sources;
};

struct OfferLook {
  std::string BubbleSprite;                  // over the island
  std::string CharacterSprite;               // who offers it
  Color TopColor, BottomColor;               // sky and ground
  std::string PromiseSprite = BubbleSprite;  // beside what it does
};

// One kind of offer. OfferKinds.cpp has them all, with everything that the game knows about each.
struct OfferKind {
  using Condition = Observable<bool> (*)(const Offer& offer);
  using Words = std::string (*)(const Offer& offer);

  IapType Type;
  Condition IsUnlocked;         // nobody is offered anything before knowing what it is good for
  Condition IsThere = nullptr;  // whether the player has it without having bought it
  std::int64_t Seconds = 0;     // for which it can be had, 0: as long as the player likes
  OfferLook (*Look)(const Offer& offer);

  Words Promise = nullptr;      // what it does, in its own panel; a package shows what is in it
  Words Description;            // below that, and beside a package
  Words WelcomeBack = nullptr;  // to whoever comes back and finds gold

  static const OfferKind& Of(IapType type);  // throws for what is no offer
};

}  // namespace varnholt
