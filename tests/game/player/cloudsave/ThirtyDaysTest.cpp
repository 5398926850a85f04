#include <cstdlib>
#include <fmt/format.h>
#include <random>
#include <set>

#include "engine/storage/Files.h"
#include "game/economy/purchases/IapService.h"
#include "tests/game/player/cloudsave/CloudSaveFixture.h"
#include "tests/game/player/cloudsave/Wire.h"

namespace varnholt {
namespace {

using Deeds = std::set<std::string>;

// HISTORIES=1000 plays so many.
int Wanted(int usually) {
  const char* const wanted = std::getenv("HISTORIES");
  return wanted ? std::atoi(wanted) : usually;
}

// A player with two phones, who plays now here and now there, buys gems, and is interrupted by everything
// that can happen. What was done on an island is written down there, so that nothing can get lost or be put
// back unseen.
class ThirtyDays : public CloudSave {
 protected:
  struct Owned {
    std::unique_ptr<Wire> Line;
    std::unique_ptr<CloudPhone> Phone;
    Deeds Safe, SafeInBackup, Done;  // what must be there at the next start, and what may be
    Deeds Sales;                     // that the island has been given
    int Gems = 0, Paid = 0;          // packs of them: on the island, and paid for since
    bool HasNights = false;          // bought on this phone
  };

  static Deeds DeedsOn(const GameSavegame& island) {
    Deeds deeds;
    for (const auto& [deed, done] : island.Data.WhatsNewSavegame.SeenUpdates) deeds.insert(deed);
    return deeds;
  }
  static Deeds SalesOn(const GameSavegame& island) {
    const std::vector<std::string>& sales = island.Data.IapSavegame.TransactionIds;
    return {sales.begin(), sales.end()};
  }
  static constexpr std::int32_t kGems = 401, kNights = 303;  // the latter once, and for good
  static int Bought(const GameSavegame& island, std::int32_t iapId) {
    return static_cast<int>(std::ranges::count(island.Data.IapSavegame.PurchaseIapIds, iapId));
  }
  static bool Includes(const Deeds& all, const Deeds& some) { return std::ranges::includes(all, some); }
  int Below(int count) { return static_cast<int>(_luck() % static_cast<unsigned>(count)); }
  bool Happens(int percent) { return Below(100) < percent; }

  // What this phone's clock is ahead of the true time, or behind it: some hours, or more than a year.
  void SetClock(TimeSpan wrong) {
    DateTime& now = PhoneWorld::Get().now;
    now = now - std::exchange(_wrong, wrong) + wrong;
  }
  TimeSpan WrongTime() {
    const int most = Happens(80) ? 7'200 : 400 * 86'400;
    return TimeSpan::FromSeconds(Below(2 * most) - most);
  }

  void History(unsigned number) {
    _luck.seed(number);
    DateTime& now = PhoneWorld::Get().now;
    const DateTime end = now + TimeSpan::FromDays(30);
    _cloud = _cloudSales = {};
    _version = {};
    Owned owned[2];
    for (int i = 0; i < 2; ++i) {
      owned[i].Line = std::make_unique<Wire>(_harbour->Port());
      owned[i].Phone =
          std::make_unique<CloudPhone>(_harbour.Folder() / fmt::format("{}-{}", number, i),
                                       owned[i].Line->Url(), fmt::format("anna{}@shore", number));
      owned[i].Phone->Start();
      Watch(*owned[i].Phone);
      owned[i].Phone->End();
    }
    while (now < end && !HasFailure()) {
      now = now + TimeSpan::FromSeconds(3600 + Below(16 * 3600));
      if (Happens(15)) SetClock(WrongTime());
      Owned& phone = owned[Below(2)];
      SCOPED_TRACE(fmt::format("history {}, {}, phone {}", number, now.ToIso(), &phone - owned));
      Session(phone);
      SetClock({});
    }
  }

