#pragma once
#include "game/fleet/captains/CaptainTexts.h"
#include "game/fleet/captains/CaptainsGatchaModel.h"
#include "game/fleet/tavern/CaptainsGatchaChanceItemView.h"
#include "game/fleet/tavern/CaptainsGatchaChancesPanelView.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Tells how likely each captain is, the likeliest first.
class CaptainsGatchaChancesPanelController final : public PanelController<CaptainsGatchaChancesPanelView> {
 public:
  CaptainsGatchaChancesPanelController(IDisposer& life, const Lazy<CaptainsGatchaChancesPanelView>& view,
                                       const PanelFramework& framework, const CaptainsGatchaModel& draws,
                                       const CaptainsData& captainTable, const ViewLoader& loader)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _draws(draws),
        _captainTable(captainTable),
        _loader(loader) {}

 private:
  void Show(IDisposer& /*open*/) override {  // whoever was hired since can be drawn now
    _items.clear();
    auto chances = _draws.GetChances();
    std::ranges::stable_sort(chances, std::greater(), &CaptainsGatchaChooser::Chance::second);
    for (const auto& [id, chance] : chances)
      _items.push_back(std::make_unique<CaptainsGatchaChanceItemView>(
          _loader, View().Content(), id, _captainTable.GetAbilityByCaptainId(id),
          CaptainTexts::PerCent(chance, 1), _captainTable.GetCaptainName(id)));
  }

  const CaptainsGatchaModel& _draws;
  const CaptainsData& _captainTable;
  const ViewLoader& _loader;
  std::vector<std::unique_ptr<CaptainsGatchaChanceItemView>> _items;
};

}  // namespace varnholt
