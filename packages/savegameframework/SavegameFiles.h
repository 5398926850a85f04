#pragma once
#include <chrono>
#include <condition_variable>
#include <filesystem>
#include <functional>
#include <map>
#include <mutex>
#include <set>
#include <string>
#include <thread>

namespace varnholt {

// The savegame and its backup on the disk. One worker packs and writes them in the order asked for; of two
// texts for the same file that both wait only the newer one is written. Whatever moment the game ends at,
// each file holds one whole savegame.
class SavegameFiles {
 public:
  // `onError` is called on the worker.
  SavegameFiles(const std::filesystem::path& folder, std::function<void(const std::exception&)> onError);
  ~SavegameFiles();  // writes what still waits

  const std::filesystem::path& Main() const { return _main; }
  const std::filesystem::path& Backup() const { return _backup; }

  // `onEnd` is called on the worker, and told whether the disk has taken the text; never when a newer one
  // takes its place.
  void Write(const std::filesystem::path& file, std::function<std::string()> text,
             std::function<void(bool)> onEnd = {});
  void Flush();                                      // returns when nothing waits any longer
  bool FlushWithin(std::chrono::milliseconds time);  // or when the disk takes too long: false
  // Keeps a file that can't be loaded beside the others, each under a name of its own, for whoever may mend
  // it. Until that succeeds nothing is written over it.
  void SetAside(const std::filesystem::path& file);
  // The same for one that the disk doesn't give: only its name changes. Throws when even that fails.
  void MoveAside(const std::filesystem::path& file);

 private:
  struct Order {
    std::function<std::string()> text;
    std::function<void(bool)> onEnd;
  };
  void Work();
  static void KeepAside(const std::filesystem::path& file);

  std::filesystem::path _main, _backup;
  std::function<void(const std::exception&)> _onError;
  std::mutex _mutex;
  std::condition_variable _changed;
  std::map<std::filesystem::path, Order> _waiting;
  std::set<std::filesystem::path> _notYetAside;
  bool _writing = false, _ending = false;
  std::thread _worker;
};

}  // namespace varnholt
