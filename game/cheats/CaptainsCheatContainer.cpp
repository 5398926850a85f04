#include "game/cheats/CaptainsCheatContainer.h"

namespace varnholt {

CaptainsCheatContainer::CaptainsCheatContainer(IDisposer& life, CheatConsole& console,
                                               const CaptainsPoolPersistence& crew,
                                               CaptainAssignmentsPersistence& assignments,
                                               const CaptainsData& captainTable)
    : AbstractCheatContainer(life, console), _crew(crew), _assignments(assignments) {
  Category("Captains");
  Number(
      "SelectedCaptain", [this] { return _selectedCaptain; },
      [this](std::int32_t captain) {
        _ship = _assignments.GetAssignedShip(captain).value_or("Unassigned");
        _selectedCaptain = captain;
      });
  Text("Ship", _ship);
  Key("Assign", [this] {
    UnAssign();
    _assignments.AddAssignment(_selectedCaptain, _ship);
  });
  Key("UnAssign", [this] { UnAssign(); });
  OfSelected(
      "Stars", [](const CaptainPersistence& captain) { return captain.Stars().Value(); },
      &CaptainPersistence::SetStars);
  OfSelected(
      "Cards", [](const CaptainPersistence& captain) { return captain.OwnedCards().Value(); },
      &CaptainPersistence::CheatSetCards);
  OfSelected(
      "Experience", [](const CaptainPersistence& captain) { return captain.Experience().Value(); },
      &CaptainPersistence::CheatSetExperience);

  const auto forAll = [this](const char* name, auto change) {
    Key(name, [this, change] {
      for (const auto& captain : _crew.CaptainPersistences()) change(*captain);
    });
  };
  forAll("UnlockAllCaptains", [](CaptainPersistence& captain) {
    if (captain.Stars().Value() < 1) captain.SetStars(1);
  });
  forAll("MaxStarAllCaptains", [&captainTable](CaptainPersistence& captain) {
    captain.SetStars(captainTable.GetMaxStars(captain.CaptainId()));
  });
  forAll("MaxLevelAllCaptains", [&captainTable](CaptainPersistence& captain) {
    const std::int32_t id = captain.CaptainId();
    captain.CheatSetExperience(
        captainTable.GetExperienceCost(id, captainTable.LevelCap(id, captainTable.GetMaxStars(id))));
  });
}

template <class Read, class Write>
void CaptainsCheatContainer::OfSelected(const char* name, Read read, Write write) {
  using T = std::invoke_result_t<Read, const CaptainPersistence&>;
  Number(
      name,
      [this, read] {
        const CaptainPersistence* captain = Selected();
        return captain ? read(*captain) : T{};
      },
      [this, write](T value) {
        if (CaptainPersistence* captain = Selected()) (captain->*write)(value);
      },
      {.least = 0});
}

CaptainPersistence* CaptainsCheatContainer::Selected() const {
  for (const auto& captain : _crew.CaptainPersistences())
    if (captain->CaptainId() == _selectedCaptain) return captain.get();
  return nullptr;
}

void CaptainsCheatContainer::UnAssign() {
  if (_assignments.GetAssignedShip(_selectedCaptain)) _assignments.RemoveAssignment(_selectedCaptain);
}

}  // namespace varnholt
