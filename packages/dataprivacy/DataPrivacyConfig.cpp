#include "packages/dataprivacy/DataPrivacyConfig.h"

#include <limits>
#include <stdexcept>

#include "base/text/StringExtensions.h"

namespace varnholt {
namespace {

DateTime Bound(const std::string& text, DateTime otherwise, const char* error) {
  if (IsBlank(text)) return otherwise;
  constexpr std::string_view form = "yyyy-MM-dd HH:mm:ss";
  constexpr std::size_t between = form.find(' ');
  if (text.size() != form.size() || text[between] != ' ') throw std::invalid_argument(error);
  std::string iso = text;
  iso[between] = 'T';
  try {
    return DateTime::Parse(iso);
  } catch (const std::invalid_argument&) {
    throw std::invalid_argument(error);
  }
}

}  // namespace

bool DataPrivacyConfig::IsAbTestingTime(DateTime now) const {
  const DateTime start =
      Bound(AbTestStartTime, DateTime{},
            "Invalid format for age gate a/b testing begin date. Please enter time in UTC using the format "
            "<yyyy-MM-dd HH:mm:ss> or leave it empty for ignoring a beginning date!");
  const DateTime end =
      Bound(AbTestEndTime, DateTime{std::numeric_limits<std::int64_t>::max()},
            "Invalid format for age gate a/b testing end date. Please enter time in UTC using the format "
            "<yyyy-MM-dd HH:mm:ss> or leave it empty for ignoring an end date!");
  return start <= now && now <= end;
}

}  // namespace varnholt
