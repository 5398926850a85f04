/*
 * Writes log lines to stderr, with known keywords coloured when that is a terminal. Errors go to
 * Listener instead if one is set.
 */
#include "base/logging/LogConsole.h"

#include <cctype>
#include <unistd.h>
#include <utility>

namespace varnholt {
namespace {

// Keywords and their terminal colours, of 256.
constexpr std::pair<std::string_view, int> kColors[] = {
    {"true", 40}, {"false", 160}, {"DataPlatform", 172}, {"Ads", 45},    {"IAP", 163},  {"Savegame", 184},
    {"Time", 71}, {"Cloud", 33},  {"Friend", 180},       {"Fatal", 203}, {"GAME", 203},
};
// Longer lines stay plain, as colouring tries the keywords at every position.
constexpr std::size_t kLongestColored = 1000;

// Bytes from 0x80 up count as parts of a word, so a keyword next to a non-ASCII UTF-8 letter is
// not taken for a whole word.
bool IsWord(char c) { return std::isalnum(static_cast<unsigned char>(c)) || c == '_' || c & 0x80; }

// Ignores case and wants whole words: "Ads" is found in "ads: ready" but not in "Loads". The
// length check comes first and keeps the comparison inside the line.
bool StartsWithWord(std::string_view line, std::size_t at, std::string_view word) {
  if (line.size() - at < word.size() || (at > 0 && IsWord(line[at - 1]))) return false;
  for (std::size_t i = 0; i < word.size(); ++i)
    if (std::tolower(line[at + i]) != std::tolower(word[i])) return false;
  return at + word.size() == line.size() || !IsWord(line[at + word.size()]);
}

}  // namespace

std::string LogConsole::Colorize(std::string_view line) {
  if (line.size() > kLongestColored) return std::string(line);
  std::string text;
  for (std::size_t at = 0; at < line.size();) {
    // Without a match one character is copied plain; colour 0 means that there was none.
    std::size_t length = 1;
    int color = 0;
    for (const auto& [word, itsColor] : kColors) {
      if (!StartsWithWord(line, at, word)) continue;
      length = word.size();
      color = itsColor;
      break;
    }
    if (color) text += "\x1b[38;5;" + std::to_string(color) + "m";
    text += line.substr(at, length);
    if (color) text += "\x1b[0m";
    at += length;
  }
  return text;
}

void LogConsole::WriteError(const std::string& message, const Exception& error) {
  const std::string line = error ? message + "\n" + error.Message() : message;
  // The listener replaces the console output and gets the line without colours.
  Listener ? Listener(line) : Write(line);
}

void LogConsole::Write(const std::string& line) {
  // One call for the whole line, so that lines of different threads don't mix.
  const std::string text = (isatty(STDERR_FILENO) ? Colorize(line) : line) + "\n";
  // A failed or partial write is ignored; the variable only takes the result.
  [[maybe_unused]] const ssize_t written = write(STDERR_FILENO, text.data(), text.size());
}

}  // namespace varnholt
