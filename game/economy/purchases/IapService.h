#pragma once
#include <deque>

#include "base/container/Context.h"
#include "base/logging/IMVPLogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/Subject.h"
#include "engine/text/Texts.h"
#include "game/balance/IapDataConfig.h"
#include "game/economy/purchases/IPurchaseRestoreService.h"
#include "game/shell/BuildKind.h"
#include "packages/dataplatform/IDataPlatformSdk.h"
#include "packages/dataprivacy/IDataPrivacyService.h"
#include "platform/store/IStore.h"

namespace varnholt {

// The game's side of the phone's store. What the store has delivered stays open until an island has it for
// good: it is offered to each island that is loaded meanwhile.
class IapService final : public IPurchaseRestoreService, public IInitializable, private IStoreListener {
 public:
  using Interfaces = Serves<IapService, IPurchaseRestoreService>;
  struct Surroundings {
    IStore& PhoneStore;
    const IapDataConfig& Products;
    const BuildKind& Build;
    const INetworkConnectionProvider& Network;
    const IDataPrivacyService& Privacy;
    Scheduler& Time;
    IDataPlatformSdk& DataPlatform;
    IMVPLogger& Log;
    const Texts& Words;
  };
  IapService(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override;

  const IReadOnlyReactiveProperty<bool>& IsInitialized() const { return _isInitialized; }
  const IReadOnlyReactiveProperty<bool>& IsPurchaseInProgress() const { return _isPurchaseInProgress; }
  // One a frame, in the order in which the store delivered them.
  const Observable<StoreProduct>& OnPurchasePending() const { return _onPurchasePending; }
  // Offers what is open to an island that has just been loaded. Where players have no button to restore what
  // they own for good, it gets that, too.
  void OfferAgain();
  // What the island is being given.
  const Observable<StoreProduct>& OnPurchaseCompleted() const { return _onPurchaseCompleted; }

  const Observable<PurchaseFailureReason>& OnPurchaseFailed() const { return _onPurchaseFailed; }

  void Purchase(std::int32_t iapId);
  bool CanRestorePurchases() const override { return _around.Build.Platform == RuntimePlatform::Ios; }
  void Restore() override;
  void Complete(const StoreProduct& purchase) { _onPurchaseCompleted.OnNext(purchase); }
  void Confirm(const StoreProduct& purchase);  // it can't be lost any more

  std::string GetLocalizedPrice(std::int32_t iapId) const;
  const std::string& StoreString(std::int32_t iapId) const;  // as this phone's store calls it

 private:
  struct PendingPurchase {
    StoreProduct Product;
    bool Offered = false;
  };
  void AskTheStore();
  void OnInitialized() override;
  void OnInitializeFailed(InitializationFailureReason reason) override;
  void OnPurchaseDelivered(const StoreProduct& product) override;
  void OnPurchaseFailed(const StoreProduct& product, PurchaseFailureReason reason) override;
  void OfferNext();
  void Report(const StoreProduct& sale) const;
  void EndRestore(bool could);
  void EndPurchase() { _isPurchaseInProgress.Set(_isRestoring); }

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _isInitialized{false}, _isPurchaseInProgress{false};
  Subject<StoreProduct> _onPurchasePending, _onPurchaseCompleted;
  Subject<PurchaseFailureReason> _onPurchaseFailed;
  std::deque<PendingPurchase> _pending;
  bool _isInitializing = false, _isRestoring = false;
};

}  // namespace varnholt
