#pragma once
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// A whale, a sheep and a countdown, over everything else.
class TestVideoView final : public View {
 public:
  TestVideoView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "TestVideoView", stage.AddCanvas(life, "TestVideo", SortingLayer::Overlay, 2000).Root()),
        _sheep(Part("Sheep")),
        _ground(_sheep.Position()) {
    SetVisible(false);
  }

  const IReadOnlyButton& Picture() const { return Part<ReactiveButton>("Advertiser"); }
  const IReadOnlyButton& CloseButton() const { return Part<ReactiveButton>("CloseButton"); }
  const IReadOnlyButton& CollectButton() const { return Part<ReactiveButton>("CollectButton"); }
  const IReadOnlyButton& LeaveButton() const { return Part<ReactiveButton>("LeaveButton"); }
  const IReadOnlyButton& StayButton() const { return Part<ReactiveButton>("StayButton"); }

  void SetCountdown(const std::string& text) { Part<Text>("Seconds").SetText(text); }
  void SetCanClose(bool can) { Part("CloseButton").SetVisible(can); }
  void SetCanCollect(bool can) { Part("CollectButton").SetVisible(can); }
  void SetAsking(bool asks) { Part("LeaveQuestion").SetVisible(asks); }
  // Moves its own pictures on, as the game's time stands still meanwhile.
  void Play(float passed, float share) {
    constexpr float kHeight = 160;
    _sheep.SetPosition(_ground + Vec2{0, kHeight * share});
    Root().OnCanvas()->Update(passed);
  }

 private:
  Node& _sheep;
  const Vec2 _ground;
};

}  // namespace varnholt
