#pragma once
#include "game/player/privacy/PromptView.h"

namespace varnholt {

// Asks whether data may be used. Yes and no are equally easy to reach.
class ConsentBannerView final : public PromptView {
 public:
  ConsentBannerView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PromptView(life, stage, loader, "ConsentBannerView") {}
  const IReadOnlyButton& AcceptButton() const { return Part<ReactiveButton>("AcceptButton"); }
  const IReadOnlyButton& DenyButton() const { return Part<ReactiveButton>("DenyButton"); }
  const IReadOnlyButton& ChooseButton() const { return Part<ReactiveButton>("ChooseButton"); }
  const IReadOnlyButton& PrivacyPolicyButton() const { return Part<ReactiveButton>("PrivacyPolicyButton"); }
};

}  // namespace varnholt
