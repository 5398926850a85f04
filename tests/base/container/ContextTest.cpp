#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "base/reactive/ReactiveProperty.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

struct Diary {
  std::vector<std::string> lines;
};
struct IShips {
  virtual ~IShips() = default;
  virtual int Count() = 0;
};
struct IShipsData {
  virtual ~IShipsData() = default;
  virtual int Data() = 0;
};
struct ISaver {
  virtual ~ISaver() = default;
  virtual std::string Name() = 0;
};
struct INothing {
  virtual ~INothing() = default;
};
struct Ships final : IShips, IShipsData {
  using Interfaces = Serves<IShips, IShipsData>;
  int Count() override { return 3; }
  int Data() override { return 4; }
};
struct Saver final : ISaver {
  using Interfaces = Serves<ISaver>;
  Saver(int seconds, const std::string& place, Diary&) : name(place + std::to_string(seconds)) {}
  std::string Name() override { return name; }
  std::string name;
};
struct Timer final {
  explicit Timer(IDisposer& life) : life(life) {}
  IDisposer& life;
};

std::string ErrorOf(const auto& f) {
  try {
    f();
  } catch (const std::exception& error) {
    return error.what();
  }
  return "no error";
}

TEST(Context, FillsConstructorsWithAllKindsOfWishes) {
  struct Hud {
    Hud(const std::string& title, IShips& ships, INothing* nobody, Lazy<IShipsData> data, All<ISaver> savers,
        std::shared_ptr<Timer> first, std::shared_ptr<Timer> second)
        : text(title + std::to_string(ships.Count() + data->Data())) {
      for (auto& saver : savers) text += " " + saver.Name();
      if (!nobody && first && second && first != second) text += ".";
    }
    std::string text;
  };
  Diary diary;
  Context root("GameRoot");
  root.Instance(diary);
  root.Single<Ships>();
  root.Each<Timer>();
  for (const int seconds : {10, 15}) root.Single<Saver>(seconds, "disk");
  root.Start();
  Context game("Game", &root);
  game.Single<Saver>(120, std::string("cloud"));
  game.Single<Hud>("Fleet ");
  EXPECT_THAT(game.Check(), ElementsAre());
  game.Start();
  EXPECT_EQ(game.Get<Hud>().text, "Fleet 7 disk10 disk15 cloud120.");
  EXPECT_EQ(&game.Get<IShips>(), &root.Get<IShips>());
}

TEST(Context, BindsAsTheInstallerSays) {
  Context context("Game");
  context.Single<Ships>().As<IShipsData>();
  struct OtherShips final : IShips {
    int Count() override { return 8; }
  } others;
  context.From([&others](IShipsData&) -> IShips& { return others; });
  context.From([](IShips& ships) { return std::make_unique<std::string>(ships.Count(), 'x'); });
  EXPECT_THAT(context.Check(), ElementsAre());
  context.Start();
  EXPECT_EQ(context.Get<IShipsData>().Data(), 4);
  EXPECT_EQ(&context.Get<IShips>(), &others);
  EXPECT_EQ(context.Get<std::string>(), "xxxxxxxx");
  EXPECT_EQ(ErrorOf([&] { context.Get<Ships>(); }), "Ships is not bound in Game");
}

struct Member : IInitializable, ITickable, IDisposable {
  Member(std::string name, Diary& diary) : name(std::move(name)), diary(diary) { Write("made"); }
  ~Member() override { Write("gone"); }
  void Initialize() override { Write("initialized"); }
  void Tick() override { Write("ticked"); }
  void Dispose() override { Write("disposed"); }
  void Write(const std::string& what) { diary.lines.push_back(name + " " + what); }
  std::string name;
  Diary& diary;
};

TEST(Context, StartsInBindingOrderAndEndsInTwoSteps) {
  struct AtOnce {
    explicit AtOnce(Diary& diary) { diary.lines.push_back("at once"); }
  };
  struct Unasked {
    explicit Unasked(Diary& diary) { diary.lines.push_back("never"); }
  };
  Diary diary;
  Context context("Game");
  context.Instance(diary);
  context.Adopt(std::make_shared<Member>("given", diary));
  context.Single<Unasked>();
  context.Single<Member>("b");
  context.Single<AtOnce>().AtOnce();
  Member lent("lent", diary);
  context.Instance(lent);
  OnDisposal(context.Lifetime(), [&] { diary.lines.push_back("silent"); });
  diary.lines.clear();
  context.Start();
  context.Tick();
  context.End();
  context.Tick();
  EXPECT_THAT(diary.lines,
              ElementsAre("b made", "at once", "given initialized", "b initialized", "given ticked",
                          "b ticked", "silent", "given disposed", "b disposed", "b gone", "given gone"));
}

