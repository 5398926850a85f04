#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/reactive/Subject.h"
#include "packages/promises/Bridges.h"
#include "tests/packages/promises/Pending.h"

namespace varnholt {
namespace {

struct Bridges : testing::Test {
  template <class T>
  void Write(const Observable<T>& stream, IDisposer& owner) {
    stream.Subscribe(
        owner, [this](Pass<T> v) { said += testing::PrintToString(v); },
        [this](std::exception_ptr e) { said += Exception(e).Message(); }, [this] { said += "|"; });
  }
  Disposer life;
  Scheduler scheduler;
  std::string said;
};

TEST_F(Bridges, APromiseAsAStreamForEachSubscriber) {
  Pending<> ship;
  Disposer leaving;
  const Observable<int> stream = ship.promise.ToObservable();
  Write(stream, life);
  Write(stream, leaving);
  leaving.Dispose();
  ship.resolver->Resolve(5);
  EXPECT_EQ(said, "5|");
  Write(stream, life);
  EXPECT_EQ(said, "5|5|");
  Write(Promise::Reject<int>(Error("lost")).ToObservable(), life);
  EXPECT_EQ(said, "5|5|lost");
  Write(IPromise<>(ship.promise).ToObservable().Select([](Unit) { return 1; }), life);
  EXPECT_EQ(said, "5|5|lost1|");
}

TEST_F(Bridges, AStreamsFirstValue) {
  Subject<int> trips;
  const Exception empty = Error("empty");
  const auto tell = [&](const IPromise<int>& promise) {
    promise.Then([this](int v) { said += std::to_string(v); },
                 [this](const Exception& e) { said += e.Message(); });
  };
  tell(FirstToPromise(life, Observable<int>(trips), empty));
  trips.OnNext(3);
  trips.OnNext(4);
  tell(FirstToPromise(life, Observable<int>(trips), empty));
  tell(FirstToPromise(life, Observable<int>(trips)));
  AllToPromise(life, Observable<int>(trips)).Then([&](const auto& all) {
    said += testing::PrintToString(all);
  });
  trips.OnCompleted();
  EXPECT_EQ(said, "3empty{}");
}

TEST_F(Bridges, EachValuesPromiseAsItArrives) {
  Subject<int> orders;
  Pending<> ships[2];
  Write(SelectMany(Observable<int>(orders), [&](int i) { return ships[i].promise; }), life);
  Write(ContinueWith(Observable<int>(orders), [&](int i) { return Promise::Resolve(i * 100); }), life);
  orders.OnNext(0);
  orders.OnNext(1);
  ships[1].resolver->Resolve(1);
  ships[0].resolver->Resolve(0);
  EXPECT_EQ(said, "10");
  orders.OnCompleted();
  EXPECT_EQ(said, "10|100|");
}

TEST_F(Bridges, AValueWithoutAPromiseIsTheStreamsError) {
  Subject<int> orders;
  Write(SelectMany(Observable<int>(orders), [](int) { return IPromise<int>(); }), life);
  orders.OnNext(0);
  EXPECT_EQ(said, "There is no promise to wait for");
}

TEST_F(Bridges, WaitsForFramesAndTime) {
  const Exception storm = Error("storm");
  Pending<> slow, quick, lost;
  const auto say = [this](const Exception& e) { said += e.Message() + " "; };
  Promise::NewFrame(scheduler).Then([&] { said += "frame "; });
  slow.promise.Timeout(life, scheduler, 50).Handle(say);
  slow.promise.Timeout(life, scheduler, 50, storm).Handle(say);
  quick.promise.Timeout(life, scheduler, 50).Then([&](int v) { said += std::to_string(v) + " "; }, say);
  // A value-less promise keeps its reason on the way to the next frame, too.
  IPromise<>(lost.promise)
      .OnMainThread(scheduler)
      .Then([&] { said += "found "; }, [&](const Exception& e) { said += e == storm ? "lost " : "other "; });
  lost.promise.OnMainThread(scheduler).Then([&] { said += "never"; }, say);
  lost.resolver->Reject(storm);
  const std::size_t waiting = scheduler.Waiting();
  quick.resolver->Resolve(7);
  EXPECT_EQ(said, "7 ");
  EXPECT_EQ(scheduler.Waiting(), waiting - 1) << "what has come in time needs no timer any more";
  scheduler.RunFrame(0.1);
  EXPECT_EQ(said, "7 frame lost storm The operation has timed out. storm ");
}

}  // namespace
}  // namespace varnholt
