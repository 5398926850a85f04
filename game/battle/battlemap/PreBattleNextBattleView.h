#pragma once
#include <functional>

#include "base/reactive/SerialDisposable.h"
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A sheet over the map: who waits at a level, and what beating them brings.
class PreBattleNextBattleView final : public ViewPart {
 public:
  PreBattleNextBattleView(Node& panel, Tweens& tweening) : ViewPart(panel), _tweening(tweening) {}

  Node& Rewards() const { return Part("FightDetails/Rewards"); }
  const IReadOnlyButton& CloseBattleDetailsButton() const { return Part<ReactiveButton>("CloseDetails"); }
  const IReadOnlyButton& BlackBackgroundButton() const { return Part<ReactiveButton>("BlackBackground"); }
  IButton& FightButton() const { return Part<ReactiveButton>("EnterButton"); }
  Node& TutorialArrowPosition() const { return Part("EnterArrow"); }
  void SetFightButtonText(const std::string& text) { Part<Text>("EnterText").SetText(text); }
  void SetCurrentLevel(const std::string& text) { Part<Text>("FightDetails/Title").SetText(text); }

  bool CoversMap() const { return Part("BlackBackground").Visible(); }
  // Slides in or out, and tells when it is there. Another slide takes its place.
  void SetFightDetailsVisible(bool open, std::function<void()> done) {
    constexpr float kSeconds = 0.5f, kClosedPosition = -2800, kDark = 0.7f;
    Node& background = Part("BlackBackground");
    background.SetVisible(true);
    _slide.Set(_tweening.Play(Root().Life()))
        ->Append(kSeconds, MoveTo(Part("FightDetails"), {0, open ? 0 : kClosedPosition}), Ease::InOutQuart)
        .Join(kSeconds, FadeTo(background, open ? kDark : 0), Ease::InOutQuart)
        .OnComplete([&background, open, done = std::move(done)] {
          background.SetVisible(open);
          done();
        });
  }

 private:
  Tweens& _tweening;
  SerialDisposable _slide;
};

}  // namespace varnholt
