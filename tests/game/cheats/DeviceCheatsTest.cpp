#include "game/cheats/CheatConsole.h"
#include "game/cheats/LocalizationCheatsContainer.h"
#include "game/cheats/SafeAreaCheatContainer.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

class DeviceCheatsTest : public PanelsOnScreen {
 protected:
  DeviceCheatsTest() {
    _engine.stage.SetUnsafe({.bottom = 7, .top = 30});
    _game.Instance(_console);
    _game.Single<LocalizationCheatsContainer>().AtOnce();
    _game.Single<SafeAreaCheatContainer>().AtOnce();
    Start();
  }
  ~DeviceCheatsTest() override { _game.End(); }
  std::string Read(const std::string& option) { return _console.Find(option).read(); }
  void Set(const std::string& option, const std::string& value = "") { _console.Find(option).Set(value); }
  const std::string& Language() const { return _words.Language().Value(); }

  CheatConsole _console;
};

TEST_F(DeviceCheatsTest, TheLanguageChangesAgainAndAgain) {
  const std::string cheats = "LocalizationCheatsContainer/";
  Set(cheats + "SetGerman");
  EXPECT_EQ(Language(), "de");
  Set(cheats + "SetEnglish");
  EXPECT_EQ(Language(), "en");
  Wait(2);
  EXPECT_EQ(Language(), "en");

  // From the first of all languages on, whichever was spoken before
  Set(cheats + "LocaleCycling", "on");
  const std::vector<std::string> all = _words.Languages();
  Wait(0.4);
  EXPECT_EQ(Language(), "en");
  for (std::size_t next = 1; next < 4; ++next) {
    Wait(next == 1 ? 0.2 : 0.5);
    EXPECT_EQ(Language(), all[next % all.size()]);
  }
  Set(cheats + "LocaleCycling", "off");
  const std::string last = Language();
  Wait(0.6);
  EXPECT_EQ(Language(), last);
}

TEST_F(DeviceCheatsTest, PretendACameraAndAHomeBar) {
  const std::string cheats = "SafeAreaCheatContainer/", top = cheats + "CurrentTopSafeArea",
                    bottom = cheats + "CurrentBottomSafeArea";
  EXPECT_EQ(Read(top) + " " + Read(bottom), "30 7");
  Set(cheats + "SetIphone11ProMax");
  EXPECT_EQ(Read(top) + " " + Read(bottom), "100 75");
  Set(cheats + "ResetSafeArea");
  EXPECT_EQ(Read(top) + " " + Read(bottom), "30 7");
  Set(bottom, "40");
  EXPECT_EQ(Read(top) + " " + Read(bottom), "100 40") << "what was pretended last is remembered";
  _game.End();
  EXPECT_EQ(_engine.stage.Unsafe().top, 30);
}

}  // namespace
}  // namespace varnholt
