#pragma once
#include <filesystem>
#include <string>
#include <string_view>

namespace varnholt {

// Throws, naming the file, when it can't be read.
std::string ReadFile(const std::filesystem::path& file);

// The file holds either the old text or the new one, whole, at whatever moment the game is killed.
void WriteFile(const std::filesystem::path& file, std::string_view text);
// All of the text or none of it. A game that is killed keeps it; only SyncFile saves it from a power cut.
void AppendFile(const std::filesystem::path& file, std::string_view text);
void SyncFile(const std::filesystem::path& file);
void MoveFile(const std::filesystem::path& from, const std::filesystem::path& to);  // over what was there
// After this not even a power cut brings back what its files held before. It takes its time.
void SyncFolder(const std::filesystem::path& folder);
// What the file holds now gets a name of its own and keeps it, whatever is written into the file later.
void KeepFileAs(const std::filesystem::path& file, const std::filesystem::path& name);

// While one lives, nothing that this thread writes reaches the disk, as after a crash: whatever the game
// still does is lost.
class PowerCut {
 public:
  PowerCut();
  ~PowerCut();
  PowerCut(const PowerCut&) = delete;
};

// For tests: the disk fails at its n-th operation from here on, whichever thread asks for it; with `forGood`
// at all later ones as well, so that what stands on it is what a game killed at that moment leaves.
class DiskFailure {
 public:
  DiskFailure(int operation, bool forGood);
  ~DiskFailure();
  DiskFailure(const DiskFailure&) = delete;
  bool Happened() const;
};

}  // namespace varnholt
