#include "game/cheats/CheatConsole.h"
#include "game/cheats/CheatsInstaller.h"
#include "game/economy/EnergyPersistence.h"
#include "game/shell/BuildKind.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class CheatsTest : public FleetGame {
 protected:
  // The console stays while savegames come and go.
  CheatsTest() {
    _root.Single<BuildKind>();
    InstallConsole(_root);
    Reload();
  }
  void Reload() {
    _cheats.reset();
    StartGame();
    _cheats = std::make_unique<Context>("Cheats", _game.get());
    InstallCheats(*_cheats);
    _cheats->Start();
  }
  CheatConsole& Console() { return _root.Get<CheatConsole>(); }
  std::string Read(const std::string& option) { return Console().Find(option).read(); }
  void Set(const std::string& option, const std::string& value) { Console().Find(option).Set(value); }
  void Press(const std::string& key) { Set(key, ""); }

  std::unique_ptr<Context> _cheats;
};

TEST_F(CheatsTest, SetTheBalancesOrChangeThemAsTheGameDoes) {
  Set("CurrenciesCheatsContainer/Cash", "5e6");
  EXPECT_EQ(Cash(), 5e6);
  EXPECT_EQ(Read("CurrenciesCheatsContainer/Cash"), "5000000");
  EXPECT_EQ(Remembered().StatisticsSavegame.GoldEarnedLifetime, 0);
  EXPECT_THROW(Set("CurrenciesCheatsContainer/Cash", "much"), std::runtime_error);

  const std::string change = "CurrenciesIncrementalCheatsContainer/";
  const double energy = Get<EnergyPersistence>().Amount().Value();
  Set(change + "ChangeCash", "-100");
  Set(change + "ChangeEnergy", "2.7");
  for (int press = 0; press < 2; ++press) Press(change + "Apply");
  EXPECT_EQ(Cash(), 5e6 - 200);
  EXPECT_EQ(Remembered().StatisticsSavegame.GoldSpentLifetime, 200);
  EXPECT_EQ(Get<EnergyPersistence>().Amount().Value(), energy + 4);
}

TEST_F(CheatsTest, TheConsoleOutlivesTheSavegame) {
  const std::size_t count = Console().Containers().size();
  EXPECT_GT(count, 0u);
  Set("CurrenciesCheatsContainer/Cash", "7");
  Reload();
  EXPECT_EQ(Console().Containers().size(), count);
  EXPECT_EQ(Read("CurrenciesCheatsContainer/Cash"), "7");
  _cheats->End();
  EXPECT_TRUE(Console().Containers().empty());
}

TEST(Cheats, PlayersHaveNone) {
  BuildKind players;
  players.IsDebug = false;
  Context root("GameRoot"), game("Game", &root);
  root.Instance<BuildKind>(players);
  InstallConsole(root);
  InstallCheats(game);
  root.Start();
  game.Start();  // whatever was bound would find nothing that it needs
  EXPECT_THROW(root.Get<CheatConsole>(), std::logic_error);
}

}  // namespace
}  // namespace varnholt
