#pragma once
#include <cstdint>

#include "tools/sound/Wave.h"

namespace varnholt::sound {

// The pitch of a note such as "G4" or "F#3"; A4 has 440 hertz.
double Hertz(const char* note);

// A wooden bar, struck with a soft mallet; it rings for so many seconds.
Wave Bar(double hertz, double ring);
// A small brass disc.
Wave Disc(double hertz, double ring);
// A hum without a beginning, as of an old harmonium in the next room.
Wave Hum(double hertz, double seconds);
// The same noise for the same seed.
Wave Noise(double seconds, std::uint32_t seed);

// The walls of a small wooden room answer. Each ear stands elsewhere in it.
void Resound(Wave& wave, int ear, double strength);

}  // namespace varnholt::sound
