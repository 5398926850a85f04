#pragma once
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// The store's own question, over everything else.
class TestStoreView final : public View {
 public:
  TestStoreView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "TestStoreView",
             stage.AddCanvas(life, "TestStore", SortingLayer::Overlay, 2000).Root()) {
    SetVisible(false);
    Part<Text>("Hint").SetText("Test store, no real money");
    Part<Text>("Decline").SetText("Card declined");
  }

  const IReadOnlyButton& BuyButton() const { return Part<ReactiveButton>("BuyButton"); }
  const IReadOnlyButton& CancelButton() const { return Part<ReactiveButton>("CancelButton"); }
  const IReadOnlyButton& DeclineButton() const { return Part<ReactiveButton>("DeclineButton"); }

  void SetProduct(const std::string& name, const std::string& storeId, const std::string& price) {
    Part<Text>("Title").SetText(name);
    Part<Text>("Product").SetText(storeId);
    Part<Text>("Price").SetText("Buy for " + price);
  }
};

}  // namespace varnholt
