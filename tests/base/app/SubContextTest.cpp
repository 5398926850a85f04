#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/app/SubContextFactory.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

struct Diary final : IMVPLogger {
  using Interfaces = Serves<IMVPLogger, Diary>;
  void Log(LogLevel, const std::string& message, const Exception& error) override {
    lines.push_back(message + ": " + error.Message());
  }
  std::vector<std::string> lines;
};

// Writes down what happens to it.
struct Part : IInitializable, ITickable, IDisposable {
  Part(std::string name, Diary& diary) : name(std::move(name)), diary(diary) {}
  void Initialize() override { diary.lines.push_back(name + " starts"); }
  void Tick() override { diary.lines.push_back(name + " ticks"); }
  void Dispose() override { diary.lines.push_back(name + " ends"); }
  std::string name;
  Diary& diary;
};

class SubContextTest : public testing::Test {
 protected:
  SubContextTest() : _diary(_game.Get<Diary>()) {}

  struct Game : Context {
    explicit Game(IDispatcher& dispatcher) : Context("Game") {
      Instance(dispatcher);
      Single<Diary>();
      Single<Subject<Unit>>();  // clicks
      BindDisposers(*this);
      Start();
    }
  };
  ReactiveDispatcher _dispatcher;
  Game _game{_dispatcher};
  Diary& _diary;
  ISubContextFactory& _factory = _game.Get<ISubContextFactory>();
};

TEST_F(SubContextTest, RunsWhatItIsGivenAndWhatItBinds) {
  struct ShipInstaller {
    explicit ShipInstaller(Part& state) : state(state) {}
    void Install(Context& context) { context.Single<Part>(state.name + "'s ship"); }
    Part& state;
  };
  const auto ship = _factory.Create<ShipInstaller>(_game.Lifetime(), std::make_shared<Part>("Anna", _diary));
  OnDisposal(ship->Afterwards(), [&] { _diary.lines.push_back("added ends"); });
  _dispatcher.Update.OnNext();
  ship->Dispose();
  ship->Dispose();
  OnDisposal(ship->Afterwards(), [&] { _diary.lines.push_back("late ends"); });
  _dispatcher.Update.OnNext();
  EXPECT_THAT(_diary.lines,
              ElementsAre("Anna starts", "Anna's ship starts", "Anna ticks", "Anna's ship ticks", "Anna ends",
                          "Anna's ship ends", "added ends", "late ends"));
}

struct Captain {
  char name[200];
};
struct Crew : IInitializable {
  Crew(Captain&, ISubContext&, const Part&) {}
  void Initialize() override { ADD_FAILURE() << "it started"; }
};
struct CrewInstaller {
  void Install(Context& context) { context.Single<Crew>(); }
};

TEST_F(SubContextTest, IsCheckedWithoutBeingMade) {
  EXPECT_THAT((CheckSubContext<CrewInstaller, Captain, Part>(_game)), ElementsAre());
  EXPECT_THAT(
      CheckSubContext<CrewInstaller>(_game),
      testing::UnorderedElementsAre("Captain is not bound in CrewInstaller\n  needed by Crew (CrewInstaller)",
                                    "Part is not bound in CrewInstaller\n  needed by Crew (CrewInstaller)"));
}

TEST_F(SubContextTest, EndsWhenItsStartFails) {
  struct Aground : IInitializable {
    explicit Aground(Part&) {}
    void Initialize() override { throw std::runtime_error("aground"); }
  };
  struct FailingInstaller {
    void Install(Context& context) {
      context.Single<Part>("part");
      context.Single<Aground>();
    }
  };
  EXPECT_THROW(_factory.Create<FailingInstaller>(_game.Lifetime()), std::runtime_error);
  _dispatcher.Update.OnNext();
  EXPECT_THAT(_diary.lines, ElementsAre("part starts", "part ends"));
}

TEST_F(SubContextTest, OutlivesAnErrorOfItsInstaller) {
  struct HalfInstaller {
    void Install(Context& context) {
      context.Single<Part>("half");
      throw std::runtime_error("no view");
    }
  };
  const auto half = _factory.Create<HalfInstaller>(_game.Lifetime());
  EXPECT_FALSE(half->Ended());
  EXPECT_THAT(_diary.lines,
              ElementsAre(testing::MatchesRegex(".*HalfInstaller failed.*: no view"), "half starts"));
}

// A battle with a small context for each of its two ships. A click on a ship ends what `ends` says, in the
// middle of that ship's own callback.
struct Fight {
  enum class Ends { Ship, Battle, Game };
  Ends ends;
  Context& game;
};
struct FightingShip : Part {
  FightingShip(Diary& diary, Fight& fight, Subject<Unit>& clicks, ISubContext& me, IDisposer& life)
      : Part("ship", diary) {
    clicks.Subscribe(life, [this, &fight, &me] {
      this->diary.lines.push_back("click");
      if (fight.ends == Fight::Ends::Ship) me.Dispose();
      if (fight.ends == Fight::Ends::Battle) battle->Dispose();
      if (fight.ends == Fight::Ends::Game) fight.game.End();
      name += " is still whole";
      EXPECT_TRUE(me.Ended());
    });
  }
  static inline ISubContext* battle = nullptr;
};
struct FightingShipInstaller {
  void Install(Context& context) { context.Single<FightingShip>(); }
};
struct Battle : Part {
  Battle(Diary& diary, ISubContextFactory& factory, ISubContext& me, IDisposer& life)
      : Part("battle", diary) {
    FightingShip::battle = &me;
    for (int i = 0; i < 2; ++i) factory.Create<FightingShipInstaller>(life);
  }
};
struct BattleInstaller {
  void Install(Context& context) { context.Single<Battle>(); }
};

TEST_F(SubContextTest, MayEndInsideItsOwnCallback) {
  const std::pair<Fight::Ends, std::vector<std::string>> cases[] = {
      {Fight::Ends::Ship, {"click", "ship ends", "click", "ship ends"}},
      {Fight::Ends::Battle, {"click", "ship ends", "ship ends", "battle ends"}},
      {Fight::Ends::Game, {"click", "ship ends", "ship ends", "battle ends"}},
  };
  for (const auto& [ends, expected] : cases) {
    Game game(_dispatcher);
    Fight fight{ends, game};
    const Subject<Unit> clicks = game.Get<Subject<Unit>>();
    game.Get<ISubContextFactory>().Create<BattleInstaller>(game.Lifetime(), fight);
    auto& lines = game.Get<Diary>().lines;
    std::vector<std::string> heard;
    lines.clear();
    {
      const CallbackScope tap;
      clicks.OnNext();
      heard = lines;
    }
    EXPECT_EQ(heard, expected);
  }
}

}  // namespace
}  // namespace varnholt
