#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

// What a treasure is bought with.
enum class BoostCardsUnlockType : std::int32_t { Cash = 0, SuperCash = 1, Ad = 2 };

// A treasure: whoever owns it can raise the fleet's income with it, again and again.
struct BoostCardsMapping {
  std::string Name;  // its term
  std::int32_t Id = 0;
  BoostCardsUnlockType BoostCardUnlockType{};
  double Cost = 0;
  double BoostMultiplier = 0;
  std::int64_t BoostDuration = 0;     // seconds
  std::int64_t CooldownDuration = 0;  // seconds, after that
  std::string BoostCardPortrait;
  void Tell(Fields& f) {
    f("Name", Name);
    f("Id", Id);
    f("BoostCardUnlockType", BoostCardUnlockType);
    f("Cost", Cost);
    f("BoostMultiplier", BoostMultiplier);
    f("BoostDuration", BoostDuration);
    f("CooldownDuration", CooldownDuration);
    f("BoostCardPortrait", BoostCardPortrait);
  }
};

// The treasures and their chamber.
struct BoostCardsConfig {
  static constexpr const char* kConfig = "BoostCardsConfig";
  std::vector<BoostCardsMapping> BoostCardMappings;
  double BuildingCost = 0;  // gold
  std::int32_t DockUnlockCount = 0;
  void Tell(Fields& f) {
    f("BoostCardMappings", BoostCardMappings);
    f("BuildingCost", BuildingCost);
    f("DockUnlockCount", DockUnlockCount);
  }

  const std::string& GetPortrait(std::int32_t id) const { return Row(id).BoostCardPortrait; }
  const std::string& GetNameKey(std::int32_t id) const { return Row(id).Name; }

 private:
  const BoostCardsMapping& Row(std::int32_t id) const {
    return RowOf(BoostCardMappings, &BoostCardsMapping::Id, id, kConfig);
  }
};

}  // namespace varnholt
