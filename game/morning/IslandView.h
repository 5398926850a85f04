#pragma once
#include "engine/ui/IButton.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// The island and the sea around it, with the skiff at its pier.
class IslandView final : public View {
 public:
  IslandView(const ViewLoader& loader, Node& parent)
      : View(loader, "IslandView", parent), _skiff(Part<ReactiveButton>("Skiff")) {}
  const IReadOnlyButton& Skiff() const { return _skiff; }
  Node& SkiffHull() const { return Part("Skiff/Hull"); }

 private:
  ReactiveButton& _skiff;
};

}  // namespace varnholt
