#pragma once
#include "base/random/IRandomRangeProvider.h"
#include "game/fleet/FleetProductionModel.h"
#include "game/idle/IdleCashModel.h"
#include "game/idle/IdleCashPanelView.h"
#include "game/idle/MaxIdleTimeProvider.h"
#include "game/shop/offers/IdleCashOfferView.h"
#include "game/shop/offers/OfferPanelController.h"

namespace varnholt {

// Shows whoever comes back what would have brought more gold: ships that work longer, double gold, and one
// more offer below the panel.
class IdleCashPanelOfferController final : public IInitializable {
 public:
  struct Surroundings {
    const PanelManagementService& Panels;
    const IdleCashModel& IdleCash;
    const MaxIdleTimeProvider& MaxIdleTime;
    const FleetProductionModel& Production;
    const TutorialPersistence& Tutorial;
    const OfferPool& Offers;
    OfferPanelController& OfferPanel;
    const IapService& Store;
    IRandomRangeProvider& Luck;
    const ViewLoader& Loader;
  };
  IdleCashPanelOfferController(IDisposer& life, const Lazy<IdleCashPanelView>& view,
                               const Surroundings& around)
      : _life(life), _view(view), _around(around), _open(life) {}
  void Initialize() override;

 private:
  void OfferLongerTime();
  void OfferDoubleGold();
  void OfferOneMore();

  IDisposer& _life;
  const Lazy<IdleCashPanelView> _view;
  const Surroundings& _around;
  CustomLifecycle _open;  // until the panel is closed
  std::unique_ptr<IdleCashOfferView> _oneMore;
};

}  // namespace varnholt
