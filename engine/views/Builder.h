#pragma once
#include "engine/render/Color.h"
#include "engine/ui/Toolkit.h"
#include "engine/views/Element.h"

namespace varnholt {

struct Sprite;
class Node;
class ViewLoader;

// Makes a node what an element of a layout says, with all that stands in it.
class Builder {
 public:
  // Samples stand in for what the game will say, to look at a layout alone.
  explicit Builder(const ViewLoader& loader, bool withSamples = false);
  void Build(Element element, Node& node, int depth = 0) const;

 private:
  void BuildPart(const Element& element, Node& node, int depth) const;
  void BuildChildren(const Element& element, Node& node, int depth) const;
  static void Place(const Element& element, Node& node);
  void AddBehaviour(const Element& element, Node& node) const;
  const Sprite& SpriteOf(const Element& element) const;
  void AddParticles(const Element& element, Node& node) const;
  void AddPicture(const Element& element, Node& node) const;
  void AddText(const Element& element, Node& node) const;
  void AddToggle(const Element& element, Node& node) const;
  static void AddScroll(const Element& element, Node& node);
  static void AddLayout(const Element& element, Node& node);
  Color ColorOf(const Element& element, const char* name) const;

  const ViewLoader& _loader;
  const Toolkit& _tools;
  bool _withSamples;
};

}  // namespace varnholt
