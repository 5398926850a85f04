#include "engine/storage/Files.h"

#include <cerrno>
#include <cstring>
#include <fcntl.h>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <unistd.h>

namespace varnholt {
namespace {

// Of this thread: what a worker was asked to write before the cut is written by then.
thread_local int cuts = 0;

[[noreturn]] void Fail(const std::filesystem::path& file, const char* what) {
  throw std::runtime_error(file.string() + " can't be " + what + ": " + std::strerror(errno));
}

}  // namespace

std::string ReadFile(const std::filesystem::path& file) {
  std::ifstream in(file, std::ios::binary);
  if (!in) Fail(file, "read");
  std::string text{std::istreambuf_iterator<char>(in), {}};
  if (in.bad()) Fail(file, "read");
  return text;
}

void WriteFile(const std::filesystem::path& file, std::string_view text) {
  if (cuts > 0) return;
  std::filesystem::create_directories(file.parent_path());
  const std::filesystem::path fresh = file.string() + ".new";
  const int out = open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
  if (out < 0) Fail(fresh, "written");
  while (!text.empty()) {
    const ssize_t written = write(out, text.data(), text.size());
    if (written < 0 && errno == EINTR) continue;
    if (written <= 0) {
      close(out);
      Fail(fresh, "written");
    }
    text.remove_prefix(static_cast<std::size_t>(written));
  }
  // On the disk before it takes the old one's place.
  if (fsync(out) != 0) {
    close(out);
    Fail(fresh, "written");
  }
  close(out);
  MoveFile(fresh, file);
}

void MoveFile(const std::filesystem::path& from, const std::filesystem::path& to) {
  if (cuts == 0) std::filesystem::rename(from, to);
}
void RemoveFile(const std::filesystem::path& file) {
  if (cuts == 0) std::filesystem::remove(file);
}

PowerCut::PowerCut() { ++cuts; }
PowerCut::~PowerCut() { --cuts; }

}  // namespace varnholt
