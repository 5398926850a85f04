#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace varnholt {

// Which release of a package this is; previews come before it.
struct PackageVersion {
  std::uint32_t Major = 0, Minor = 0, Patch = 0, Preview = 0;
  bool IsPreview = false;
  bool operator==(const PackageVersion&) const = default;

  static constexpr PackageVersion Unknown() { return {0, 0, 0, 0, true}; }
  // 2.10.3 or 2.10.3-preview.7; none when there are fewer than three numbers.
  static std::optional<PackageVersion> Parse(std::string_view text);
  std::string ToString() const;
};

// The version of one of our own packages, by its identifier; servers are told which client talks to them.
std::optional<PackageVersion> VersionOfPackage(std::string_view identifier);

}  // namespace varnholt
