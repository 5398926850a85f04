#pragma once
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

#include "base/text/EnumHelper.h"

namespace varnholt {

enum class ProductType : std::int32_t { Consumable = 0, NonConsumable = 1, Subscription = 2 };

enum class PurchaseFailureReason : std::int32_t {
  PurchasingUnavailable = 0,
  ExistingPurchasePending = 1,
  ProductUnavailable = 2,
  SignatureInvalid = 3,
  UserCancelled = 4,
  PaymentDeclined = 5,
  DuplicateTransaction = 6,
  Unknown = 7
};

enum class InitializationFailureReason : std::int32_t {
  PurchasingUnavailable = 0,
  NoProductsAvailable = 1,
  AppNotKnown = 2
};

template <>
inline constexpr EnumName<PurchaseFailureReason> enumNames<PurchaseFailureReason>[] = {
    {PurchaseFailureReason::PurchasingUnavailable, "PurchasingUnavailable"},
    {PurchaseFailureReason::ExistingPurchasePending, "ExistingPurchasePending"},
    {PurchaseFailureReason::ProductUnavailable, "ProductUnavailable"},
    {PurchaseFailureReason::SignatureInvalid, "SignatureInvalid"},
    {PurchaseFailureReason::UserCancelled, "UserCancelled"},
    {PurchaseFailureReason::PaymentDeclined, "PaymentDeclined"},
    {PurchaseFailureReason::DuplicateTransaction, "DuplicateTransaction"},
    {PurchaseFailureReason::Unknown, "Unknown"}};
template <>
inline constexpr EnumName<InitializationFailureReason> enumNames<InitializationFailureReason>[] = {
    {InitializationFailureReason::PurchasingUnavailable, "PurchasingUnavailable"},
    {InitializationFailureReason::NoProductsAvailable, "NoProductsAvailable"},
    {InitializationFailureReason::AppNotKnown, "AppNotKnown"}};

struct StoreProduct {
  std::string StoreSpecificId;
  ProductType Type{};
  std::string TransactionId = {};  // none until it is bought
  bool IsRestored = false;         // delivered once more, long after the game confirmed it
};

// What the store says about something that it sells.
struct ProductMetadata {
  std::string LocalizedPriceString;  // as the store writes it
  double LocalizedPrice = 0;
  std::string IsoCurrencyCode;
};

// Hears of purchases: those of now, and those that an earlier run of the game has not confirmed.
class IStoreListener {
 public:
  virtual ~IStoreListener() = default;
  virtual void OnInitialized() = 0;
  virtual void OnInitializeFailed(InitializationFailureReason reason) = 0;
  virtual void OnPurchaseDelivered(const StoreProduct& product) = 0;
  virtual void OnPurchaseFailed(const StoreProduct& product, PurchaseFailureReason reason) = 0;
};

// A phone's store. What it has delivered it delivers again at each start, until the game confirms that the
// player has it.
class IStore {
 public:
  virtual ~IStore() = default;
  virtual void Initialize(IStoreListener& listener, std::vector<StoreProduct> products) = 0;
  virtual ProductMetadata Metadata(const std::string& storeId) const = 0;
  virtual void InitiatePurchase(const std::string& storeId) = 0;
  virtual void ConfirmPendingPurchase(const std::string& transactionId) = 0;
  // Delivers again what was bought for good; then says whether it could.
  virtual void RestoreTransactions(std::function<void(bool)> done) = 0;
};

}  // namespace varnholt
