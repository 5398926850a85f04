#pragma once
#include <fmt/format.h>
#include <string>
#include <string_view>

#include "base/text/EmailUtility.h"

namespace varnholt {

// Where the game's publisher can be reached.
struct WebLinks {
  static constexpr const char *PrivacyPolicy = "https://varnholt.example/privacy-policy/",
                              *TermsAndConditions = "https://varnholt.example/terms-and-conditions/",
                              *Imprint = "https://varnholt.example/impressum/",
                              *Stores = "https://varnholt.example/stores/",
                              *SupportMail = "ahoy@varnholt.example";

  // The link that begins an e-mail to us.
  static std::string FeedbackMail() {
    return EmailUtility::MailLink(SupportMail, "Feedback",
                                  "What do you think about Varnholt? Send us your feedback?\n");
  }

  static std::string LinkTag(std::string_view text, std::string_view url) {
    return fmt::format(R"(<link="{}"><color=blue><u>{}</color></u></link>)", url, text);
  }
};

}  // namespace varnholt
