/*
 * Hashes a short text into 128 bits. The constructor feeds a State with blocks of 32 bytes, then
 * with 16 more if they are there, then with the tail and the length; End() stirs once more and the
 * first two words are the result. The rotation counts and the order of steps are part of the
 * result: change one and the same text gets another hash.
 */
#include "base/random/SpookyHash.h"

#include <bit>
#include <cstring>
#include <stdexcept>

namespace varnholt {
namespace {

constexpr std::uint64_t kConst = 0xDEADBEEFDEADBEEF;

// Up to eight bytes as a number whose first byte counts least.
std::uint64_t Word(std::string_view text, std::size_t at) {
  std::uint64_t word = 0;
  // Bytes past the end count as zero, so a start beyond the text gives 0.
  for (std::size_t i = 0; i < 8 && at + i < text.size(); ++i)
    word |= std::uint64_t{static_cast<unsigned char>(text[at + i])} << 8 * i;
  return word;
}

struct State {
  std::uint64_t h[4] = {0, 0, kConst, kConst};

  void Take(std::uint64_t first, std::uint64_t second) {
    constexpr int turns[] = {50, 52, 30, 41, 54, 48, 38, 37, 62, 34, 5, 36};
    h[2] += first;
    h[3] += second;
    // The roles move on by one word each round, so in twelve rounds each word plays each role
    // three times.
    for (std::size_t i = 0; i < std::size(turns); ++i) {
      std::uint64_t &a = h[(i + 2) % 4], &b = h[(i + 3) % 4], &c = h[i % 4];
      a = std::rotl(a, turns[i]) + b;
      c ^= a;
    }
  }
  void End() {
    constexpr int turns[] = {15, 52, 26, 51, 28, 9, 47, 54, 32, 25, 63};
    for (std::size_t i = 0; i < std::size(turns); ++i) {
      std::uint64_t &a = h[(i + 2) % 4], &b = h[(i + 3) % 4];
      b ^= a;
      a = std::rotl(a, turns[i]);
      b += a;
    }
  }
};

}  // namespace

SpookyHash::SpookyHash(std::string_view text) {
  if (text.size() >= 192) throw std::length_error("Longer texts are hashed in another way");
  State state;
  std::size_t at = 0;
  for (; text.size() - at >= 32; at += 32) {
    state.Take(Word(text, at), Word(text, at + 8));
    state.h[0] += Word(text, at + 16);
    state.h[1] += Word(text, at + 24);
  }
  if (text.size() - at >= 16) {
    state.Take(Word(text, at), Word(text, at + 8));
    at += 16;
  }
  const bool isOver = at == text.size();
  state.h[2] += isOver ? kConst : Word(text, at);
  // The tail has at most 15 bytes, so the top byte of its second word is free for the length,
  // which is below 192. For 40 bytes, 8 are left: they go into h[2], and h[3] gets only 40 << 56.
  state.h[3] += (isOver ? kConst : Word(text, at + 8)) + (std::uint64_t{text.size()} << 56);
  state.End();
  High = state.h[0];
  Low = state.h[1];
}

}  // namespace varnholt
