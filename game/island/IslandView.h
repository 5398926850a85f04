#pragma once
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// The island and the sea around it, with the skiff at its pier.
class IslandView final : public View {
 public:
  IslandView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "IslandView", stage.AddWorld(life, "World").Root()),
        _skiff(Part<ReactiveButton>("Skiff")),
        _upgrade(Part<ReactiveButton>("UpgradeSign")) {}

  const IReadOnlyButton& Skiff() const { return _skiff; }
  Node& SkiffNode() const { return Part("Skiff"); }
  Node& SkiffHull() const { return Part("Skiff/Hull"); }
  void SetSkiffHomeward(bool homeward) {
    Part("Skiff/Hull/Outward").SetVisible(!homeward);
    Part("Skiff/Hull/Homeward").SetVisible(homeward);
  }
  const IReadOnlyButton& Upgrade() const { return _upgrade; }  // at the pier
  void SetUpgradeReady(bool ready) {
    Part("UpgradeSign/Ready").SetVisible(ready);
    Part("UpgradeSign/Later").SetVisible(!ready);
  }
  Node& Finger() const { return Part("Finger"); }  // shows where to tap
  Node& Gain() const { return Part("Gain"); }      // what a trip has paid
  void SetGain(const std::string& amount) { Part<Text>("Gain").SetText(amount); }

 private:
  ReactiveButton &_skiff, &_upgrade;
};

}  // namespace varnholt
