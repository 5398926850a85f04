/*
 * Registers the rating and feedback panels with their controllers in the game context, and,
 * through a separate function, the review sheet with its view in the root context.
 */
#include "game/opinion/OpinionInstaller.h"

#include "base/container/Context.h"
#include "game/opinion/GiveFeedbackPanelController.h"
#include "game/opinion/RateUsPanelController.h"
#include "game/opinion/ReviewSheet.h"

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
