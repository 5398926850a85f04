#include <SDL_mixer.h>
#include <atomic>
#include <chrono>
#include <cmath>
#include <cstdlib>
#include <gtest/gtest.h>
#include <optional>
#include <thread>

#include "engine/storage/Assets.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/shell/AudioService.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

std::atomic<int> loudest, blocks;

void Listen(void*, Uint8* bytes, int length) {
  const auto* samples = reinterpret_cast<const Sint16*>(bytes);
  for (int i = 0; i < length / 2; ++i) loudest = std::max(loudest.load(), std::abs(int{samples[i]}));
  ++blocks;
}

// The mixer works at its own pace, and on a busy machine it is late.
void AwaitBlocks(int count) {
  for (const int end = blocks + count; blocks < end;)
    std::this_thread::sleep_for(std::chrono::milliseconds(2));
}

// A phone whose loudspeaker can be measured, and which can be switched off and on.
struct AudioServiceTest : testing::Test {
  AudioServiceTest() {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    Start();
  }

  void Start() {
    service.reset();
    prefs.reset();
    store.emplace(file);
    prefs.emplace(*store);
    player.reset();
    player.emplace(Assets().Folder("sound"), false);
    ASSERT_TRUE(player->HasDevice());
    Mix_SetPostMix(Listen, nullptr);
    service.emplace(*player, *prefs);
    service->Initialize();
  }

  bool Heard() {
    AwaitBlocks(2);  // what was mixed before is through
    loudest = 0;
    AwaitBlocks(4);
    return loudest > 100;
  }
  bool HeardAfter(const std::string& sound) {
    player->PlaySfx(sound);
    return Heard();
  }

  const TestFolder folder;
  const std::filesystem::path file = folder / "preferences.json";
  std::optional<PreferenceStore> store;
  std::optional<PlayerPrefsService> prefs;
  std::optional<AudioPlayer> player;
  std::optional<AudioService> service;
};

TEST_F(AudioServiceTest, MusicAndSoundAreSwitchedByThemselvesAndRemembered) {
  EXPECT_TRUE(service->MusicEnabled());
  EXPECT_TRUE(service->SoundEnabled());
  EXPECT_TRUE(Heard());

  service->SetMusicEnabled(false);
  EXPECT_FALSE(Heard());
  EXPECT_TRUE(HeardAfter("tap"));

  service->SetSoundEnabled(false);
  EXPECT_FALSE(HeardAfter("tap"));

  Start();
  EXPECT_FALSE(service->MusicEnabled());
  EXPECT_FALSE(service->SoundEnabled());
  EXPECT_FALSE(Heard());
  EXPECT_FALSE(HeardAfter("tap"));

  service->SetMusicEnabled(true);
  EXPECT_EQ(player->Volume(SoundGroup::Music), 0);
  EXPECT_EQ(player->Volume(SoundGroup::Sound), -80);
  EXPECT_TRUE(Heard());
}

TEST_F(AudioServiceTest, SilenceForAVideoLeavesTheSwitchesAlone) {
  service->SetSoundEnabled(false);
  service->SetMuteAll(true);
  EXPECT_FALSE(Heard());
  EXPECT_TRUE(service->MusicEnabled());
  service->SetMuteAll(false);
  EXPECT_TRUE(Heard());
  EXPECT_TRUE(service->MusicEnabled());
  EXPECT_FALSE(service->SoundEnabled());
}

TEST_F(AudioServiceTest, NothingIsHeardInTheBackground) {
  player->Pause(true);
  EXPECT_FALSE(Heard());
  EXPECT_FALSE(HeardAfter("coin"));
  player->PlayMusic("panel");  // another tune
  EXPECT_FALSE(Heard());
  player->PlayMusic("music");
  player->Pause(false);
  EXPECT_TRUE(Heard());
}

}  // namespace
}  // namespace varnholt
