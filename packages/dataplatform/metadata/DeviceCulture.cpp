/*
 * Reads language and region off the first locale variable that is set and not empty; "fr_CA.UTF-8"
 * gives "fr" and "CA".
 */
#include "packages/dataplatform/metadata/DeviceCulture.h"

#include <cstdlib>

namespace varnholt {
namespace {

std::string Locale() {
  for (const char* name : {"LC_ALL", "LC_MESSAGES", "LANG"})
    if (const char* locale = std::getenv(name); locale && *locale) return locale;
  return "";
}

}  // namespace

DeviceCulture::DeviceCulture() : DeviceCulture(Locale()) {}
DeviceCulture::DeviceCulture(const std::string& locale) {
  // Needs two characters, an underscore and two more, so "en" or "fil_PH" leaves both defaults.
  if (locale.size() < 5 || locale[2] != '_') return;  // such as C or POSIX
  Language = locale.substr(0, 2);
  Region = locale.substr(3, 2);
}

}  // namespace varnholt