  void Session(Owned& owned) {
    CloudPhone& phone = *owned.Phone;
    if (Happens(5)) {
      WriteFile(phone.Folder() / "savegame.json", "{");
      owned.Safe = owned.SafeInBackup;
    }
    const bool hasLateNews =
        VersionInCloud() != _version;  // of what was on its way when somebody left or died
    phone.Start();
    Watch(phone);
    if (hasLateNews) _uploader = _player;
    _player = &phone;
    Arrive(owned);
    const bool isOnline = !Happens(10);
    phone.SetNetwork(isOnline);
    if (isOnline && Happens(60)) Look(owned);
    for (int left = 1 + Below(8); left > 0; --left) {
      if (Happens(5)) SetClock(Happens(50) ? TimeSpan() : WrongTime());
      if (Happens(15)) Disturb(owned);
      const bool isServerAway = Happens(5);
      if (isServerAway) _harbour.Close();
      if (Happens(3))
        DoOnFullDisk(owned);
      else
        Do(owned);
      if (isServerAway) _harbour.Open();
      if (isOnline && Happens(15)) Buy(owned);
      if (Happens(5)) Leave();
      Watch(phone);
    }
    if (Happens(40)) {
      WriteDown(owned);
      if (Happens(50)) phone.Upload();
      if (isOnline && Happens(30)) Pay(owned);
      Play(0.1 * Below(20));
      phone.Get<SavegameStore>().Flush();  // here the clock runs faster than any disk
      phone.Kill();
      ++_kills;
    } else {
      PhoneWorld::Get().engine.dispatcher.Pause.OnNext(true);
      owned.Safe = owned.SafeInBackup = owned.Done;
      phone.End();
      PhoneWorld::Get().engine.dispatcher.Pause.OnNext(false);
    }
  }

  // One of the next words with the server gets lost.
  void Disturb(Owned& owned) {
    constexpr Fault kFaults[] = {Fault::RequestLost, Fault::AnswerLost, Fault::HalfAnswer};
    owned.Line->Cut(Below(3), kFaults[Below(3)]);
  }

  // Everything is there but for the last seconds before a crash, and what was paid for was given once.
  void Arrive(Owned& owned) {
    Play(2);
    const Deeds found = DeedsOn(owned.Phone->Island());
    EXPECT_TRUE(Includes(found, owned.Safe)) << "something is lost";
    EXPECT_TRUE(Includes(owned.Done, found)) << "something has come back";
    CountPurchases(owned);
    owned.Safe = owned.SafeInBackup = owned.Done = found;  // the game saves as soon as it is there
  }
  void CountPurchases(Owned& owned) {
    owned.Phone->Get<SavegameStore>().Flush();
    Play(0.2);
    const GameSavegame& island = owned.Phone->Island();
    EXPECT_TRUE(Includes(SalesOn(island), owned.Sales));
    EXPECT_EQ(Bought(island, kGems), owned.Gems + owned.Paid) << "paid, and not given";
    EXPECT_EQ(island.Data.SuperCashSavegame.Amount, 80 * Bought(island, kGems));
    EXPECT_GE(Bought(island, kNights), owned.HasNights ? 1 : 0) << "bought here, and for good";
    EXPECT_LE(Bought(island, kNights), 1);
    Remember(owned);
  }
  static void Remember(Owned& owned) {
    owned.Sales = SalesOn(owned.Phone->Island());
    owned.Gems = Bought(owned.Phone->Island(), kGems);
    owned.Paid = 0;
  }

  void WriteDown(Owned& owned) {
    const std::string deed = std::to_string(++_deeds);
    owned.Phone->Island().Data.WhatsNewSavegame.SeenUpdates[deed] = true;
    owned.Done.insert(deed);
  }
  int DoSomething(Owned& owned) {
    WriteDown(owned);
    const int seconds = 1 + Below(60);
    Play(seconds);
    return seconds;
  }
  void Do(Owned& owned) {
    const int seconds = DoSomething(owned);
    if (seconds > 11) owned.Safe = owned.Done;
    if (seconds > 16) owned.SafeInBackup = owned.Done;
  }
  void DoOnFullDisk(Owned& owned) {
    owned.Phone->Get<SavegameStore>().Flush();
    const DiskFailure full(1, true);
    DoSomething(owned);
    owned.Phone->Get<SavegameStore>().Flush();
  }
  void Pay(Owned& owned) {
    const bool wantsNights = Happens(10) && Bought(owned.Phone->Island(), kNights) == 0;
    owned.Phone->Get<IapService>().Purchase(wantsNights ? kNights : kGems);
    Play(0.2);
    Engine& engine = PhoneWorld::Get().engine;
    const Node& button = *engine.stage.Find("TestStoreView/BuyButton");
    const Vec2 middle =
        button.OnCanvas()->ToScreen()(button.ToCanvas()(button.Area().min + button.Size() * 0.5f));
    engine.events.Down(0, middle);
    engine.events.Up(0, middle);
    Play(0.1);
    owned.HasNights |= wantsNights;
    owned.Paid += wantsNights ? 0 : 1;
    ++_purchases;
  }
  void Buy(Owned& owned) {
    Pay(owned);
    Play(2);
    CountPurchases(owned);
  }
  static void Leave() {
    const ReactiveDispatcher& dispatcher = PhoneWorld::Get().engine.dispatcher;
    dispatcher.Pause.OnNext(true);
    PhoneWorld::Get().now = PhoneWorld::Get().now + TimeSpan::FromSeconds(600);
    dispatcher.Pause.OnNext(false);
  }

