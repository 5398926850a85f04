#include "game/shell/PackageVersion.h"

#include <algorithm>
#include <charconv>
#include <fmt/format.h>
#include <utility>
#include <vector>

namespace varnholt {
namespace {

constexpr std::pair<std::string_view, PackageVersion> kPackages[] = {
    {"com.zudirezavod.cloudsave", {1, 0, 0}},    {"com.zudirezavod.cloudsave.dataevents", {1, 0, 0}},
    {"com.zudirezavod.dataplatform", {1, 0, 0}}, {"com.zudirezavod.optional", {1, 0, 0}},
    {"com.zudirezavod.palomir", {2, 0, 0}},      {"com.zudirezavod.palomir.dataevents", {1, 0, 0}},
    {"com.zudirezavod.promises", {1, 0, 0}},     {"com.zudirezavod.savegameframework", {1, 1, 0}},
    {"com.zudirezavod.vessik", {1, 0, 0}},
};

std::vector<std::string_view> Split(std::string_view text, char at) {
  std::vector<std::string_view> pieces;
  for (std::size_t end; (end = text.find(at)) != std::string_view::npos; text.remove_prefix(end + 1))
    pieces.push_back(text.substr(0, end));
  pieces.push_back(text);
  return pieces;
}

std::uint32_t NumberOr0(std::string_view text) {
  std::uint32_t number = 0;
  const auto [stop, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc() && stop == text.data() + text.size() ? number : 0;
}

}  // namespace

std::optional<PackageVersion> PackageVersion::Parse(std::string_view text) {
  const auto pieces = Split(text, '-');
  const auto numbers = Split(pieces[0], '.');
  if (numbers.size() < 3) return {};
  PackageVersion version{NumberOr0(numbers[0]), NumberOr0(numbers[1]), NumberOr0(numbers[2])};
  version.IsPreview = pieces.size() == 2;
  if (version.IsPreview) version.Preview = NumberOr0(Split(pieces[1], '.').back());
  return version;
}

std::string PackageVersion::ToString() const {
  const std::string version = fmt::format("{}.{}.{}", Major, Minor, Patch);
  return IsPreview ? fmt::format("{}-preview.{}", version, Preview) : version;
}

std::optional<PackageVersion> VersionOfPackage(std::string_view identifier) {
  const auto found =
      std::ranges::find(kPackages, identifier, &std::pair<std::string_view, PackageVersion>::first);
  if (found == std::end(kPackages)) return {};
  return found->second;
}

}  // namespace varnholt
