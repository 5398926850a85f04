#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/app/ReactiveEventBus.h"
#include "base/reactive/Disposer.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

TEST(Dispatcher, CallsPauseSubscribersInOrderWhicheverStreamTheyChose) {
  ReactiveDispatcher dispatcher;
  Disposer life;
  std::vector<std::string> heard;
  dispatcher.OnApplicationPauseLeave().Subscribe(life, [&] { heard.push_back("offline income"); });
  dispatcher.OnApplicationPause().Subscribe(life,
                                            [&](bool away) { heard.push_back(away ? "away" : "back"); });
  dispatcher.OnApplicationPauseEnter().Subscribe(life, [&] { heard.push_back("save"); });
  dispatcher.OnApplicationPauseLeave().Subscribe(life, [&] { heard.push_back("trips"); });
  dispatcher.Pause.OnNext(true);
  dispatcher.Pause.OnNext(false);
  EXPECT_THAT(heard, ElementsAre("away", "save", "offline income", "back", "trips"));
}

TEST(EventBus, TellsMessagesApartByTheTypeTheyArePublishedAs) {
  struct Sold {
    int id;
  };
  struct SoldTwice : Sold {};
  ReactiveEventBus bus;
  Disposer life;
  std::vector<int> sold, twice;
  bus.Publish(Sold{1});  // nobody listens yet
  bus.OnEvent<Sold>().Subscribe(life, [&](const Sold& s) { sold.push_back(s.id); });
  bus.OnEvent<SoldTwice>().Subscribe(life, [&](const SoldTwice& s) { twice.push_back(s.id); });
  bus.Publish(Sold{2});
  bus.Publish(SoldTwice{{3}});
  bus.Publish<Sold>(SoldTwice{{4}});
  EXPECT_THAT(sold, ElementsAre(2, 4));
  EXPECT_THAT(twice, ElementsAre(3));
}

}  // namespace
}  // namespace varnholt
