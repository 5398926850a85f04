#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <random>

#include "base/app/ReactiveDispatcher.h"
#include "base/reactive/Disposer.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Files.h"
#include "packages/dataplatform/DataPlatformSdk.h"
#include "packages/dataplatform/sending/EventHubClient.h"
#include "tests/support/EventServer.h"
#include "tests/support/Logs.h"
#include "tests/support/Metadata.h"
#include "tests/support/Network.h"
#include "tests/support/TestFolder.h"
#include "tests/support/TestHarbour.h"

namespace varnholt {
namespace {

struct Sailed {
  std::int32_t Voyage = 0;
  static std::string GetEventName() { return "Sailed"; }
  void Tell(Fields& f) { f("Voyage", Voyage); }
};

// A game that reports something now and then, from its start until somebody kills it.
struct Game {
  Game(const std::filesystem::path& folder, Scheduler& time, const std::string& address)
      : time(time), address(address), store(folder / "preferences.json"), sdk(folder, life, around) {}
  ~Game() { life.Dispose(); }

  Scheduler& time;
  const std::string address;
  PreferenceStore store;
  Disposer life;
  PlayerPrefsManager prefs{store};
  DataPlatformConfig config;
  Network network;
  ReactiveDispatcher dispatcher;
  Silence log;
  Metadata metadata;
  WebClient web{time};
  Worker worker{time};
  EndpointFetcher endpoints{address + "/events/config", life, time, web, network};
  RetryExponential retries{config};
  EventHubClient::Surroundings wire{time, web, worker, endpoints, network, retries};
  EventHubClient client{life, wire};
  DataPlatformSdk::Surroundings around{client, config, metadata, prefs, dispatcher, time, log};
  DataPlatformSdk sdk;
};

// Offline for hours, killed at any moment, refused or not answered: the server has each event once, at the
// latest after the next start.
TEST(EveryEvent, ReachesTheServerOnceWhateverHappens) {
  const TestFolder folder;
  EventServer server;
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler scheduler([&now] { return now; });
  std::mt19937 luck(7);
  const auto oneIn = [&luck](unsigned n) { return luck() % n == 0; };
  const auto frame = [&] {
    scheduler.AwaitErrands();
    now = now + TimeSpan::FromMilliseconds(100);
    scheduler.RunFrame(0.1);
  };

  std::int32_t voyages = 0;
  for (int kills = 0; kills < 50; ++kills) {
    server.fault = oneIn(3)   ? EventServer::Fault::KeepsAndHangsUp
                   : oneIn(3) ? EventServer::Fault::Refuses
                              : EventServer::Fault::None;
    auto game = std::make_unique<Game>(folder, scheduler, server.Url());
    game->network.connected.Set(!oneIn(4));
    for (auto frames = luck() % 500; frames > 0; --frames) {
      if (oneIn(20)) game->sdk.Publish(Sailed{++voyages});
      if (oneIn(200)) game->sdk.PublishImmediately(Sailed{++voyages}, true);
      frame();
    }
    const PowerCut cut;
    game.reset();
  }
  server.fault = EventServer::Fault::None;
  Game game(folder, scheduler, server.Url());
  for (int frames = 0; frames < 300; ++frames) frame();

  std::vector<std::string> arrived, published;
  for (const auto& [id, event] : server.Events()) arrived.push_back(event.Payload.Text);
  for (std::int32_t voyage = 1; voyage <= voyages; ++voyage) published.push_back(ToJson(Sailed{voyage}));
  EXPECT_GT(voyages, 500);
  EXPECT_GT(server.Repeated(), 0) << "what the server kept before it hung up comes again";
  EXPECT_THAT(arrived, testing::UnorderedElementsAreArray(published));
  EXPECT_TRUE(std::filesystem::is_empty(folder / "EventCache"));
}

TEST(EveryEvent, LeavesAlsoWhereTheDiskIsFull) {
  const TestFolder folder;
  EventServer server;
  Scheduler scheduler;
  Game game(folder, scheduler, server.Url());
  const DiskFailure full(1, true);
  for (std::int32_t voyage = 0; voyage < 3; ++voyage) game.sdk.Publish(Sailed{voyage});
  for (int frames = 0; frames < 100; ++frames) {
    scheduler.AwaitErrands();
    scheduler.RunFrame(0.5);
  }
  EXPECT_THAT(server.Events(), testing::SizeIs(3));
  EXPECT_EQ(server.Repeated(), 0);
}

// As many as go together, each as long as it may be, and each letter written as two.
TEST(EveryEvent, TheLargestBatchIsNotTooLarge) {
  struct Told {
    std::string What;
    static std::string GetEventName() { return "Told"; }
    void Tell(Fields& f) { f("What", What); }
  };
  const TestFolder folder;
  TestHarbour harbour;
  Scheduler scheduler;
  Game game(folder, scheduler, harbour->Url());
  const std::size_t rest = ToJson(EventDto("Told", AsJson(Told()), false)).size() + 100;
  for (std::size_t i = 0; i < EventDto::kMostSentTogether; ++i)
    game.sdk.Publish(Told{std::string((EventDto::kLongest - rest) / 2, '"')});
  game.sdk.Publish(Told{std::string(EventDto::kLongest, 'x')});
  for (int frames = 0; frames < 100; ++frames) {
    scheduler.AwaitErrands();
    scheduler.RunFrame(0.5);
  }
  const Database data(harbour.Folder() / "harbour.sqlite");
  Query events(data, "SELECT count(*), max(length(event)) FROM events");
  ASSERT_TRUE(events.Next());
  EXPECT_EQ(events.Number(0), EventDto::kMostSentTogether) << "without the one that no server takes";
  EXPECT_GT(events.Number(1), EventDto::kLongest - 200);
}

}  // namespace
}  // namespace varnholt
