#pragma once
#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "game/player/privacy/PromptView.h"

namespace varnholt {

// What a phone shows in place of a visit to its store: five stars to choose from.
class ReviewSheetView final : public PromptView {
 public:
  static constexpr std::int32_t kStars = 5;
  ReviewSheetView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PromptView(life, stage, loader, "ReviewSheetView"), _loader(loader) {}

  const IReadOnlyButton& StarButton(std::int32_t star) const {  // counted from 1
    return Part<ReactiveButton>("Star" + std::to_string(star));
  }
  void SetStars(std::int32_t stars) {
    for (std::int32_t star = 1; star <= kStars; ++star)
      Part<Picture>("Star" + std::to_string(star) + "/Star")
          .Show(_loader.Tools().sprites.Find(star <= stars ? "icon_star" : "icon_star_empty"));
    Part<ReactiveButton>("SendButton").SetInteractable(stars > 0);
  }
  const IReadOnlyButton& SendButton() const { return Part<ReactiveButton>("SendButton"); }
  const IReadOnlyButton& CancelButton() const { return Part<ReactiveButton>("CancelButton"); }

 private:
  const ViewLoader& _loader;
};

}  // namespace varnholt
