#pragma once
#include <filesystem>

#include "base/container/Serves.h"
#include "base/reactive/Scheduler.h"
#include "platform/network/PhoneNetwork.h"
#include "platform/store/ITestCustomer.h"
#include "platform/store/TestStoreConfig.h"
#include "platform/store/TestStoreLedger.h"

namespace varnholt {

// Behaves as a phone's store does, and takes no money. Its ledger is a file of its own beside the savegame,
// so that a purchase outlives a lost island.
class TestStore final : public IStore {
 public:
  using Interfaces = Serves<IStore, TestStore>;
  TestStore(const std::filesystem::path& ledger, IDisposer& life, const PhoneNetwork& networkSwitch,
            Scheduler& time, const TestStoreConfig& prices, ITestCustomer& customer);

  void Initialize(IStoreListener& listener, std::vector<StoreProduct> products) override;
  ProductMetadata Metadata(const std::string& storeId) const override;
  void InitiatePurchase(const std::string& storeId) override;
  void ConfirmPendingPurchase(const std::string& transactionId) override;
  void RestoreTransactions(std::function<void(bool)> done) override;
  void ForgetAll();  // for testers: nothing was ever bought

 private:
  void Answer(const StoreProduct& product, TestStoreAnswer answer);
  void Deliver(const TestStoreTransaction& transaction);
  void Fail(const StoreProduct& product, PurchaseFailureReason reason);
  const StoreProduct* Find(const std::string& storeId) const;
  bool IsOnline() const { return _networkSwitch.Reachability() != NetworkReachability::NotReachable; }
  void Load();
  void Write() const;

  IDisposer& _life;
  const std::filesystem::path _file;
  const PhoneNetwork& _networkSwitch;
  Scheduler& _time;
  const TestStoreConfig& _prices;
  ITestCustomer& _customer;
  IStoreListener* _listener = nullptr;
  std::vector<StoreProduct> _products;
  TestStoreLedger _ledger;
  bool _asking = false;
};

}  // namespace varnholt
