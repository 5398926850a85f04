#include "platform/store/TestStore.h"

#include <algorithm>
#include <fmt/format.h>

#include "base/logging/LogConsole.h"
#include "base/random/NewId.h"
#include "base/text/NumberFormatter.h"
#include "engine/storage/RecordFile.h"

namespace varnholt {

TestStore::TestStore(const std::filesystem::path& ledger, IDisposer& life, const PhoneNetwork& networkSwitch,
                     Scheduler& time, const TestStoreConfig& prices, ITestCustomer& customer)
    : _life(life),
      _file(ledger),
      _networkSwitch(networkSwitch),
      _time(time),
      _prices(prices),
      _customer(customer) {
  Load();
}

// A lost ledger costs nobody the game: its islands know what they were given.
void TestStore::Load() {
  try {
    if (std::filesystem::exists(_file)) _ledger = ReadRecord<TestStoreLedger>(_file);
  } catch (const std::exception& error) {
    LogConsole::WriteError(error.what(), {});
    std::error_code stays;
    std::filesystem::rename(_file, _file.string() + ".damaged", stays);  // for whoever wants to look
  }
}

void TestStore::Initialize(IStoreListener& listener, std::vector<StoreProduct> products) {
  constexpr int kFrames = 3;  // no store answers at once
  _products = std::move(products);
  _time.AfterFrames(_life, kFrames, [this, &listener] {
    if (!IsOnline()) return listener.OnInitializeFailed(InitializationFailureReason::PurchasingUnavailable);
    _listener = &listener;
    listener.OnInitialized();
    const std::vector<TestStoreTransaction> all = _ledger.Transactions;  // the game may confirm at once
    for (const TestStoreTransaction& transaction : all)
      if (!transaction.Confirmed) Deliver(transaction);
  });
}

ProductMetadata TestStore::Metadata(const std::string& storeId) const {
  const std::int32_t cents = _prices.Of(storeId).Cents;
  const char point = NumberFormatter::DecimalPoint;
  const std::string amount = fmt::format("{}{}{:02}", cents / 100, point, cents % 100);
  return {point == ',' ? amount + " €" : "€" + amount, cents / 100., "EUR"};
}

void TestStore::InitiatePurchase(const std::string& storeId) {
  const StoreProduct* found = Find(storeId);
  const StoreProduct product = found ? *found : StoreProduct{storeId};
  if (!found) return Fail(product, PurchaseFailureReason::ProductUnavailable);
  if (!IsOnline()) return Fail(product, PurchaseFailureReason::PurchasingUnavailable);
  if (_asking) return Fail(product, PurchaseFailureReason::ExistingPurchasePending);
  for (const TestStoreTransaction& transaction : _ledger.Transactions) {
    if (transaction.StoreId != storeId) continue;
    return Fail(product, transaction.Confirmed ? PurchaseFailureReason::DuplicateTransaction
                                               : PurchaseFailureReason::ExistingPurchasePending);
  }
  _asking = true;
  _customer.Ask(product, Metadata(storeId).LocalizedPriceString, [this, product](TestStoreAnswer answer) {
    _asking = false;
    Answer(product, answer);
  });
}

void TestStore::Answer(const StoreProduct& product, TestStoreAnswer answer) {
  if (answer == TestStoreAnswer::Cancel) return Fail(product, PurchaseFailureReason::UserCancelled);
  if (answer == TestStoreAnswer::Decline) return Fail(product, PurchaseFailureReason::PaymentDeclined);
  // An island may be played on several computers, each with its store, and takes each sale's number once.
  const TestStoreTransaction bought{NewId(), product.StoreSpecificId};
  const TestStoreLedger before = _ledger;
  ++_ledger.Sales;
  _ledger.Transactions.push_back(bought);
  try {
    Write();
  } catch (const std::exception& error) {  // such as a full disk: who can't be served doesn't pay
    LogConsole::WriteError(error.what(), {});
    _ledger = before;
    return Fail(product, PurchaseFailureReason::Unknown);
  }
  _time.NextFrame(_life, [this, bought] { Deliver(bought); });
}

// What is used up is forgotten and can be bought again; the rest is owned.
void TestStore::ConfirmPendingPurchase(const std::string& transactionId) {
  const auto transaction =
      std::ranges::find(_ledger.Transactions, transactionId, &TestStoreTransaction::TransactionId);
  if (transaction == _ledger.Transactions.end()) return;
  const StoreProduct* product = Find(transaction->StoreId);
  if (product && product->Type == ProductType::Consumable)
    _ledger.Transactions.erase(transaction);
  else
    transaction->Confirmed = true;
  Write();
}

void TestStore::RestoreTransactions(std::function<void(bool)> done) {
  _time.NextFrame(_life, [this, done = std::move(done)] {
    if (!IsOnline() || !_listener) return done(false);
    const std::vector<TestStoreTransaction> all = _ledger.Transactions;
    for (const TestStoreTransaction& transaction : all)
      if (transaction.Confirmed) Deliver(transaction);
    done(true);
  });
}

void TestStore::ForgetAll() {
  _ledger.Transactions.clear();
  Write();
}

void TestStore::Deliver(const TestStoreTransaction& transaction) {
  const StoreProduct* product = Find(transaction.StoreId);
  if (!product) return;  // the game doesn't sell it any more
  StoreProduct delivered = *product;
  delivered.TransactionId = transaction.TransactionId;
  delivered.IsRestored = transaction.Confirmed;
  _listener->OnPurchaseDelivered(delivered);
}

void TestStore::Fail(const StoreProduct& product, PurchaseFailureReason reason) {
  _time.NextFrame(_life, [this, product, reason] {
    if (_listener) _listener->OnPurchaseFailed(product, reason);
  });
}

const StoreProduct* TestStore::Find(const std::string& storeId) const {
  const auto product = std::ranges::find(_products, storeId, &StoreProduct::StoreSpecificId);
  return product == _products.end() ? nullptr : &*product;
}

void TestStore::Write() const { WriteFile(_file, ToJson(_ledger)); }

}  // namespace varnholt
