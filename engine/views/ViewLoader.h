#pragma once
#include <filesystem>
#include <string>

#include "engine/ui/Toolkit.h"

namespace varnholt {

class Node;

// Builds the tree of nodes that views/NAME.xml describes. docs/architecture.md lists its elements and
// attributes.
class ViewLoader {
 public:
  ViewLoader(std::filesystem::path folder, const Toolkit& toolkit)
      : _folder(std::move(folder)), _toolkit(toolkit) {}
  // Throws, naming file and line, when something in it can't be understood or is not there.
  Node& Load(const std::string& name, Node& parent) const;
  // Builds every view once and throws it away: a mistake stops the game at its start and not in front of a
  // player.
  void CheckAll() const;
  const Toolkit& Tools() const { return _toolkit; }

 private:
  std::filesystem::path _folder;
  const Toolkit& _toolkit;
};

}  // namespace varnholt
