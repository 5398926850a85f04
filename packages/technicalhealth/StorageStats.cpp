#include "packages/technicalhealth/StorageStats.h"

namespace varnholt {

std::uintmax_t GetDirectorySize(const std::filesystem::path& folder) {
  std::uintmax_t bytes = 0;
  std::error_code gone;
  std::filesystem::recursive_directory_iterator files(
      folder, std::filesystem::directory_options::skip_permission_denied, gone);
  for (; files != std::filesystem::recursive_directory_iterator(); files.increment(gone)) {
    std::error_code missing;
    if (!files->is_regular_file(missing)) continue;
    if (const std::uintmax_t size = files->file_size(missing); !missing) bytes += size;
  }
  return bytes;
}

StorageStats::StorageStats(IDisposer& life, Worker& worker, ILogger& log,
                           const std::filesystem::path& persistentData, const Query& queryStorageStats) {
  worker.Run(queryStorageStats)
      .Then(
          life,
          [this](const std::vector<std::int64_t>& bytes) {
            if (bytes.size() < std::size(_android)) return;
            for (std::size_t i = 0; i < std::size(_android); ++i)
              _android[i] = static_cast<float>(bytes[i]) / 1'000'000;
          },
          [] {});  // not every phone tells
  worker.Run([persistentData] { return GetDirectorySize(persistentData); })
      .Then(
          life, [this](std::uintmax_t bytes) { _persistentData = static_cast<float>(bytes) / 1024 / 1024; },
          [&log](const Exception& error) {
            log.Error(error, "Unexpected Exception during GetDiskUsage-GetFiles():");
          });
}

}  // namespace varnholt
