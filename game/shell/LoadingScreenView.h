#pragma once
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/views/View.h"

namespace varnholt {

// The sea with the game's crest on it, over everything else.
class LoadingScreenView final : public View {
 public:
  LoadingScreenView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "LoadingScreenView",
             stage.AddCanvas(life, "LoadingScreen", SortingLayer::Overlay, 2000).Root()),
        _sea(Part("Sea")),
        _crest(Part("Crest")),
        _seaAt(_sea.Position()),
        _crestAt(_crest.Position()) {}

  // 1: it covers the screen; 0: it has run off.
  void SetTide(float tide) {
    const float ebb = 1 - tide;
    _sea.SetPosition(_seaAt - Vec2{0, ebb * _sea.Area().size.y});
    _crest.SetPosition(_crestAt - Vec2{0, ebb * _crest.Area().size.y});  // sinks faster than the sea
  }
  void SetWord(const std::string& text) {
    Part("Word").SetVisible(true);
    Part<Text>("Word/Text").SetText(text);
  }

 private:
  Node &_sea, &_crest;
  const Vec2 _seaAt, _crestAt;
};

}  // namespace varnholt
