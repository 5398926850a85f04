#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <nlohmann/json.hpp>

#include "base/app/ReactiveDispatcher.h"
#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "base/reactive/Disposer.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Assets.h"
#include "engine/storage/Files.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/balance/RewardType.h"
#include "game/economy/purchases/IapModel.h"
#include "game/shell/savegame/SavegameScheduler.h"
#include "platform/store/TestStore.h"
#include "tests/support/AnalyticsLogger.h"
#include "tests/support/EventSdk.h"
#include "tests/support/ExpectErrors.h"
#include "tests/support/Network.h"
#include "tests/support/PlayersAnswers.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using testing::SizeIs;

const IapDataConfig kProducts{{{"Gems", 1, "gems", "gems", 0, IapType::SuperCashBundle, true, {}},
                               {"Twice", 2, "twice", "twice", 1, IapType::PermanentDoubleBoost, true, {}},
                               {"Captain", 3, "captain", "captain", 1, IapType::Captain, true, {}},
                               {"Starter",
                                4,
                                "starter",
                                "starter",
                                1,
                                IapType::StarterPack,
                                true,
                                {{RewardType::PremiumCurrency, 0, 300}, {RewardType::Energy, 0, 20}}}}};
const SuperCashIapBundleConfig kGems{{{9, 20, "gems_0"}, {1, 80, "gems_1"}}};
const EnergyIapBundleConfig kEnergy;
const CaptainIapConfig kCaptains{{{3, 4, 1}}};
const TestStoreConfig kPrices{
    {{"gems", 99, {}, {}}, {"twice", 999, {}, {}}, {"captain", 299, {}, {}}, {"starter", 299, {}, {}}}};

const Texts& Words() {
  static const Texts texts(Assets().Folder("texts"));
  return texts;
}

// The game from one start to its end, on a device that remembers.
class Session final : ITestCustomer, IRewardProcessor {
 public:
  explicit Session(const std::filesystem::path& folder, RuntimePlatform platform = RuntimePlatform::Android,
                   bool isStoreThere = true)
      : _hardware{{folder, {}, true, 7, isStoreThere}},
        _preferences(folder / "preferences.json"),
        _files(folder, _scheduler, _prefs, _log),
        island(_files.LoadLocal()),
        _savegames(_life, island, _files, All<ISavegameSaver>(), _dispatcher, _scheduler, _log),
        _store(folder / "teststore.json", _life, network, _scheduler, kPrices, *this),
        _build{.Platform = platform},
        _shop{_store, kProducts, _build, _online, _answers, _scheduler, events, _log, Words()},
        service(_life, _shop),
        _purchases(_life, island.Data.IapSavegame, _clock),
        _around{service, _purchases, kProducts, kGems, kEnergy, kCaptains, *this, diary, _savegames},
        _model(_life, _around) {
    service.Initialize();
    _model.Initialize();
    Frames();
  }
  void Frames() {
    for (int i = 0; i < 12; ++i) {
      _scheduler.RunFrame(0.1);
      _files.Flush();
    }
  }
  void Buy(std::int32_t iapId, TestStoreAnswer answer = TestStoreAnswer::Buy) {
    service.Purchase(iapId);
    if (_answer) std::exchange(_answer, {})(answer);
    Frames();
  }
  // All that was ever given on this island: gems stand for whatever it was.
  double Given() const { return island.Data.SuperCashSavegame.Amount; }

 private:
  void Ask(const StoreProduct&, const std::string&, std::function<void(TestStoreAnswer)> answer) override {
    _answer = std::move(answer);
  }
  void ProcessReward(const RewardItem& item, bool) override {
    island.Data.SuperCashSavegame.Amount += item.Amount;
  }

  Hardware _hardware;
  const PlatformSettings _settings;

 public:
  PhoneNetwork network{_hardware, _settings};
  EventSdk events;
  AnalyticsLogger diary;

 private:
  Network _online;
  PlayersAnswers _answers;
  Scheduler _scheduler;
  Logger _log;
  ReactiveDispatcher _dispatcher;
  PreferenceStore _preferences;
  PlayerPrefsService _prefs{_preferences};
  SavegameStore _files;
  std::function<void(TestStoreAnswer)> _answer;
  Disposer _life;
  const WallClock _clock{_scheduler, _dispatcher, _life};

 public:
  GameSavegame island;

 private:
  SavegameScheduler _savegames;
  TestStore _store;
  const BuildKind _build;
  const IapService::Surroundings _shop;

 public:
  IapService service;

 private:
  IapPersistence _purchases;
  const IapModel::Surroundings _around;
  IapModel _model;
};