TEST(Context, OneErrorAtTheStartDoesNotStopTheOthers) {
  struct Broken : IInitializable {
    void Initialize() override { throw std::runtime_error("a leak"); }
  };
  Diary diary;
  Context context("Game");
  context.Instance(diary);
  context.Single<Broken>();
  context.Single<Member>("b");
  const ExpectErrors errors;
  context.Start();
  context.Tick();
  EXPECT_THAT(errors.Texts(), ElementsAre("a leak"));
  EXPECT_THAT(diary.lines, ElementsAre("b made", "b initialized", "b ticked"));
}

struct Harbour {
  struct Surroundings {
    IShips& ships;
    Diary& diary;
  };
  Harbour(IDisposer&, const Surroundings& around) : ships(around.ships.Count()) {}
  int ships;
};

TEST(Context, BindsWhatAClassSaysItHasAroundIt) {
  Diary diary;
  Context context("Game");
  context.Instance(diary);
  context.Single<Ships>();
  context.Single<Harbour>();
  EXPECT_EQ(context.Get<Harbour>().ships, 3);

  Context other("Other", &context);
  other.Single<Harbour>();
  other.Single<Harbour::Surroundings>();  // nothing is bound twice by that
  EXPECT_THAT(other.Check(), ElementsAre());
}

TEST(Context, NamesListenersThatNobodyWouldMake) {
  struct Listener {
    Listener(IDisposer&, IShips&) {}
  };
  struct Needed : Listener {
    using Listener::Listener;
  };
  struct Needs {
    Needs(Diary&, Needed&) {}
  };
  Diary diary;
  Context root("GameRoot"), game("Game", &root);
  root.Instance(diary);
  root.Single<Ships>();
  root.Each<Timer>();
  root.Single<Needed>();
  game.Single<Needs>();
  game.Single<Listener>();
  EXPECT_THAT(game.Check(), ElementsAre());
  EXPECT_THAT(root.Check(), ElementsAre());
  EXPECT_THAT(game.Forgotten(), ElementsAre(HasSubstr("Listener")));
  EXPECT_THAT(root.Forgotten(), ElementsAre());
}

struct NeedsNothing {
  NeedsNothing(Diary&, INothing&) {}
};
struct Middle {
  explicit Middle(NeedsNothing&) {}
};
struct Second;
struct First {
  explicit First(Second&) {}
};
struct Second {
  Second(Diary&, First&) {}
};
struct Odd {
  using Factory = varnholt::Factory<Odd(std::string, IShips&)>;
  Odd(std::string, IShips&, Diary&, INothing&) {}
};

TEST(Context, TellsWhoNeededWhatIsMissing) {
  Diary diary;
  Context context("Game");
  context.Instance(diary);
  context.Single<NeedsNothing>();
  context.Single<Middle>();
  context.Single<First>();
  context.Single<Second>();
  context.Makes<Odd>();
  const std::string missing = "INothing is not bound in Game\n  needed by NeedsNothing (Game)";
  const std::string circle =
      "Circle: First needs itself\n  needed by Second (Game)\n  needed by First (Game)";
  EXPECT_THAT(
      context.Check(),
      ElementsAre(missing, circle, HasSubstr("INothing is not bound in Game\n  needed by Factory<Odd")));
  EXPECT_EQ(ErrorOf([&] { context.Get<Middle>(); }), missing + "\n  needed by Middle (Game)");
  EXPECT_EQ(ErrorOf([&] { context.Get<First>(); }), circle);
}

TEST(Context, RefusesRequestsThatDoNotFitTheBinding) {
  struct WantsOne {
    WantsOne(Diary&, ISaver&) {}
  };
  struct WantsSame {
    WantsSame(Diary&, Timer&) {}
  };
  struct WantsNew {
    WantsNew(Diary&, std::shared_ptr<Diary>) {}
  };
  const auto faultOf = [](const auto& bind) {
    Diary diary;
    Context context("Game");
    context.Instance(diary);
    context.Single<Saver>(1, "disk");
    context.Single<Saver>(2, "disk");
    context.Each<Timer>();
    bind(context);
    const std::vector<std::string> faults = context.Check();
    EXPECT_EQ(faults.size(), 1u);
    EXPECT_EQ(ErrorOf([&] { context.Start(); }), faults[0]);
    return faults[0];
  };
  EXPECT_THAT(faultOf([](Context& c) { c.Single<WantsOne>().AtOnce(); }),
              HasSubstr("ISaver is bound 2 times in Game"));
  EXPECT_THAT(faultOf([](Context& c) { c.Single<WantsSame>().AtOnce(); }), HasSubstr("ask for a shared_ptr"));
  EXPECT_THAT(faultOf([](Context& c) { c.Single<WantsNew>().AtOnce(); }),
              HasSubstr("not bound as made for each"));
}

