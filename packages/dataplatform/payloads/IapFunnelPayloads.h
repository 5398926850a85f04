/*
 * Describes the steps of a purchase, from seeing the offer to starting, cancelling or failing.
 * IapFunnelPayload carries what they share, and each step derives from it, adding one optional
 * part of its own and its event name. Tell passes the shared fields first and then the step's own.
 * Equal IapFunnelId values tie the steps together; nothing here creates or checks them.
 */
#pragma once
#include "packages/dataplatform/payloads/IapPurchaseSucceededPayload.h"

namespace varnholt {

// The steps on the way to a purchase. What nobody has said yet is missing.
using Unsaid = std::optional<std::string>;

// How the player came to see the offer: by a tap, or because the game showed it.
struct IapImpressionSource {
  bool Forced = false;
  Unsaid UIElement, UIElementTrigger;
  void Tell(Fields& f) {
    f("Forced", Forced);
    f("UIElement", UIElement);
    f("UIElementTrigger", UIElementTrigger);
  }
};

struct IapOfferDto {
  Unsaid ItemStoreId, MordalOfferId;
  std::optional<std::int32_t> MordalOfferVersion;
  Unsaid OfferName;
  void Tell(Fields& f) {
    f("ItemStoreId", ItemStoreId);
    f("MordalOfferId", MordalOfferId);
    f("MordalOfferVersion", MordalOfferVersion);
    f("OfferName", OfferName);
  }
};

struct IapPricingDto {
  Unsaid CurrencyCode;
  // Not optional like the currency, so 0 also stands for a price nobody gave.
  double LocalPrice = 0;
  void Tell(Fields& f) {
    f("CurrencyCode", CurrencyCode);
    f("LocalPrice", LocalPrice);
  }
};

struct IapImpressionDto {
  Unsaid ImpressionType;
  // The initiation, cancellation and failure parts have this too, so those steps can also tell how
  // the offer came to be seen.
  std::optional<IapImpressionSource> ImpressionSource;
  void Tell(Fields& f) {
    f("ImpressionType", ImpressionType);
    f("ImpressionSource", ImpressionSource);
  }
};

struct IapInitiationDto {
  Unsaid InitiationUIElement;
  std::optional<IapImpressionSource> ImpressionSource;
  void Tell(Fields& f) {
    f("InitiationUIElement", InitiationUIElement);
    f("ImpressionSource", ImpressionSource);
  }
};

struct IapCancellationDto {
  Unsaid Step, Reason;
  std::optional<IapImpressionSource> ImpressionSource;
  void Tell(Fields& f) {
    f("Step", Step);
    f("Reason", Reason);
    f("ImpressionSource", ImpressionSource);
  }
};

struct IapFailDto {
  // The same as a cancellation plus an error code and message, each of which may be missing.
  Unsaid Step, Reason, ErrorCode, ErrorMessage;
  std::optional<IapImpressionSource> ImpressionSource;
  void Tell(Fields& f) {
    f("Step", Step);
    f("Reason", Reason);
    f("ErrorCode", ErrorCode);
    f("ErrorMessage", ErrorMessage);
    f("ImpressionSource", ImpressionSource);
  }
};

// What every step tells of the purchase.
struct IapFunnelPayload {
  std::string IapFunnelId;  // the same for all steps of one purchase
  // Each part is missing or present as a whole; a present offer may still have missing members.
  std::optional<IapOfferDto> Offer;
  std::optional<IapPricingDto> Pricing;
  std::optional<IapContent> Content;
  EventContext Context;
  void Tell(Fields& f) {
    f("IapFunnelId", IapFunnelId);
    f("Offer", Offer);
    f("Pricing", Pricing);
    f("Content", Content);
    f("Context", Context);
  }
};

struct IapImpressionPayload : IapFunnelPayload {
  std::optional<IapImpressionDto> Impression;

  // Only here do content and context start present but empty; the other steps begin with both
  // missing. Having a constructor also rules out aggregate initialization for this type.
  IapImpressionPayload() {  // empty unless somebody says more
    Content.emplace();
    Context.emplace();
  }
  static auto GetEventName() { return DataPlatformEventName::IapImpression; }
  void Tell(Fields& f) {
    // Tell is not virtual and this one hides the base's, so without this call the shared fields
    // would not be told.
    IapFunnelPayload::Tell(f);
    f("Impression", Impression);
  }
};

struct IapInitiatedPayload : IapFunnelPayload {
  std::optional<IapInitiationDto> Initiation;

  static auto GetEventName() { return DataPlatformEventName::IapInitiated; }
  void Tell(Fields& f) {
    IapFunnelPayload::Tell(f);
    f("Initiation", Initiation);
  }
};

struct IapCancelledPayload : IapFunnelPayload {
  std::optional<IapCancellationDto> Cancellation;

  static auto GetEventName() { return DataPlatformEventName::IapCancelled; }
  void Tell(Fields& f) {
    IapFunnelPayload::Tell(f);
    f("Cancellation", Cancellation);
  }
};

struct IapFailedPayload : IapFunnelPayload {
  std::optional<IapFailDto> Fail;

  static auto GetEventName() { return DataPlatformEventName::IapFailed; }
  void Tell(Fields& f) {
    IapFunnelPayload::Tell(f);
    f("Fail", Fail);
  }
};

}  // namespace varnholt
