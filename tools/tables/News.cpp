#include "game/daily/news/WhatsNewConfig.h"
#include "tools/tables/Output.h"

namespace varnholt::tables {

// What each version has brought, the oldest first. Only what players can find belongs here.
void WriteNews(const Output& output) {
  output.Config(WhatsNewConfig{{
      {"EveryDay", "1.7", "WhatsNewHeader5", "WhatsNewLines5", "NewsEveryDay"},
      {"Treasures", "1.7", "WhatsNewHeader4", "WhatsNewLines4", "NewsTreasures"},
      {"Captains", "1.7", "WhatsNewHeader3", "WhatsNewLines3", "NewsCaptains"},
      {"Battles", "1.7", "WhatsNewHeader2", "WhatsNewLines2", "NewsBattles"},
  }});
}

}  // namespace varnholt::tables
