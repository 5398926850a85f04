#pragma once
#include "game/fleet/captains/CaptainsPool.h"

namespace varnholt {

// Which captain a card shows. Each card has one.
class CaptainPortraitModel {
 public:
  CaptainPortraitModel(IDisposer& life, const CaptainsPool& captains)
      : _captain(ToProperty(_id.Select([&captains](const std::optional<std::int32_t>& id) {
          return id ? &captains.GetCaptain(*id) : nullptr;
        }),
                            life)) {}

  void SelectCaptain(std::optional<std::int32_t> id) { _id.Set(id); }
  // Null when the card shows nobody.
  const IReadOnlyReactiveProperty<CaptainModel*>& SelectedCaptainModel() const { return _captain; }

  // Lets the card show what the last fight has taught.
  void TriggerExperienceGainAnimation() { _animate.OnNext(); }
  const Observable<Unit>& AnimateExperienceGainTrigger() const { return _animate; }

 private:
  ReactiveProperty<std::optional<std::int32_t>> _id;
  IReadOnlyReactiveProperty<CaptainModel*> _captain;
  Subject<Unit> _animate;
};

}  // namespace varnholt