  // The usual question, and an answer that isn't always wise.
  void Look(Owned& owned) {
    CloudPhone& phone = *owned.Phone;
    owned.Line->Mend();
    if (Happens(20)) Disturb(owned);
    const bool hasLooked = IsDone(phone.Cloud().InitializeCloudSave());
    EXPECT_TRUE(hasLooked || owned.Line->WasCut());
    Watch(phone);
    if (!hasLooked) return;
    if (phone.Cloud().Status().Value() != CloudSaveStatus::Conflict) return;
    ++_questions;
    EXPECT_FALSE(_uploader == &phone && Includes(owned.Done, _cloud)) << "nobody else was there since";
    const int answer = Below(10);
    if (answer < 6) {
      if (!IsDone(phone.Cloud().TakeRemote())) {
        EXPECT_TRUE(owned.Line->WasCut());
        EXPECT_EQ(DeedsOn(phone.Island()), owned.Done);
        return;
      }
      EXPECT_EQ(DeedsOn(phone.Island()), _cloud);
      _uploader = &phone;
      owned.Safe = owned.SafeInBackup = owned.Done = _cloud;
      Remember(owned);
      Play(2);
      CountPurchases(owned);
    } else if (answer < 9) {
      const auto before = std::tuple(_version, std::exchange(_cloud, {}), std::exchange(_cloudSales, {}));
      const bool isTaken = IsDone(phone.Cloud().TakeLocal());
      EXPECT_TRUE(isTaken || owned.Line->WasCut());
      Watch(phone);
      if (_version == std::get<0>(before)) {
        EXPECT_FALSE(isTaken);
        std::tie(_version, _cloud, _cloudSales) = before;
      } else {  // perhaps only the answer was lost
        EXPECT_EQ(_cloud, owned.Done);
      }
    }
  }
  static bool IsDone(const IPromise<>& promise) {
    constexpr int kPatience = 90;
    return Outcome(promise, kPatience) == "done";
  }

  // Unless the player was asked, the cloud's next island has all that was done on the last one.
  void Watch(CloudPhone& phone) {
    _place = PlaceOf(NumberOf(phone));
    if (VersionInCloud() == _version) return;
    _version = VersionInCloud();
    _uploader = &phone;
    const GameSavegame island = phone.Get<SavegameStore>().LoadByText(_harbour.Ask("GET", _place).body);
    EXPECT_TRUE(Includes(DeedsOn(island), _cloud) && Includes(SalesOn(island), _cloudSales))
        << "overwritten unasked";
    _cloud = DeedsOn(island);
    _cloudSales = SalesOn(island);
  }

  std::string VersionInCloud() {
    const WebAnswer head = _harbour.Ask("HEAD", _place);
    return head.status == 200 ? head.headers.at("x-savegame-version") : "";
  }

  std::mt19937 _luck;
  TimeSpan _wrong;
  Deeds _cloud, _cloudSales;
  std::string _place, _version;
  const CloudPhone* _uploader = nullptr;  // the phone that uploaded that version, or took it
  const CloudPhone* _player = nullptr;    // the phone that was played last
  int _deeds = 0, _kills = 0, _purchases = 0, _questions = 0;
};

TEST_F(ThirtyDays, NothingIsLostDoubledOrOverwrittenUnasked) {
  const int histories = Wanted(1);
  for (int number = 1; number <= histories && !HasFailure(); ++number) History(static_cast<unsigned>(number));
  std::cout << fmt::format("{} histories, {} deeds, {} kills, {} purchases, {} questions\n", histories,
                           _deeds, _kills, _purchases, _questions);
}

}  // namespace
}  // namespace varnholt
