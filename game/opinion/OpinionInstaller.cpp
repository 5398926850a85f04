#include "game/opinion/OpinionInstaller.h"

#include "base/container/Context.h"
#include "game/opinion/GiveFeedbackPanelController.h"
#include "game/opinion/RateUsPanelController.h"

namespace varnholt {

void InstallOpinion(Context& game) {
  game.Single<RateUsPanelView>();
  game.Single<RateUsPanelController>();
  game.Single<GiveFeedbackPanelView>();
  game.Single<GiveFeedbackPanelController>();
}

}  // namespace varnholt
