// Plays all sounds from formulas and writes them down: sound FOLDER
#include <exception>
#include <fmt/format.h>

#include "tools/sound/Effects.h"
#include "tools/sound/Music.h"

namespace varnholt::sound {
namespace {

// What answers a finger is equally loud, and the music stays well below it.
constexpr double kEffects = -20, kMusic = -27;

void Write(const std::filesystem::path& folder, const char* name, std::vector<Wave> ears, double moment,
           double loudness) {
  SetLoudness(ears, moment, loudness);
  fmt::print("{:7} {:6.2f} s  {:5.1f} dB  peak {:.2f}\n", name, double(ears[0].size()) / kRate,
             Loudness(ears, moment), Peak(ears));
  WriteWav(folder / fmt::format("{}.wav", name), ears);
}

}  // namespace
}  // namespace varnholt::sound

int main(int count, char** arguments) {
  using namespace varnholt::sound;
  if (count != 2) {
    fmt::print(stderr, "Usage: sound FOLDER\n");
    return 2;
  }
  try {
    const std::filesystem::path folder = arguments[1];
    std::filesystem::create_directories(folder);
    Write(folder, "tap", {Tap()}, 0.1, kEffects);
    Write(folder, "locked", {Locked()}, 0.1, kEffects);
    Write(folder, "coin", {Coin()}, 0.1, kEffects);
    Write(folder, "panel", {Panel()}, 0.1, kEffects);
    Write(folder, "upgrade", {Upgrade()}, 0.1, kEffects);
    Write(folder, "bell", {Bell()}, 0.1, kEffects);
    Write(folder, "reward", {Reward()}, 0.1, kEffects);
    Write(folder, "surf", {Surf()}, 0.1, kEffects - 4);
    Write(folder, "rattle", {Rattle()}, 0.1, kEffects - 2);
    Write(folder, "lid", {Lid()}, 0.1, kEffects);
    Write(folder, "card", {Card()}, 0.1, kEffects - 2);
    Write(folder, "music", Music(), 3, kMusic);
  } catch (const std::exception& error) {
    fmt::print(stderr, "The sounds could not be written: {}\n", error.what());
    return 1;
  }
}
