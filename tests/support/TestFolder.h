#pragma once
#include <filesystem>
#include <string>
#include <unistd.h>

namespace varnholt {

// An empty folder of this test alone, for tests run side by side. It goes with the test.
class TestFolder : public std::filesystem::path {
 public:
  TestFolder()
      : path(std::filesystem::temp_directory_path() / ("varnholt-test-" + std::to_string(getpid()))) {
    std::filesystem::remove_all(*this);
    std::filesystem::create_directories(*this);
  }
  ~TestFolder() { std::filesystem::remove_all(*this); }
  TestFolder(const TestFolder&) = delete;
};

}  // namespace varnholt
