#include "engine/storage/Files.h"

#include <atomic>
#include <cerrno>
#include <cstdint>
#include <cstring>
#include <fcntl.h>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <unistd.h>

namespace varnholt {
namespace {

constexpr std::uintmax_t kLargest = 64 << 20;  // a damaged one must not fill the memory

// Of this thread: what a worker was asked to write before the cut is written by then.
thread_local int cuts = 0;

std::atomic<bool> failing = false, failsForGood = false;
std::atomic<int> operationsLeft = 0;

// Asked before each thing that is done with the disk.
bool DiskFails() {
  if (!failing) return false;
  const int left = --operationsLeft;
  if (left > 0 || (left < 0 && !failsForGood)) return false;
  errno = EIO;
  return true;
}

[[noreturn]] void Fail(const std::filesystem::path& file, const char* what) {
  throw std::runtime_error(file.string() + " can't be " + what + ": " + std::strerror(errno));
}

// On the disk, if it shall be sure of that, and closes it.
void WriteAll(int out, const std::filesystem::path& file, std::string_view text, bool synced) {
  const off_t before = lseek(out, 0, SEEK_END);
  while (!text.empty()) {
    const bool full = DiskFails();  // it takes a part all the same
    const ssize_t written = write(out, text.data(), full ? text.size() / 2 : text.size());
    if (written < 0 && errno == EINTR) continue;
    if (written <= 0 || full) break;
    text.remove_prefix(static_cast<std::size_t>(written));
  }
  if (!text.empty() || (synced && (DiskFails() || fsync(out) != 0))) {
    const int reason = errno;
    if (!DiskFails()) [[maybe_unused]]
      const int half = ftruncate(out, before);
    close(out);
    errno = reason;
    Fail(file, "written");
  }
  close(out);
}

void Sync(const std::filesystem::path& place, int kind) {
  if (cuts > 0) return;
  const int in = open(place.c_str(), O_RDONLY | O_CLOEXEC | kind);
  const bool synced = in >= 0 && (fsync(in) == 0 || errno == EINVAL);  // some disks need none
  if (in >= 0) close(in);
  if (!synced) Fail(place, "written");
}

}  // namespace

std::string ReadFile(const std::filesystem::path& file) {
  std::error_code unknown;  // how large it is
  if (const auto size = file_size(file, unknown); !unknown && size > kLargest)
    throw std::runtime_error(file.string() + " is too large to be one of the game's files");
  // A disk that stumbles is asked again: what is taken for lost would soon be written over.
  for (int attempts = 3;;) {
    std::ifstream in(file, std::ios::binary);
    if (in && !DiskFails()) try {
        return {std::istreambuf_iterator<char>(in), {}};
      } catch (const std::ios_base::failure&) {  // errno says why
      }
    if (--attempts == 0 || errno == ENOENT) Fail(file, "read");
  }
}

void WriteFile(const std::filesystem::path& file, std::string_view text) {
  if (cuts > 0) return;
  if (DiskFails()) Fail(file, "written");
  std::filesystem::create_directories(file.parent_path());
  const std::filesystem::path fresh = file.string() + ".new";
  const int out = DiskFails() ? -1 : open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
  if (out < 0) Fail(fresh, "written");
  try {
    WriteAll(out, fresh, text, true);  // on the disk before it takes the old one's place
    MoveFile(fresh, file);
  } catch (...) {
    std::error_code unable;
    if (!DiskFails()) remove(fresh, unable);
    throw;
  }
}

void AppendFile(const std::filesystem::path& file, std::string_view text) {
  if (cuts > 0) return;
  const int out = DiskFails() ? -1 : open(file.c_str(), O_WRONLY | O_CREAT | O_APPEND | O_CLOEXEC, 0600);
  if (out < 0) Fail(file, "written");
  WriteAll(out, file, text, false);
}

void MoveFile(const std::filesystem::path& from, const std::filesystem::path& to) {
  if (cuts > 0) return;
  if (DiskFails()) Fail(to, "written");
  std::filesystem::rename(from, to);
}

void SyncFile(const std::filesystem::path& file) { Sync(file, 0); }
void SyncFolder(const std::filesystem::path& folder) { Sync(folder, O_DIRECTORY); }

void KeepFileAs(const std::filesystem::path& file, const std::filesystem::path& name) {
  if (cuts > 0) return;
  if (DiskFails()) Fail(name, "written");
  std::error_code unable;  // some disks give a file one name only
  create_hard_link(file, name, unable);
  if (unable) copy_file(file, name);
}

PowerCut::PowerCut() { ++cuts; }
PowerCut::~PowerCut() { --cuts; }

DiskFailure::DiskFailure(int operation, bool forGood) {
  operationsLeft = operation;
  failsForGood = forGood;
  failing = true;
}
DiskFailure::~DiskFailure() { failing = false; }
bool DiskFailure::Happened() const { return operationsLeft <= 0; }

}  // namespace varnholt
