#pragma once
#include <filesystem>
#include <string>
#include <unistd.h>

namespace varnholt {

// An empty folder of this test alone, for tests run side by side. It goes with the test. Where there is room
// it lies in memory: the game waits for the disk after all that it writes, and these tests write a lot.
class TestFolder : public std::filesystem::path {
 public:
  TestFolder() : path(Place() / ("varnholt-test-" + std::to_string(getpid()))) {
    std::filesystem::remove_all(*this);
    std::filesystem::create_directories(*this);
  }
  ~TestFolder() { std::filesystem::remove_all(*this); }
  TestFolder(const TestFolder&) = delete;

 private:
  static path Place() {
    std::error_code none;
    const std::filesystem::space_info memory = std::filesystem::space("/dev/shm", none);
    return !none && memory.available >> 30 > 0 ? "/dev/shm" : std::filesystem::temp_directory_path();
  }
};

}  // namespace varnholt
