#pragma once
#include <ostream>
#include <string>
#include <string_view>
#include <vector>

#include "engine/scene/Stage.h"

namespace varnholt {

// Sees the stage as a player does: only what is visible, with its texts as they are read.
class ScreenReader {
 public:
  explicit ScreenReader(const Stage& stage) : _stage(stage) {}

  // By name or by a path whose steps may be left out. A step may pick one of several: Dock[2]/Button.
  // Throws when there is none, saying whether it is only hidden.
  Node& Find(const std::string& path) const;
  bool Has(const std::string& path) const { return !FindAll(path).empty(); }

  // Every text in it, from the first to the last, without marks and icons.
  static std::vector<std::string> TextsOf(const Node& node);
  static std::string Joined(const std::vector<std::string>& texts);

  // Throws when the screen's edge cuts off one of its texts or buttons, when a button lies under something
  // else, or when a text has more lines than room. Lists may go on beyond their window.
  void ExpectWhole(const Node& node) const;

  // One object with a name or text a line, each below its parent.
  void PrintTree(std::ostream& out) const;
  static void PrintTree(std::ostream& out, const Node& node, int depth = 0);

 private:
  std::vector<Node*> FindAll(std::string_view path) const;
  const Stage& _stage;
};

}  // namespace varnholt
