#pragma once
#include <algorithm>

#include "engine/scene/Picture.h"
#include "engine/ui/ProgressBar.h"

namespace varnholt {

// Lies behind a bar and follows it a moment later: one sees how much the last hit took.
class LostLife final : public Component {
 public:
  // The bar's part "Lost" does so from now on.
  static void ShowIn(const Node& bar) {
    Node& lost = *bar.Find("Lost");
    lost.SetVisible(true);
    lost.Add<LostLife>(*bar.Get<ProgressBar>(), *lost.Get<Picture>());
  }
  LostLife(const ProgressBar& life, Picture& shown) : _life(life), _shown(shown) { WantFrames(); }

 private:
  void Update(float seconds) override {
    constexpr float kPause = 0.25f, kSpeed = 0.7f;  // seconds; bars a second
    const float left = _life.Value(), was = _shown.Fill();
    if (was <= left) {
      _shown.SetFill(left);
      _pause = kPause;
    } else if ((_pause -= seconds) <= 0) {
      _shown.SetFill(std::max(left, was - kSpeed * seconds));
    }
  }
  const ProgressBar& _life;
  Picture& _shown;
  float _pause = 0;
};

}  // namespace varnholt
