#include "engine/storage/Assets.h"

#include <stdexcept>

namespace varnholt {

Assets::Assets() {
  const std::filesystem::path program = std::filesystem::read_symlink("/proc/self/exe");
  for (_root = program.parent_path(); !exists(_root / "assets" / "views"); _root = _root.parent_path())
    if (_root == _root.parent_path())
      throw std::runtime_error("There is no folder \"assets\" around " + program.string());
}

std::filesystem::path Assets::Find(const std::filesystem::path& name) const {
  for (const char* place : {"build/assets", "assets"})
    if (exists(_root / place / name)) return _root / place / name;
  throw std::runtime_error("assets/" + name.string() + " is missing");
}

bool Assets::Has(const std::filesystem::path& name) const {
  return exists(_root / "build/assets" / name) || exists(_root / "assets" / name);
}

}  // namespace varnholt
