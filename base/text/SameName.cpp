#include "base/text/SameName.h"

#include <glib.h>
#include <memory>

namespace varnholt {
namespace {

std::string Plain(const std::string& name) {
  if (!g_utf8_validate(name.c_str(), -1, nullptr)) return name;
  const std::unique_ptr<char, void (*)(void*)> small(g_utf8_casefold(name.c_str(), -1), &g_free),
      whole(g_utf8_normalize(small.get(), -1, G_NORMALIZE_ALL_COMPOSE), &g_free);
  return whole.get();
}

}  // namespace

bool IsSameName(const std::string& one, const std::string& other) { return Plain(one) == Plain(other); }

}  // namespace varnholt
