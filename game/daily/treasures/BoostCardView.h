#pragma once
#include <string>

#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/balance/BoostCardsConfig.h"

namespace varnholt {

// A treasure: by how much it raises the gold, for how long, and how long it sleeps then.
class BoostCardView final : public View {
 public:
  BoostCardView(const ViewLoader& loader, Node& parent)
      : View(loader, "BoostCardView", parent), _loader(loader) {}

  void SetPortrait(const std::string& sprite);
  void SetTexts(const std::string& name, const std::string& factor, const std::string& lasts,
                const std::string& sleeps);
  void IsHired(bool hired, const std::string& ground);
  void IsActive(bool active);
  void SetActive(float left, const std::string& time);  // 0..1
  void CooldownProgress(float left);                    // the grey picture gets its colours back from below

  enum class Kind { Boost, Cash, SuperCash, Video, Asleep };
  void SetButton(Kind kind, const std::string& text, bool interactable);
  const IReadOnlyButton& Button() const { return Part<ReactiveButton>("Button"); }

 private:
  const ViewLoader& _loader;
};

}  // namespace varnholt
