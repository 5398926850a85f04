#pragma once
#include <string>
#include <string_view>

namespace varnholt {

struct EmailUtility {
  // The address that opens a mail draft. The receiver is one of ours and stands in it as it is.
  static std::string MailLink(std::string_view mailto, std::string_view subject, std::string_view body);
  static std::string EscapeUrl(std::string_view url);
};

}  // namespace varnholt
