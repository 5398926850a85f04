#pragma once
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/FitInto.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// One more offer, under the panel that welcomes the player back. It comes up from below.
class IdleCashOfferView final : public View {
 public:
  IdleCashOfferView(const ViewLoader& loader, Node& place) : View(loader, "IdleCashOfferView", place) {
    Root().SetPosition({0, -Root().Size().y});
    loader.Tools().tweening.Play(Root().Life())->Append(0.5f, MoveTo(Root(), {}), Ease::OutBounce);
  }
  const IReadOnlyButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void SetIcon(const Sprite& sprite) {
    constexpr float kRoom = 110;
    FitInto(Part<Picture>("Icon"), sprite, kRoom);
  }
  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
};

}  // namespace varnholt
