#pragma once
#include "base/reactive/ReactiveDictionary.h"
#include "game/battle/BattleModel.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Which of the player's ships go into battle, and where each stands. Both modes remember it for the next
// time.
class BattleShipSelectionModel final : public IInitializable {
 public:
  static constexpr std::int32_t kSlots = 5;
  struct Surroundings {
    BattleShipCombatantsPool& Combatants;
    const BattleModel& Battle;
    const IBattleModeSelectionModel& Mode;
    SagaBattlesPersistence& Saga;
    AdventureBattlePersistence& Adventure;
    AdventureBattleCombatantsPool& AdventureFleet;
    const ShipsPoolPersistence& Fleet;
    TextBannerService& Banners;
    const LocalizationKeys& Terms;
  };
  explicit BattleShipSelectionModel(const Surroundings& around);
  void Initialize() override;

  // The player has tapped her: she joins, or leaves if she had joined.
  void Selected(const std::string& shipId);
  // In the order in which they joined.
  const ReactiveCollection<std::string>& SelectedShips() const { return _selectedShips; }
  // 1 to 5, each with a ship's id or nothing.
  const ReactiveDictionary<std::int32_t, std::string>& SelectedShipsSlots() const { return _shipsSlots; }
  // Where the next ship goes if it is free; otherwise, and at 0, she gets the first free slot.
  const IReadOnlyReactiveProperty<std::int32_t>& SelectedSlot() const { return _selectedSlot; }
  void SetSelectedSlot(std::int32_t slot) { _selectedSlot.Set(slot); }

 private:
  IBattleFormation& Formation() const;
  const std::string& In(std::int32_t slot) const { return *_shipsSlots.Find(slot); }
  std::int32_t SlotOf(const std::string& shipId) const;  // 0: none
  std::int32_t FirstEmptySlot() const { return SlotOf({}); }
  void Place(const std::string& shipId, std::int32_t slot);
  void Free(std::int32_t slot);

  const Surroundings& _around;
  ReactiveDictionary<std::int32_t, std::string> _shipsSlots;
  ReactiveCollection<std::string> _selectedShips;
  ReactiveProperty<std::int32_t> _selectedSlot;
};

}  // namespace varnholt
