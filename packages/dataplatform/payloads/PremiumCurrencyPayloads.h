#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

struct PremiumCurrencyGainedPayload {
  double Amount = 0;

  static auto GetEventName() { return DataPlatformEventName::PremiumCurrencyGained; }
  void Tell(Fields& f) { f("Amount", Amount); }
};

// What each game tells of what premium currency was spent on: SpendContexts.h
struct ISpendContext {};

struct PremiumCurrencySpentPayload {
  double Amount = 0;
  std::int32_t Sink = 0;
  JsonText GameContext;

  template <std::derived_from<ISpendContext> Context>
  PremiumCurrencySpentPayload(double amount, std::int32_t sink, const Context& gameContext)
      : Amount(amount), Sink(sink), GameContext(AsJson(gameContext)) {}

  static auto GetEventName() { return DataPlatformEventName::PremiumCurrencySpent; }
  void Tell(Fields& f) {
    f("Amount", Amount);
    f("Sink", Sink);
    f("GameContext", GameContext);
  }
};

struct ShopOpenedPayload {
  static auto GetEventName() { return DataPlatformEventName::ShopOpened; }
  void Tell(Fields&) {}
};

}  // namespace varnholt
