#pragma once
#include <string>

#include "engine/render/ISprites.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/daily/missions/MissionLook.h"

namespace varnholt {

// What both a row of the panel and the banner tell of a mission.
class MissionView : public View {
 public:
  MissionView(const ViewLoader& loader, Node& parent, const std::string& layout)
      : View(loader, layout, parent), _loader(loader) {}

  void SetLook(const MissionLook& look);
  void SetProgress(float progress, const std::string& text);
  void ResetMissionRewards();
  void AddMissionReward(const std::string& sprite, const std::string& text);

 private:
  const ViewLoader& _loader;
};

// A mission: what it asks for, how far it is, and what it gives.
class MissionItemView final : public MissionView {
 public:
  MissionItemView(const ViewLoader& loader, Node& parent) : MissionView(loader, parent, "MissionItemView") {}

  void SetMissionName(const std::string& text);
  void SetCurrentMissionDescription(std::string text);
  const IReadOnlyButton& ClaimButton() const { return Part<ReactiveButton>("ClaimButton"); }

  enum class State { UnderWay, Claimable, Claimed };
  void SetState(State state);
};

}  // namespace varnholt
