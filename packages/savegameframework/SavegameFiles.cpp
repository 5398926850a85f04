#include "packages/savegameframework/SavegameFiles.h"

#include <string>
#include <utility>

#include "engine/storage/Files.h"

namespace varnholt {
namespace {

std::filesystem::path NameAside(const std::filesystem::path& file, int number) {
  return file.string() + ".damaged" + (number > 1 ? std::to_string(number) : "");
}

}  // namespace

SavegameFiles::SavegameFiles(const std::filesystem::path& folder,
                             std::function<void(const std::exception&)> onError)
    : _main(folder / "savegame.json"),
      _backup(folder / "savegame_bkp.json"),
      _onError(std::move(onError)),
      _worker([this] { Work(); }) {}

SavegameFiles::~SavegameFiles() {
  {
    std::lock_guard lock(_mutex);
    _ending = true;
  }
  _changed.notify_all();
  _worker.join();
}

void SavegameFiles::Write(const std::filesystem::path& file, std::function<std::string()> text,
                          std::function<void(bool)> onEnd) {
  {
    std::lock_guard lock(_mutex);
    _waiting[file] = {std::move(text), std::move(onEnd)};
  }
  _changed.notify_all();
}

void SavegameFiles::Flush() {
  std::unique_lock lock(_mutex);
  _changed.wait(lock, [this] { return _waiting.empty() && !_writing; });
}

bool SavegameFiles::FlushWithin(std::chrono::milliseconds time) {
  std::unique_lock lock(_mutex);
  return _changed.wait_for(lock, time, [this] { return _waiting.empty() && !_writing; });
}

void SavegameFiles::Work() {
  std::unique_lock lock(_mutex);
  while (true) {
    _changed.wait(lock, [this] { return _ending || !_waiting.empty(); });
    if (_waiting.empty()) return;
    const auto [file, order] = *_waiting.begin();
    _waiting.erase(_waiting.begin());
    _writing = true;
    const bool keepFirst = _notYetAside.contains(file);
    lock.unlock();
    bool kept = false, written = false;
    try {
      if (keepFirst) KeepAside(file);
      kept = true;
      WriteFile(file, order.text());
      if (order.onEnd) SyncFolder(file.parent_path());
      written = true;
    } catch (const std::exception& error) {
      _onError(error);
    }
    if (order.onEnd) order.onEnd(written);
    lock.lock();
    if (kept) _notYetAside.erase(file);
    _writing = false;
    _changed.notify_all();
  }
}

void SavegameFiles::SetAside(const std::filesystem::path& file) {
  try {
    KeepAside(file);
  } catch (const std::exception& error) {
    _onError(error);
    std::lock_guard lock(_mutex);
    _notYetAside.insert(file);
  }
}

void SavegameFiles::KeepAside(const std::filesystem::path& file) {
  std::error_code unknown;
  if (!exists(file, unknown) && !unknown) return;
  for (int number = 1;; ++number) {
    const std::filesystem::path aside = NameAside(file, number);
    if (!exists(aside)) return KeepFileAs(file, aside);
    if (equivalent(file, aside)) return;  // an earlier start has kept it already
  }
}

void SavegameFiles::MoveAside(const std::filesystem::path& file) {
  int number = 1;
  while (exists(NameAside(file, number))) ++number;
  MoveFile(file, NameAside(file, number));
}

}  // namespace varnholt
