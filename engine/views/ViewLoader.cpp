#include "engine/views/ViewLoader.h"

#include "engine/scene/Node.h"
#include "engine/views/Builder.h"
#include "engine/views/XmlFile.h"

namespace varnholt {

ViewLoader::ViewLoader(std::filesystem::path folder, const Toolkit& tools)
    : _folder(std::move(folder)), _tools(tools) {}
ViewLoader::~ViewLoader() = default;

const XmlFile& ViewLoader::Read(const std::string& name) const {
  const std::filesystem::path file = _folder / (name + ".xml");
  std::error_code missing;  // reading it will say so
  const auto written = last_write_time(file, missing);
  Layout& layout = _layouts[name];
  if (!layout.file || layout.written != written) layout = {std::make_unique<XmlFile>(file), written};
  return *layout.file;
}

Node& ViewLoader::Load(const std::string& name, Node& parent, bool withSamples) const {
  const XmlFile& file = Read(name);
  auto root = std::make_unique<Node>(name);
  Builder(*this, withSamples).Build(Element(file, file.Root()), *root);
  return parent.AddChild(std::move(root));
}

}  // namespace varnholt
