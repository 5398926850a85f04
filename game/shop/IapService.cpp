#include "game/shop/IapService.h"

#include <algorithm>

namespace varnholt {

void IapService::Initialize() {
  constexpr std::int64_t kRetry = 5'000;
  _scheduler.Every(_life, 0, kRetry, [this] {
    if (_isInitialized.Value() || _isInitializing || !_network.IsConnected().Value()) return;
    _isInitializing = true;
    std::vector<StoreProduct> products;
    for (const IapData& product : _products.IapDataList)
      if (product.Enabled) products.push_back({product.PlaystoreId, ProductType{product.ProductType}});
    _store.Initialize(*this, std::move(products));
  });
}

void IapService::OnInitialized() {
  _isInitializing = false;
  _isInitialized.Set(true);
}

std::string IapService::GetLocalizedPrice(std::int32_t iapId) const {
  if (!_isInitialized.Value()) return "Loading...";
  return _store.LocalizedPrice(_products.GetIapProductData(iapId).PlaystoreId);
}

void IapService::Purchase(std::int32_t iapId) {
  if (!_isInitialized.Value()) throw std::logic_error("IapService Is not yet initialized!");
  const std::string& storeId = _products.GetIapProductData(iapId).PlaystoreId;
  _isPurchaseInProgress.Set(true);
  _store.InitiatePurchase(storeId);
}

void IapService::OnPurchaseDelivered(const StoreProduct& product) {
  const auto isThis = [&](const PendingPurchase& open) {
    return open.Product.TransactionId == product.TransactionId;
  };
  if (std::ranges::any_of(_pending, isThis)) return;
  _pending.push_back({product});
  _scheduler.NextFrame(_life, [this] { OfferNext(); });
}

void IapService::OfferAgain() {
  for (PendingPurchase& purchase : _pending) {
    purchase.Offered = false;
    _scheduler.NextFrame(_life, [this] { OfferNext(); });
  }
}

void IapService::OfferNext() {
  const auto next = std::ranges::find(_pending, false, &PendingPurchase::Offered);
  if (next == _pending.end()) return;
  next->Offered = true;
  EndPurchase();
  _onPurchasePending.OnNext(StoreProduct(next->Product));  // it may be confirmed meanwhile
}

void IapService::Confirm(const std::string& transactionId) {
  _store.ConfirmPendingPurchase(transactionId);
  std::erase_if(_pending,
                [&](const PendingPurchase& open) { return open.Product.TransactionId == transactionId; });
}

void IapService::OnPurchaseFailed(const StoreProduct& product, PurchaseFailureReason reason) {
  if (reason != PurchaseFailureReason::UserCancelled)
    _log.Error("[IAP] Purchase Failed: {0} ({1})", product.StoreSpecificId, static_cast<int>(reason));
  EndPurchase();
}

void IapService::Restore() {
  _isRestoring = true;
  _isPurchaseInProgress.Set(true);
  _store.RestoreTransactions([this](bool could) {
    _isRestoring = false;
    EndPurchase();
    if (!could) _log.Error("[IAP] Restore failed for unknown reasons!");
  });
}

}  // namespace varnholt
