#pragma once
#include <filesystem>
#include <string>
#include <string_view>

namespace varnholt {

// Throws, naming the file, when it can't be read.
std::string ReadFile(const std::filesystem::path& file);

// The file holds either the old text or the new one, whole, at whatever moment the game is killed.
void WriteFile(const std::filesystem::path& file, std::string_view text);

}  // namespace varnholt
