#pragma once
#include <deque>

#include "base/container/Context.h"
#include "base/logging/IMVPLogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/Subject.h"
#include "game/balance/IapDataConfig.h"
#include "platform/store/IStore.h"

namespace varnholt {

// The game's side of the phone's store. What the store has delivered stays open until an island has it for
// good: it is offered to each island that is loaded meanwhile.
class IapService final : public IInitializable, private IStoreListener {
 public:
  using Interfaces = Serves<IapService>;
  IapService(IDisposer& life, IStore& store, const IapDataConfig& products,
             const INetworkConnectionProvider& network, Scheduler& scheduler, IMVPLogger& log)
      : _life(life),
        _store(store),
        _products(products),
        _network(network),
        _scheduler(scheduler),
        _log(log) {}
  void Initialize() override;

  const IReadOnlyReactiveProperty<bool>& IsInitialized() const { return _isInitialized; }
  const IReadOnlyReactiveProperty<bool>& IsPurchaseInProgress() const { return _isPurchaseInProgress; }
  // One a frame, in the order in which the store delivered them.
  const Observable<StoreProduct>& OnPurchasePending() const { return _onPurchasePending; }
  void OfferAgain();  // to an island that has just been loaded

  std::string GetLocalizedPrice(std::int32_t iapId) const;
  void Purchase(std::int32_t iapId);
  void Confirm(const std::string& transactionId);  // it can't be lost any more
  void Restore();

 private:
  struct PendingPurchase {
    StoreProduct Product;
    bool Offered = false;
  };
  void OnInitialized() override;
  void OnInitializeFailed() override { _isInitializing = false; }
  void OnPurchaseDelivered(const StoreProduct& product) override;
  void OnPurchaseFailed(const StoreProduct& product, PurchaseFailureReason reason) override;
  void OfferNext();
  void EndPurchase() { _isPurchaseInProgress.Set(_isRestoring); }

  IDisposer& _life;
  IStore& _store;
  const IapDataConfig& _products;
  const INetworkConnectionProvider& _network;
  Scheduler& _scheduler;
  IMVPLogger& _log;
  ReactiveProperty<bool> _isInitialized{false}, _isPurchaseInProgress{false};
  Subject<StoreProduct> _onPurchasePending;
  std::deque<PendingPurchase> _pending;
  bool _isInitializing = false, _isRestoring = false;
};

}  // namespace varnholt
