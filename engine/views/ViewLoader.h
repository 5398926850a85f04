#pragma once
#include <filesystem>
#include <map>
#include <memory>
#include <string>

#include "engine/ui/Toolkit.h"

namespace varnholt {

class Node;
class XmlFile;

// Builds the tree of nodes that views/NAME.xml describes; README.md beside it lists what may stand there. A
// file that changed while the game runs is read again: the next view made from it shows the change.
class ViewLoader {
 public:
  ViewLoader(std::filesystem::path folder, const Toolkit& tools);
  ~ViewLoader();
  // Throws, naming file and line, when something in it can't be understood or is not there.
  Node& Load(const std::string& name, Node& parent) const { return Load(name, parent, false); }
  // With sample content, to look at it alone.
  Node& LoadSample(const std::string& name, Node& parent) const { return Load(name, parent, true); }
  const Toolkit& Tools() const { return _tools; }
  const XmlFile& Read(const std::string& name) const;

 private:
  Node& Load(const std::string& name, Node& parent, bool withSamples) const;
  struct Layout {
    std::unique_ptr<XmlFile> file;
    std::filesystem::file_time_type written;
  };
  mutable std::map<std::string, Layout> _layouts;
  std::filesystem::path _folder;
  const Toolkit& _tools;
};

}  // namespace varnholt
