/*
 * Buys, confirms and restores in a store whose ledger is a file, across restarts of the game.
 * Start throws away the store and what the game has seen but keeps the folder, so whatever is
 * delivered afterwards comes from the ledger. Buy starts a purchase, answers the customer's
 * question and runs frames until the outcome has reached the listener. The tests then compare the
 * transaction ids delivered and the reasons for failure.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/logging/LogConsole.h"
#include "base/reactive/Disposer.h"
#include "engine/storage/Files.h"
#include "platform/store/TestStore.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using enum PurchaseFailureReason;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::SizeIs;

// A device on which the game starts again and again.
class TestStoreTest : public testing::Test {
 protected:
  // Plays both the shop's listener and the customer. Ask only keeps the reply, so that Buy can
  // decide later what the customer says.
  struct Game final : IStoreListener, ITestCustomer {
    void OnInitialized() override { ready = true; }
    void OnInitializeFailed(InitializationFailureReason) override { refused = true; }
    void OnPurchaseDelivered(const StoreProduct& product) override {
      delivered.push_back(product.TransactionId);
    }
    void OnPurchaseFailed(const StoreProduct&, PurchaseFailureReason reason) override {
      failed.push_back(reason);
    }
    void Ask(const StoreProduct&, const std::string&, std::function<void(TestStoreAnswer)> reply) override {
      answer = reply;
    }

    bool ready = false, refused = false;
    std::vector<std::string> delivered;
    std::vector<PurchaseFailureReason> failed;
    std::function<void(TestStoreAnswer)> answer;
  };

  TestStoreTest() {
    LogConsole::Listener = [](const std::string&) {};
    Start();
  }
  // The listener is shared by the whole program, so it has to be cleared for the tests that
  // follow.
  ~TestStoreTest() override { LogConsole::Listener = {}; }
  void Start() {
    // The store goes first, because it was given the old life and the game. The game is then
    // emptied in place, so the reference handed to the new store is to the same object.
    _store.reset();
    _life = std::make_unique<Disposer>();
    _game = Game();
    _store =
        std::make_unique<TestStore>(_folder / "teststore.json", *_life, _network, _scheduler, _prices, _game);
    _store->Initialize(_game, {{"gems", ProductType::Consumable}, {"forever", ProductType::NonConsumable}});
    Frames();
  }
  void Frames() {
    for (int i = 0; i < 5; ++i) _scheduler.RunFrame(0.1);
  }
  void Buy(const char* what, TestStoreAnswer answer = TestStoreAnswer::Buy) {
    _store->InitiatePurchase(what);
    // The reply is taken out before it is called, so it can't answer a later purchase. It is empty
    // where the store refused without asking.
    if (_game.answer) std::exchange(_game.answer, {})(answer);
    Frames();
  }

  // Members are destroyed from the bottom up: the store goes before the life, the scheduler and
  // the network it was given, and the network before its hardware and settings.
  const TestFolder _folder;
  Hardware _hardware{{_folder, {}, true, 7, true}};
  const PlatformSettings _settings;
  const TestStoreConfig _prices{{{"gems", 99, {}, {}}, {"forever", 999, {}, {}}}};
  PhoneNetwork _network{_hardware, _settings};
  Scheduler _scheduler;
  std::unique_ptr<Disposer> _life;
  Game _game;
  std::unique_ptr<TestStore> _store;
};

TEST_F(TestStoreTest, DeliversUntilItIsConfirmed) {
  Buy("gems");
  const std::vector<std::string> bought = _game.delivered;
  ASSERT_EQ(bought.size(), 1u);
  // The first purchase still waits for its confirmation, so the same product is refused and
  // nothing further is delivered.
  Buy("gems");
  EXPECT_THAT(_game.failed, ElementsAre(ExistingPurchasePending));
  // Two starts, because being delivered again must not count as a confirmation.
  for (int start = 0; start < 2; ++start) {
    Start();
    EXPECT_EQ(_game.delivered, bought);
  }
  _store->ConfirmPendingPurchase(bought[0]);
  Start();
  EXPECT_THAT(_game.delivered, IsEmpty());
  Buy("gems");
  EXPECT_NE(_game.delivered, bought) << "another purchase, another transaction";
}

TEST_F(TestStoreTest, WhatIsBoughtForGoodCanBeRestoredAndNotBoughtAgain) {
  Buy("forever");
  const std::vector<std::string> bought = _game.delivered;
  _store->ConfirmPendingPurchase(bought.at(0));
  Buy("forever");
  EXPECT_THAT(_game.failed, ElementsAre(DuplicateTransaction));
  Start();
  std::vector<bool> restored;
  const auto restore = [&] {
    _store->RestoreTransactions([&](bool could) { restored.push_back(could); });
    Frames();
  };
  restore();
  // Restoring brings back the old transaction id rather than a new one. Without a network nothing
  // is restored, and the callback says false.
  EXPECT_EQ(_game.delivered, bought);
  _network.Switch(false);
  restore();
  EXPECT_THAT(restored, ElementsAre(true, false));
}

// Each refusal has a reason of its own, in the order of the purchases. The last start, with the
// network back, finds nothing to deliver, so none of them left a purchase in the ledger.
TEST_F(TestStoreTest, ARefusalCostsNothing) {
  Buy("gems", TestStoreAnswer::Cancel);
  Buy("gems", TestStoreAnswer::Decline);
  Buy("unknown");
  _network.Switch(false);
  Buy("gems");
  EXPECT_THAT(_game.failed,
              ElementsAre(UserCancelled, PaymentDeclined, ProductUnavailable, PurchasingUnavailable));
  Start();
  EXPECT_TRUE(_game.refused);
  EXPECT_FALSE(_game.ready);
  _network.Switch(true);
  Start();
  EXPECT_THAT(_game.delivered, IsEmpty());
}

TEST_F(TestStoreTest, WhatTheDiskCantKeepIsNotPaid) {
  bool failed = true;
  // Lets the first disk operation of a purchase fail, then the second, and so on, until a purchase
  // gets through before the failure comes. So each operation has failed once, however many a
  // purchase needs.
  for (int operation = 1; failed; ++operation) {
    SCOPED_TRACE(operation);
    // The start comes before the failure is set up, so its own disk operations aren't counted.
    Start();
    {
      const DiskFailure full(operation, false);
      Buy("gems");
      failed = full.Happened();
    }
    EXPECT_THAT(_game.failed, SizeIs(failed ? 1 : 0));
    EXPECT_THAT(_game.delivered, SizeIs(failed ? 0 : 1));
    if (failed) Buy("gems");
    ASSERT_THAT(_game.delivered, SizeIs(1)) << "it is still for sale";
    // Without the confirmation the next round would fail with ExistingPurchasePending instead of
    // the disk's error.
    _store->ConfirmPendingPurchase(_game.delivered[0]);
  }
}

TEST_F(TestStoreTest, ADamagedLedgerIsSetAsideAndTheNextOneBegins) {
  const std::filesystem::path ledger = _folder / "teststore.json", aside = _folder / "teststore.json.damaged";
  for (const char* damaged : {"", "\x1f\x8b garbage", "[]", R"({"Transactions": 3})"}) {
    SCOPED_TRACE(damaged);
    WriteFile(ledger, damaged);
    Start();
    EXPECT_EQ(ReadFile(aside), damaged);
    // The purchase of the round before was never confirmed. That this one succeeds shows that the
    // new ledger is empty.
    Buy("gems");
    EXPECT_THAT(_game.delivered, SizeIs(1));
  }
  std::filesystem::remove(ledger);
  // A folder in the ledger's place makes reading itself fail, not just the parsing; the store must
  // still sell.
  std::filesystem::create_directory(ledger);  // nobody can read that
  std::filesystem::remove(aside);
  Start();
  Buy("gems");
  EXPECT_THAT(_game.delivered, SizeIs(1));
}

}  // namespace
}  // namespace varnholt
