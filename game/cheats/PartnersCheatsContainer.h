#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "platform/attribution/AttributionSdk.h"
#include "platform/crashes/CrashReportingSdk.h"
#include "platform/social/SocialSdk.h"

namespace varnholt {

// The last calls to each partner: what they were told.
class PartnersCheatsContainer final : public AbstractCheatContainer {
 public:
  PartnersCheatsContainer(IDisposer& life, CheatConsole& console, const AttributionSdk& attribution,
                          const CrashReportingSdk& crashes, const SocialSdk& social)
      : AbstractCheatContainer(life, console) {
    constexpr std::size_t kShown = 6;
    Category("Partners");
    Value("Attribution", [&attribution] { return attribution.Calls.Last(kShown); });
    Value("CrashReports", [&crashes] { return crashes.Calls().Last(kShown); });
    Value("SocialNetwork", [&social] { return social.Calls.Last(kShown); });
  }
};

}  // namespace varnholt
