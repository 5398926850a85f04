#include <gtest/gtest.h>

#include "base/text/EmailUtility.h"

namespace varnholt {
namespace {

TEST(EmailUtility, EscapesWhatALinkCannotHold) {
  EXPECT_EQ(EmailUtility::MailLink("a+b@c.de", "A ship+", "ä\n?~"),
            "mailto:a+b@c.de?subject=A%20ship%2b&body=%c3%a4%0a%3f~");
  EXPECT_EQ(EmailUtility::EscapeUrl("@&;:<>=?\"'/\\!#%+$,{}|^[]`"),
            "%40%26%3b%3a%3c%3e%3d%3f%22%27%2f%5c%21%23%25%2b%24%2c%7b%7d%7c%5e%5b%5d%60");
  EXPECT_EQ(EmailUtility::EscapeUrl("aZ0-_.~*()"), "aZ0-_.~*()");
}

}  // namespace
}  // namespace varnholt
