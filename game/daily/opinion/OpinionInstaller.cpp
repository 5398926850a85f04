#include "game/daily/opinion/OpinionInstaller.h"

#include "base/container/Context.h"
#include "game/daily/opinion/GiveFeedbackPanelController.h"
#include "game/daily/opinion/RateUsPanelController.h"
#include "game/daily/opinion/ReviewSheet.h"

namespace varnholt {

void InstallReviewSheet(Context& root) {
  root.Single<ReviewSheetView>();
  root.Single<ReviewSheet>();
}

void InstallOpinion(Context& game) {
  game.Single<RateUsPanelView>();
  game.Single<RateUsPanelController>();
  game.Single<GiveFeedbackPanelView>();
  game.Single<GiveFeedbackPanelController>();
}

}  // namespace varnholt
