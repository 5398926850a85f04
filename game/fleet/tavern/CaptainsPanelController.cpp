/*
 * Fills the captains' panel with one card for each captain and keeps the cards sorted into hired
 * and not hired. The entries are made once, before the subscription to the number of hired
 * captains, because its handler counts and sorts them. Cards are moved between the two groups
 * afterwards, not made anew.
 */
#include "game/fleet/tavern/CaptainsPanelController.h"

#include "game/fleet/tavern/CaptainsGatchaPanelView.h"

namespace varnholt {

void CaptainsPanelController::InitializeView() {
  for (const auto& [id, captain] : _around.Captains.CaptainModels()) {
    auto& entry = _entries[id] =
        std::unique_ptr<Entry>(new Entry{{_around.Loader, View().NotHired()}, {_life, _around.Captains}, {}});
    entry->portrait.SelectCaptain(id);
    entry->card = _around.Portraits(entry->portrait, entry->view.Captain);
  }
  _around.Captains.HiredCaptainModels().ObserveCountChanged(true).Subscribe(
      _life, [this](std::int32_t hired) {
        const auto all = static_cast<std::int32_t>(_entries.size());
        View().SetCaptainsCounter(CaptainTexts::XOutOfY(hired, all));
        // With 3 of 8 hired the header of the others stays; with 8 of 8 it goes.
        View().SetAllHired(hired == all);
        SortCaptains();
      });
  View().OpenDraw().Subscribe(_life, [this] { _openPanels.OpenPanel<CaptainsGatchaPanelView>(); });
}

void CaptainsPanelController::SortCaptains() {
  // Each group counts its own places, and the map yields ascending numbers. If only captain 2 of
  // 1, 2 and 3 is hired, 2 gets place 0 there, while 1 and 3 get places 0 and 1 in the other
  // group.
  std::size_t hired = 0, notHired = 0;
  for (const auto& [id, entry] : _entries) {
    const bool isHired = _around.Captains.GetCaptain(id).Stars().Value() > 0;
    entry->view.Root().MoveTo(isHired ? View().Hired() : View().NotHired());
    entry->view.Root().SetIndex(isHired ? hired++ : notHired++);
  }
}

}  // namespace varnholt
