#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/math/Affine.h"
#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"

namespace varnholt {

// What lies over what: the sea at the bottom, a curtain over everything.
enum class SortingLayer : std::int32_t {
  Default = 10,
  HudUnderlay = 20,
  Panels = 30,
  FullscreenPanels = 30,
  HudOverlay = 40,
  Overlay = 50
};

// One layer of the picture, with a tree of nodes. It keeps what it has drawn until one of them changes.
class Canvas {
 public:
  Canvas(std::string name, SortingLayer layer, std::int32_t order = 0);
  ~Canvas();
  Canvas(const Canvas&) = delete;

  Node& Root() { return _root; }
  SortingLayer Layer() const { return _layer; }
  void SetLayer(SortingLayer layer) { _layer = layer; }  // the stage puts it there: Stage::MoveTo
  std::int32_t Order() const { return _order; }

  // From its own coordinates (y up) to screen pixels (y up from the bottom left corner).
  const Affine& ToScreen() const { return _toScreen; }
  void SetToScreen(const Affine& toScreen);

  void Update(float seconds);
  void LateUpdate(float seconds);
  void EndFrame();  // destroyed nodes leave their memory here

  // Counts the pictures that were built; the renderer compares it with the one it has.
  std::uint64_t Version() const { return _version; }
  const DrawList& Drawn();  // up to date

 private:
  friend class Node;
  void MarkChanged() { _changed = true; }
  void Tick(Component& component) { _ticking.push_back(&component); }
  void Forget(Node& node);
  void Bury(Node& node) { _dead.push_back(&node); }
  template <class F>
  void ForAll(F f);

  Node _root;
  SortingLayer _layer;
  std::int32_t _order;
  Affine _toScreen;
  std::vector<Component*> _ticking;
  std::vector<Node*> _dead;
  DrawList _drawn;
  bool _changed = true;
  std::uint64_t _version = 0;
};

}  // namespace varnholt
