#include "game/daily/news/NewsInstaller.h"

#include "base/container/Context.h"
#include "game/daily/news/WhatsNewController.h"

namespace varnholt {

void InstallNews(Context& game) {
  game.Single<NewsTexts>();
  game.Single<WhatsNewRepository>();
  game.Single<WhatsNewPanelView>();
  game.Single<WhatsNewController>();
}

}  // namespace varnholt