class PurchasesTest : public testing::Test {
 protected:
  PurchasesTest() {
    LogConsole::Listener = [](const std::string&) {};
  }
  ~PurchasesTest() override { LogConsole::Listener = {}; }
  bool HasPaid() const {
    const std::filesystem::path ledger = _folder / "teststore.json";
    return exists(ledger) && FromJson<TestStoreLedger>(ReadFile(ledger)).Sales > 0;
  }
  bool IsOpen() const {
    const auto ledger = FromJson<TestStoreLedger>(ReadFile(_folder / "teststore.json"));
    return std::ranges::count(ledger.Transactions, false, &TestStoreTransaction::Confirmed) > 0;
  }
  const TestFolder _folder;
};

// The game is killed at each moment at which anything changes on the disk: in the store's ledger, the
// savegame or its backup. After the next start the player has what was paid for, once, and the store knows.
TEST_F(PurchasesTest, WhateverMomentTheGameEndsAtWhatIsPaidForIsThereOnce) {
  const struct {
    std::int32_t iapId;
    double given;
  } cases[] = {{1, 80}, {2, 0}, {3, 1}, {4, 320}};
  for (const auto& [iapId, given] : cases) {
    int unpaid = 0, paid = 0;
    bool happened = true;
    for (int operation = 1; happened; ++operation) {
      SCOPED_TRACE(testing::Message() << "product " << iapId << ", killed at operation " << operation);
      std::filesystem::remove_all(_folder);
      std::filesystem::create_directories(_folder);
      std::size_t told = 0;
      {
        const ExpectErrors ofTheDisk;
        Session run(_folder);
        const DiskFailure killed(operation, true);
        try {
          run.Buy(iapId);
        } catch (const std::exception&) {
        }
        happened = killed.Happened();
        told += run.events.events.size();
      }
      const bool hasPaid = HasPaid();
      ++(hasPaid ? paid : unpaid);
      for (int start = 0; start < 2; ++start) {
        const Session run(_folder);
        EXPECT_EQ(run.Given(), hasPaid ? given : 0);
        EXPECT_EQ(run.island.Data.IapSavegame.PurchaseIapIds.size(), hasPaid ? 1u : 0u);
        told += run.events.events.size();
      }
      EXPECT_FALSE(hasPaid && IsOpen());
      EXPECT_EQ(told > 0, hasPaid);
    }
    EXPECT_GT(unpaid, 0);
    EXPECT_GT(paid, 3) << "ledger, savegame, backup, ledger";
  }
}

TEST_F(PurchasesTest, NobodyHearsOfASaleWhileTheDiskRefusesTheSavegame) {
  {
    Session run(_folder);
    std::filesystem::create_directory(_folder / "savegame.json");  // nothing can be written there
    run.Buy(1);
    EXPECT_EQ(run.Given(), 80) << "the player needs not wait";
    EXPECT_FALSE(run.service.IsPurchaseInProgress().Value());
    EXPECT_TRUE(IsOpen());
    EXPECT_THAT(run.events.events, IsEmpty()) << "it is told once";
  }
  std::filesystem::remove(_folder / "savegame.json");
  const Session run(_folder);
  EXPECT_EQ(run.Given(), 80);
  EXPECT_THAT(run.events.events, SizeIs(1));
}

TEST_F(PurchasesTest, OnAnEmptyDeviceWhatWasBoughtForGoodComesBack) {
  {
    Session run(_folder);
    for (const std::int32_t id : {1, 1, 2, 3}) run.Buy(id);
    EXPECT_THAT(run.island.Data.IapSavegame.PurchaseIapIds, ElementsAre(1, 1, 2, 3));
    run.service.Restore();
    run.Frames();
    EXPECT_EQ(run.Given(), 161) << "what is there isn't given again";
  }
  for (const RuntimePlatform platform : {RuntimePlatform::Android, RuntimePlatform::Ios}) {
    std::filesystem::remove(_folder / "savegame.json");
    std::filesystem::remove(_folder / "savegame_bkp.json");
    Session run(_folder, platform);
    const auto& bought = run.island.Data.IapSavegame.PurchaseIapIds;
    if (platform == RuntimePlatform::Ios) {
      EXPECT_THAT(bought, IsEmpty()) << "until the player asks";
      run.network.Switch(false);
      Disposer life;
      int words = 0;
      run.service.OnPurchaseFailed().Subscribe(life, [&] { ++words; });
      run.service.Restore();
      run.Frames();
      EXPECT_EQ(words, 1) << "the player who asked hears why nothing comes";
      EXPECT_FALSE(run.service.IsPurchaseInProgress().Value()) << "it may be tried again";
      run.network.Switch(true);
      run.service.Restore();
      run.Frames();
    }
    EXPECT_THAT(bought, ElementsAre(2, 3));
    EXPECT_FALSE(run.service.IsPurchaseInProgress().Value());
  }
}

