#pragma once
#include <filesystem>

namespace varnholt {

// Where the game's own data lies: what people write in assets/, what the build made of it in build/assets/.
class Assets {
 public:
  Assets();  // found from the program's place upwards; throws when there are none
  // texts, views, art, tables, …
  std::filesystem::path Folder(const std::filesystem::path& name) const { return Find(name); }
  // A file or folder such as views/ShipPanelView.xml; what the build made comes first. Throws without any.
  std::filesystem::path Find(const std::filesystem::path& name) const;
  bool Has(const std::filesystem::path& name) const;

 private:
  std::filesystem::path _root;
};

}  // namespace varnholt
