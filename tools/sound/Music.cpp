#include "tools/sound/Music.h"

#include <array>
#include <cmath>
#include <sstream>
#include <string>

#include "tools/sound/Instruments.h"

namespace varnholt::sound {
namespace {

// One bar of the tune: what hums below it, and what is struck on each of its eight steps.
struct Measure {
  std::array<const char*, 3> chord;
  const char* tune;
};

constexpr std::array kTune = {
    Measure{{"G2", "D3", "B3"}, "D5 .  B4 .  G4 .  B4 ."},   //
    Measure{{"E2", "B2", "G3"}, "A4 .  G4 .  E4 .  .  ."},   //
    Measure{{"C3", "G3", "E4"}, "G4 .  A4 .  C5 .  B4 ."},   //
    Measure{{"D3", "A3", "F#4"}, "A4 .  .  .  .  .  D5 ."},  //
    Measure{{"G2", "D3", "B3"}, "D5 .  B4 .  G4 .  B4 ."},   //
    Measure{{"E2", "B2", "G3"}, "E5 .  D5 .  B4 .  .  ."},   //
    Measure{{"A2", "E3", "C4"}, "C5 .  B4 .  A4 .  G4 ."},   //
    Measure{{"D3", "A3", "F#4"}, "A4 .  .  .  .  .  .  ."},  //
    Measure{{"C3", "G3", "E4"}, "E5 .  .  D5 E5 .  G5 ."},   //
    Measure{{"G2", "D3", "B3"}, "D5 .  .  B4 D5 .  .  ."},   //
    Measure{{"A2", "E3", "C4"}, "C5 .  .  B4 C5 .  E5 ."},   //
    Measure{{"E2", "B2", "G3"}, "B4 .  .  .  .  .  .  ."},   //
    Measure{{"C3", "G3", "E4"}, "G4 .  A4 .  C5 .  E5 ."},   //
    Measure{{"D3", "A3", "F#4"}, "D5 .  C5 .  A4 .  B4 ."},  //
    Measure{{"G2", "D3", "B3"}, "G4 .  .  .  .  .  .  ."},   //
};
constexpr double kStep = 0.36, kBar = 8 * kStep;
constexpr double kSeconds = (kTune.size() + 1) * kBar;  // a bar of rest, then anew

// Waves run up the beach, never two alike, and all are back in the sea when the tune begins anew.
Wave Sea(std::uint32_t seed) {
  Wave deep = Noise(kSeconds, seed), foam = Noise(kSeconds, seed + 1);
  Soften(deep, 180);
  Soften(deep, 400);
  Soften(foam, 1800);
  for (std::size_t i = 0; i < deep.size(); ++i) {
    const double turn = kTurn / 2 * double(i) / double(deep.size());
    const double near = std::pow(std::sin(turn * 7), 2), far = std::pow(std::sin(turn * 4), 2);
    deep[i] = static_cast<float>(deep[i] * (near + far) + foam[i] * 0.1 * near * near * (0.3 + far));
  }
  return deep;
}

}  // namespace

std::vector<Wave> Music() {
  Wave bars(Samples(kSeconds)), hum(bars.size());
  for (std::size_t measure = 0; measure < kTune.size(); ++measure) {
    const double start = double(measure) * kBar;
    const auto& chord = kTune[measure].chord;
    for (const char* note : chord) Mix(hum, Hum(Hertz(note), kBar * 1.35), start, 0.1);
    // The left hand: low, high, middle, high.
    for (const int step : {0, 2, 4, 6})
      Mix(bars,
          Bar(Hertz(chord[step == 0   ? 0
                          : step == 4 ? 1
                                      : 2]),
              1.1),
          start + step * kStep, step ? 0.16 : 0.3);
    std::istringstream tune(kTune[measure].tune);
    std::string note;
    // No hand is as even as a clock.
    for (int step = 0; tune >> note; ++step)
      if (note != ".")
        Mix(bars, Bar(Hertz(note.c_str()), 1.6),
            start + step * kStep + 0.004 * double((step * 5 + measure * 3) % 4), step % 4 ? 0.38 : 0.46);
  }
  Soften(bars, 2600);
  std::vector<Wave> ears(2, bars);
  for (int ear = 0; ear < 2; ++ear) {
    Mix(ears[ear], hum, ear * 0.011, 1);
    Resound(ears[ear], ear, 0.3);
    Mix(ears[ear], Sea(20 + 7 * ear), 0, 0.8);
    RoundEnds(ears[ear], 0.01, kBar / 2);
  }
  return ears;
}

}  // namespace varnholt::sound
