/*
 * Lets random ships subscribe to random combinations of each other's streams and sink while
 * callbacks run. Harbour::Play drives the frames, Act makes random changes, and a callback that
 * hears a value may act again, so that deliveries, new subscriptions and endings nest. A ship is
 * marked as sunk before its life is disposed of, and a callback that still hears something
 * afterwards is counted. At the end all ships are sunk and the scheduler must have nothing
 * waiting.
 */
#include <gtest/gtest.h>
#include <memory>
#include <random>

#include "base/reactive/CombineLatest.h"
#include "base/reactive/ContinueWith.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Merge.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/ReplaySubject.h"
#include "base/reactive/Subject.h"
#include "base/reactive/Timing.h"

namespace varnholt {
namespace {

// A harbour in which ships listen to each other in every way there is, and sink at any moment, most often in
// the middle of a callback. Nobody may hear anything after its end, and nothing may be left over.
class Harbour {
 public:
  explicit Harbour(unsigned seed) : _random(seed) {
    for (int i = 0; i < 4; ++i) Arrive();
  }
  // Acts once per frame and fills the harbour up to four ships again. After the last frame the
  // rest sink, and one more frame lets go of what was waiting for it.
  void Play(int frames) {
    for (int i = 0; i < frames; ++i) {
      _actsLeft = 30;  // a frame has an end
      scheduler.RunFrame(0.016);
      Act();
      while (_ships.size() < 4) Arrive();
    }
    while (!_ships.empty()) Sink(_ships.size() - 1);
    scheduler.RunFrame(0.016);  // frames that were waited for
  }
  Scheduler scheduler;
  long heard = 0, afterTheEnd = 0;

 private:
  struct Ship {
    // Comes first because trip is built on it, and members are destroyed in reverse order, so life
    // goes last.
    Disposer life;
    CustomLifecycle trip{life};
    ReactiveProperty<int> level;
    Subject<int> horn;
    ReplaySubject<int> log{3};
    bool sunk = false;
    std::string name = "a name that needs the heap, surely";
  };

  bool Chance(unsigned n) { return _random() % n == 0; }
  Ship& Any() { return *_ships[_random() % _ships.size()]; }
  void Arrive() { _ships.push_back(std::make_shared<Ship>()); }
  void Sink(std::size_t i) {
    // The ship leaves the list first, so Any can no longer choose it while its subscriptions end.
    const auto ship = std::move(_ships[i]);
    _ships.erase(_ships.begin() + static_cast<std::ptrdiff_t>(i));
    ship->sunk = true;
    ship->life.Dispose();
    // The callback does nothing; its capture holds a share of the ship, since callbacks further up
    // the stack may still write to its name.
    CallbackScope::Later([ship] {});
  }

  // Builds a random tree of operators. Sources are nested down to depth 3, where other() returns a
  // plain level and the recursion stops. Of the 16 draws, 14 and 15 fall to the default.
  Observable<int> Stream(int depth = 0) {
    Ship& ship = Any();
    const auto other = [&] { return depth < 3 ? Stream(depth + 1) : Observable<int>(ship.level); };
    switch (_random() % 16) {
      case 0:
        return ship.horn;
      case 1:
        return ship.log;
      case 2:
        return Merge(other(), other());
      case 3:
        return CombineLatest(other(), other(), [](int a, int b) { return (a + b) % 1000; });
      case 4:
        return other().Take(2);
      case 5:
        return Delay(scheduler, other(), _random() % 50);
      case 6:
        return ThrottleFrame(scheduler, other());
      case 7:
        return other().Skip(1);
      case 8:
        // The inner stream is built now and captured by value, since other refers to local
        // variables that are gone when the first value arrives.
        return Switch(other(), [next = other()](int) { return next; });
      case 9:
        // Both limits together let at most 3 * 2 = 6 values through.
        return SelectMany(other().Take(3), [next = other().Take(2)](int) { return next; });
      case 10:
        return ContinueWith(other().First(), [next = other()](int) { return next; });
      case 11:
        return other().StartWith(1).DistinctUntilChanged();
      case 12:
        return DelayFrames(scheduler, other().First(), 2);
      case 13:
        return other().Pairwise().Select([](const std::pair<int, int>& p) { return p.first; });
      default:
        return ship.level;
    }
  }
  void Listen(Ship& ship) {
    // Half of the listeners belong to the trip, which Act may reset while the ship stays afloat.
    IDisposer& owner = Chance(2) ? static_cast<IDisposer&>(ship.trip) : ship.life;
    // Some callbacks own the life of others, which ends when their memory goes.
    const auto crew = Chance(3) ? std::make_shared<Disposer>() : nullptr;
    const Observable<int> stream = Stream();
    if (crew) {
      stream.Subscribe(*crew, [this] { ++heard; });
      Stream().Subscribe(*crew, [this] { ++heard; });
    }
    // Captures the crew, so once Listen has returned this callback is its only owner, and the two
    // subscriptions above end with the callback's memory.
    stream.Subscribe(owner, [this, &ship, crew](int) {
      ++heard;
      if (ship.sunk) ++afterTheEnd;
      // Acts nest at most three deep, and the budget of 30 per frame keeps callbacks that set each
      // other off from running on.
      if (_depth < 3 && _actsLeft > 0) {
        ++_depth;
        Act();
        --_depth;
      }
      ship.name += ".";  // its memory is still there
    });
  }
  // Each line draws for itself, so one act may do several things or none. A ship sinks only if at
  // least two others remain.
  void Act() {
    --_actsLeft;
    if (Chance(3)) Any().level.Set(static_cast<int>(_random() % 100));
    if (Chance(4)) Any().horn.OnNext(static_cast<int>(_random() % 100));
    if (Chance(6)) Any().log.OnNext(static_cast<int>(_random() % 100));
    if (Chance(5)) Listen(Any());
    if (Chance(25)) Any().trip.Reset();
    if (Chance(100)) Any().horn.OnCompleted();
    if (_ships.size() > 2 && Chance(80)) Sink(_random() % _ships.size());
  }

  std::mt19937 _random;
  std::vector<std::shared_ptr<Ship>> _ships;
  int _depth = 0, _actsLeft = 0;
};

TEST(Lifetimes, NobodyHearsAnythingAfterItsEnd) {
  long heard = 0;
  for (unsigned seed = 1; seed <= 60; ++seed) {
    Harbour harbour(seed);
    harbour.Play(150);
    heard += harbour.heard;
    ASSERT_EQ(harbour.afterTheEnd, 0) << "seed " << seed;
    ASSERT_EQ(harbour.scheduler.Waiting(), 0u) << "seed " << seed;
  }
  // Shows that the ships really heard each other; in a silent harbour the checks above would pass
  // without proving anything.
  EXPECT_GT(heard, 10'000);
}

}  // namespace
}  // namespace varnholt
