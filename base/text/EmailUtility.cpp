#include "base/text/EmailUtility.h"

#include <fmt/format.h>

namespace varnholt {

std::string EmailUtility::MailLink(std::string_view mailto, std::string_view subject, std::string_view body) {
  return fmt::format("mailto:{}?subject={}&body={}", mailto, EscapeUrl(subject), EscapeUrl(body));
}

std::string EmailUtility::EscapeUrl(std::string_view url) {
  std::string text;
  for (const char c : url) {
    const auto byte = static_cast<unsigned char>(c);
    const bool reserved = std::string_view("@&;:<>=?\"'/\\!#%+$,{}|^[]` ").find(c) != std::string_view::npos;
    if (byte < 32 || byte > 126 || reserved) {
      fmt::format_to(std::back_inserter(text), "%{:02x}", byte);
    } else {
      text += c;
    }
  }
  return text;
}

}  // namespace varnholt
