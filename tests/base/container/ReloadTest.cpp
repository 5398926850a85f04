/*
 * Plays a small game for 5000 frames per seed while its own callbacks tear it down and rebuild it.
 * A root context holds what outlives a reload: the chance, the views, the scheduler and the games.
 * Below it hangs a savegame context with the cash, and below that a game context with the
 * controller and the ship factory. A random draw inside a click, a tick or a new amount calls
 * Games::Reload, which replaces both inner contexts before it returns into the callback of an old
 * object. That callback then writes to its own members, which touches the memory that must not be
 * gone yet.
 */
#include <gtest/gtest.h>
#include <random>

#include "base/container/Context.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/Subject.h"

namespace varnholt {
namespace {

// A game in which anything may happen inside anything: clicks, ticks, timers and values reload the savegame,
// sell ships and end themselves, while whoever called them is still at work. What was freed too early or
// called too late shows under the address sanitizer.
struct Chance {
  explicit Chance(unsigned seed) : random(seed) {}
  bool OneIn(unsigned n) { return random() % n == 0; }
  std::mt19937 random;
};

struct Views {  // of the process: they outlive every controller
  Subject<Unit> click;
  std::string title;
};

struct Games {
  explicit Games(Context& root) : root(root) {}
  // The game goes before the savegame that is its parent. When this returns, both pointers hold
  // new contexts while the caller may still run inside an object of the old ones.
  void Reload() {
    ++reloads;
    if (game) Context::Drop(std::move(game));
    if (savegame) Context::Drop(std::move(savegame));
    Start();
  }
  void Start();
  Context& root;
  std::unique_ptr<Context> savegame, game;
  int reloads = 0;
};

struct Cash final : IDisposable {
  Cash(Scheduler& time, IDisposer& life) {
    time.Every(life, 10, 10, [this] { amount.Set(amount.Value() + 1); });
  }
  // Publishes one more value at disposal, so that whoever still listens is called in the middle of
  // the teardown.
  void Dispose() override { amount.Set(-1); }
  ReactiveProperty<double> amount{1};
};

struct Ship final {
  using Factory = varnholt::Factory<Ship(int id)>;
  Ship(int, Cash& cash, Games& games, Chance& chance, IDisposer& life) {
    cash.amount.Subscribe(life, [this, &games, &chance](double) {
      // Selling resets the pointer that the controller keeps to this ship, while the ship's own
      // callback is running. Buy sets onSold only after the constructor has returned, so a value
      // that arrives during the subscription can neither sell nor reload.
      if (onSold && chance.OneIn(60)) onSold();
      if (onSold && chance.OneIn(400)) games.Reload();
      name += "still whole";
    });
  }
  std::function<void()> onSold;
  std::string name = std::string(40, 's');
};

struct Controller final : IInitializable, ITickable {
  Controller(Views& views, Cash& cash, Scheduler& time, Games& games, Chance& chance,
             const Ship::Factory& makeShip, Context& context, IDisposer& life)
      : views(views),
        cash(cash),
        time(time),
        games(games),
        chance(chance),
        makeShip(makeShip),
        context(context),
        life(life),
        running(life) {}
  void Initialize() override {
    views.click.Subscribe(life, [this] {
      views.title = note;
      if (chance.OneIn(20)) games.Reload();
      note += "click";
      // After a reload this controller belongs to an ended context, and its factory must not be
      // asked for another ship.
      if (!context.Ended()) Buy();
    });
    cash.amount.Subscribe(life, [this](double amount) {
      // The amount starts at 1 and grows by one, so a reload from here is possible from the fifth
      // step on, at 6. The -1 of a disposed Cash never gets past the comparison.
      if (amount > 5 && chance.OneIn(300)) games.Reload();
      note = "cash";
    });
    Restart();
  }
  void Restart() {
    // Ends the timer whose callback may be the caller, then sets the next one on the same
    // lifecycle. The callback goes on to use its captured pointer after that.
    running.Reset();
    time.After(running, 5, [this] {
      Restart();
      note += "timer";
    });
  }
  void Buy() {
    ships.push_back(makeShip(int(ships.size())));
    // Captures the index, as push_back may move the elements. A sold ship leaves an empty slot and
    // nothing is erased, so the indexes of the others stay right.
    ships.back()->onSold = [this, i = ships.size() - 1] { ships[i].reset(); };
  }
  void Tick() override {
    if (chance.OneIn(200)) games.Reload();
    note += "tick";
  }
  Views& views;
  Cash& cash;
  Scheduler& time;
  Games& games;
  Chance& chance;
  const Ship::Factory& makeShip;
  Context& context;
  IDisposer& life;
  CustomLifecycle running;
  std::vector<std::shared_ptr<Ship>> ships;
  std::string note = std::string(40, 'n');
};

void Games::Start() {
  savegame = std::make_unique<Context>("Savegame", &root);
  savegame->Single<Cash>();
  savegame->Start();
  game = std::make_unique<Context>("Game", savegame.get());
  game->Makes<Ship>();
  game->Single<Controller>();
  game->Start();
}

TEST(Reload, IsPossibleFromInsideEverything) {
  for (unsigned seed = 1; seed <= 5; ++seed) {
    Chance chance(seed);
    Context root("GameRoot");
    root.Instance(chance);
    root.Single<Views>();
    root.Single<Scheduler>();
    root.Single<Games>();
    root.Start();
    Games& games = root.Get<Games>();
    const auto& views = root.Get<Views>();
    auto& scheduler = root.Get<Scheduler>();
    games.Start();
    for (int frame = 0; frame < 5000; ++frame) {
      scheduler.RunFrame(0.016);
      // Fetched anew for each frame, since a reload puts another context here.
      games.game->Tick();
      if (chance.OneIn(10)) views.click.OnNext();
    }
    EXPECT_GT(games.reloads, 20);
    Context::Drop(std::move(games.game));
    Context::Drop(std::move(games.savegame));
    // Scheduler and views live on in the root, so a timer or click listener left behind by any of
    // the dropped games would show here.
    EXPECT_EQ(scheduler.Waiting(), 0u);
    EXPECT_FALSE(views.click.HasListeners());
  }
}

}  // namespace
}  // namespace varnholt