TEST(Context, InstallersSeeWhatIsBoundAboveThem) {
  struct Counted {
    explicit Counted(int count) : count(count) {}
    int count;
  };
  struct CountInstaller {
    CountInstaller(int factor, IShips& ships) : count(factor * ships.Count()) {}
    void Install(Context& context) { context.Single<Counted>(count); }
    int count;
  };
  Diary diary;
  Context context("Game");
  context.Instance(diary);
  EXPECT_THAT(ErrorOf([&] { context.Install<CountInstaller>(2); }), HasSubstr("IShips is not bound"));
  context.Single<Ships>();
  context.Install<CountInstaller>(2);
  EXPECT_EQ(context.Get<Counted>().count, 6);

  struct Savers {
    Savers(All<ISaver>, Diary&) {}
  };
  context.Single<Savers>();
  context.Single<Saver>(1, "disk");
  context.Get<Savers>();
  EXPECT_THAT(ErrorOf([&] { context.Single<Saver>(2, "disk"); }), HasSubstr("after somebody asked for all"));
}

struct Cash {
  ReactiveProperty<double> amount{1};
};
struct Ship {
  using Factory = varnholt::Factory<Ship(int id)>;
  Ship(int id, Cash& cash, IDisposer& life, std::shared_ptr<Timer> timer) : id(id), timer(std::move(timer)) {
    cash.amount.Subscribe(life, [this](double) {
      ++heard;
      if (onCash) onCash();
      name += "still whole";
    });
  }
  static inline int heard = 0;
  int id;
  std::shared_ptr<Timer> timer;
  std::function<void()> onCash;
  std::string name = std::string(40, 's');
};

TEST(Context, WhatIsMadeWhilePlayingHasALifeOfItsOwn) {
  Context game("Game");
  game.Single<Cash>();
  game.Each<Timer>();
  game.Makes<Ship>();
  game.Start();
  Cash& cash = game.Get<Cash>();
  const auto& make = game.Get<Ship::Factory>();
  Ship::heard = 0;
  {
    const auto sold = make(1);
    EXPECT_NE(&sold->timer->life, &game.Lifetime());
  }
  cash.amount.Set(2);
  EXPECT_EQ(Ship::heard, 1);  // on its subscription only

  auto ship = make(2);
  ship->onCash = [&] { ship.reset(); };
  cash.amount.Set(3);
  EXPECT_EQ(ship, nullptr);
  EXPECT_FALSE(cash.amount.HasListeners());

  {
    const CallbackScope tap;
    ship = make(3);
    const auto timer = ship->timer;
    ship.reset();
    EXPECT_TRUE(timer->life.Ended());
  }

  KeepWith(game.Lifetime(), make(3));
  const auto kept = make(4);
  game.End();
  EXPECT_TRUE(kept->timer->life.Ended());
  EXPECT_THAT(ErrorOf([&] { (void)game.Make<Ship>(5); }), HasSubstr("after Game ended"));
}

TEST(Context, EndsInsideItsOwnCallbacks) {
  struct Ends : IInitializable, IDisposable {
    Ends(bool inConstructor, Context& context, Lazy<Ships> ships) : context(context), ships(ships) {
      if (inConstructor) context.End();
      name += "still whole";
    }
    void Initialize() override {
      context.End();
      name += "and still";
    }
    void Dispose() override { EXPECT_EQ(ships.IfMade(), nullptr); }
    Context& context;
    Lazy<Ships> ships;
    std::string name = std::string(40, 'n');
  };
  for (const bool inConstructor : {true, false}) {
    Context context("Battle");
    context.Single<Ships>().As<Ships>();
    context.Single<Ends>(inConstructor);
    context.Start();
    EXPECT_TRUE(context.Ended());
  }
  Context context("Battle");
  context.Single<Ships>().As<Ships>();
  context.Single<Ends>(true);
  context.Get<Ends>();
}

}  // namespace
}  // namespace varnholt
