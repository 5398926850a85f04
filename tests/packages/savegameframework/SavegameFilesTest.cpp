/*
 * Holds back the text of a write to show that FlushWithin gives up after its time, while Flush
 * stays until the file is written.
 */
#include <future>
#include <gtest/gtest.h>

#include "engine/storage/Files.h"
#include "packages/savegameframework/SavegameFiles.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(SavegameFiles, NobodyWaitsForADiskThatHangs) {
  const TestFolder folder;
  std::promise<std::string> disk;
  SavegameFiles files(folder, [](const std::exception& error) { ADD_FAILURE() << error.what(); });
  files.Write(files.Main(), [text = disk.get_future().share()] { return text.get(); });
  EXPECT_FALSE(files.FlushWithin(std::chrono::milliseconds(20)));
  // From here on get() returns; before that, Flush would have had nothing to finish.
  disk.set_value("island");
  files.Flush();
  EXPECT_EQ(ReadFile(files.Main()), "island");
}

}  // namespace
}  // namespace varnholt