TEST_F(PurchasesTest, AnOlderIslandGetsWhatWasBoughtForGoodSince) {
  Session(_folder).Buy(2);
  const std::string older = ReadFile(_folder / "savegame.json");
  Session(_folder).Buy(3);
  WriteFile(_folder / "savegame.json", older);
  const Session run(_folder);
  EXPECT_THAT(run.island.Data.IapSavegame.PurchaseIapIds, ElementsAre(2, 3));
  EXPECT_THAT(run.events.events, IsEmpty()) << "nobody paid again";
}

// Each computer has a store of its own, and an island may meet them all.
TEST_F(PurchasesTest, OneIslandOnTwoComputersGetsWhatWasPaidForOnEither) {
  const std::filesystem::path here = _folder / "here", there = _folder / "there";
  for (const auto& computer : {here, there}) create_directory(computer);
  const auto take = [](const std::filesystem::path& from, const std::filesystem::path& to) {
    WriteFile(to / "savegame.json", ReadFile(from / "savegame.json"));
  };
  Session(here).Buy(1);
  Session(there).Buy(3);
  take(here, there);
  {
    Session run(there);
    EXPECT_EQ(run.Given(), 81) << "what that store has sold for good comes back";
    run.Buy(1);
    EXPECT_EQ(run.Given(), 161);
  }
  std::filesystem::remove(there / "teststore.json");
  for (const std::int32_t id : {1, 4}) Session(there).Buy(id);
  EXPECT_EQ(Session(there).Given(), 561) << "a new ledger doesn't begin with old numbers";
  Session(here).Buy(4);
  take(there, here);
  const Session run(here);
  EXPECT_EQ(run.Given(), 561) << "what is owned for good isn't given again under another number";
  EXPECT_THAT(run.island.Data.IapSavegame.PurchaseIapIds, ElementsAre(1, 3, 1, 1, 4));
}

// Stores once counted from 1 on each computer: islands took a sale of this one for their own.
TEST_F(PurchasesTest, WhatAnIslandOnceTookForItsOwnIsGivenAtTheNextStart) {
  {
    Session run(_folder);
    run.island.Data.IapSavegame.TransactionIds = {"test-1"};
    run.Buy(1);
  }
  WriteFile(
      _folder / "teststore.json",
      R"({"LastNumber": 1, "Transactions": [{"TransactionId": "test-1", "StoreId": "captain", "Confirmed": true}]})");
  for (int start = 0; start < 2; ++start) EXPECT_EQ(Session(_folder).Given(), 81);
}

TEST_F(PurchasesTest, ASaleIsReported) {
  Session run(_folder);
  for (const std::int32_t id : {1, 2, 3, 4}) run.Buy(id);
  run.service.Restore();
  run.Frames();
  EXPECT_THAT(run.diary.lines,
              ElementsAre("SupercashReceived 80 1 Gems BuyIap", "CaptainCardAcquired 4 1 3 Captain",
                          "ReceivedIapItems 2 4 Starter"));
  ASSERT_THAT(run.events.events, SizeIs(4));
  const auto sale = nlohmann::json::parse(run.events.events[0]);
  EXPECT_EQ(sale["Type"], "Gems");
  EXPECT_EQ(sale["ItemStoreId"], "gems");
  EXPECT_EQ(sale["LocalPrice"], 0.99);
  EXPECT_EQ(sale["CurrencyCode"], "EUR");
}

// A card may need a day, and a game may crash.
TEST_F(PurchasesTest, ASaleThatIsDeliveredAtALaterStartIsReportedOnce) {
  Session(_folder).Frames();
  WriteFile(_folder / "teststore.json",
            R"({"Transactions": [{"TransactionId": "late", "StoreId": "gems", "Confirmed": false}]})");
  const Session run(_folder);
  EXPECT_EQ(run.Given(), 80);
  ASSERT_THAT(run.events.events, SizeIs(1));
  EXPECT_EQ(nlohmann::json::parse(run.events.events[0])["TransactionId"], "late");
  EXPECT_THAT(Session(_folder).events.events, IsEmpty());
}

TEST_F(PurchasesTest, AStoreOutOfReachIsAskedAgain) {
  Session run(_folder, RuntimePlatform::Android, false);
  EXPECT_FALSE(run.service.IsInitialized().Value());
  run.network.Switch(true);
  for (int second = 0; second < 6; ++second) run.Frames();
  run.Buy(1);
  EXPECT_EQ(run.Given(), 80);
}

TEST_F(PurchasesTest, ARefusalGivesNothingAndTheNextPurchaseSucceeds) {
  Session run(_folder);
  run.Buy(1, TestStoreAnswer::Cancel);
  run.Buy(1, TestStoreAnswer::Decline);
  EXPECT_EQ(run.Given(), 0);
  EXPECT_FALSE(run.service.IsPurchaseInProgress().Value());
  run.Buy(1);
  EXPECT_EQ(run.Given(), 80);
}

}  // namespace
}  // namespace varnholt
