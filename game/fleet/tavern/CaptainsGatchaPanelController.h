/*
 * Controls the panel in which a captain is drawn and the card turned; it opens on top of the
 * panels already there. Between calls it remembers one reveal: the captain whose card lies open,
 * whether the animation has reached its end, and a lifetime of its own for taps. Closing the panel
 * runs FinalizeAnimation each time, whether a card is being turned or not, so that method has to
 * cope with both.
 */
#pragma once
#include "game/fleet/captains/CaptainTexts.h"
#include "game/fleet/captains/CaptainsGatchaModel.h"
#include "game/fleet/tavern/CaptainsGatchaPanelView.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/panels/PanelController.h"
#include "game/shop/IShopTrigger.h"

namespace varnholt {

// Draws captains, one card at a time. A new star is celebrated as soon as the card has been seen.
class CaptainsGatchaPanelController final : public PanelController<CaptainsGatchaPanelView> {
 public:
  struct Surroundings {
    CaptainsGatchaModel& Draws;
    const CaptainsData& CaptainTable;
    const ICaptainRewardOverlayDtoFactory& CaptainCelebrations;
    const IRewardOverlayTrigger& Celebration;
    ConfirmationService& Confirmations;
    const IShopTrigger& Shop;
    const CaptainTexts& Texts;
    Scheduler& Time;
  };
  CaptainsGatchaPanelController(IDisposer& life, const Lazy<CaptainsGatchaPanelView>& view,
                                const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _openPanels(framework.OpenPanels),
        _around(around),
        _taps(life) {}
  void Initialize() override {
    OnClosed().Subscribe(_life, [this] { FinalizeAnimation(); });
  }

 private:
  void InitializeView() override;
  void TryPurchase();
  void AnimateReceivingGatcha(const CaptainModel& captain);
  void OnAnimationComplete();
  void SkipAnimation();
  void FinalizeAnimation();
  bool HasNewStar() const;
  void OnTap(std::int64_t afterMilliseconds, std::function<void()> then);
  const char* GetDescription(const CaptainModel& captain) const;

  OpenPanelService& _openPanels;
  // Kept by reference and not copied, so the Surroundings object must outlive this controller.
  const Surroundings& _around;
  // Starts as null, and is not owned: the captain's model has to stay alive while this points to
  // it.
  const CaptainModel* _revealed = nullptr;  // whose card lies open
  bool _animationComplete = false;
  CustomLifecycle _taps;
};

}  // namespace varnholt
