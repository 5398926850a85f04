#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

// What was bought, and so many of each.
using IapContent = std::map<std::string, std::int32_t>;

// Something that is sold for money. Prices have so few digits that a double keeps them exactly.
struct IapPayload {
  std::string Type, ItemStoreId;
  double LocalPrice = 0;
  std::string CurrencyCode;
  std::optional<std::int32_t> OfferId;
  std::optional<std::string> OfferName;
  std::optional<IapContent> Content;
  std::optional<std::string> MordalOfferId;
  std::optional<std::int32_t> MordalOfferVersion;
  void Tell(Fields& f) {
    f("Type", Type);
    f("ItemStoreId", ItemStoreId);
    f("LocalPrice", LocalPrice);
    f("CurrencyCode", CurrencyCode);
    f("OfferId", OfferId);
    f("OfferName", OfferName);
    f("Content", Content);
    f("MordalOfferId", MordalOfferId);
    f("MordalOfferVersion", MordalOfferVersion);
  }
};

// The store has taken the money for it.
struct IapPurchasePayload : IapPayload {
  std::string TransactionId;
  std::optional<std::string> ReceiptRaw;  // as the store wrote it
  void Tell(Fields& f) {
    IapPayload::Tell(f);
    f("TransactionId", TransactionId);
    f("ReceiptRaw", ReceiptRaw);
  }
};

struct IapPurchaseSucceededPayload : IapPurchasePayload {
  static auto GetEventName() { return DataPlatformEventName::IapSucceeded; }
};

// The same event, told as the last of the steps in IapFunnelPayloads.h.
struct IapSucceededPayload {
  std::string CurrencyCode, IapFunnelId, ItemStoreId;
  std::optional<std::string> MordalOfferId, MordalOfferVersion;
  double LocalPrice = 0;
  std::string OfferId, OfferName, ReceiptRaw, TransactionId;
  std::optional<IapContent> Content;
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::IapSucceeded; }
  void Tell(Fields& f) {
    f("CurrencyCode", CurrencyCode);
    f("IapFunnelId", IapFunnelId);
    f("ItemStoreId", ItemStoreId);
    f("MordalOfferId", MordalOfferId);
    f("MordalOfferVersion", MordalOfferVersion);
    f("LocalPrice", LocalPrice);
    f("OfferId", OfferId);
    f("OfferName", OfferName);
    f("ReceiptRaw", ReceiptRaw);
    f("TransactionId", TransactionId);
    f("Content", Content);
    f("Context", Context);
  }
};

}  // namespace varnholt
