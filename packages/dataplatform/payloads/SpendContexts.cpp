#include "packages/dataplatform/payloads/SpendContexts.h"

#include "base/reactive/DefaultEquals.h"

namespace varnholt::pellmark {
namespace {

template <class T>
bool Same(const std::optional<T>& a, const std::optional<T>& b) {
  return a && b ? DefaultEquals(*a, *b) : a.has_value() == b.has_value();
}
bool Same(std::int32_t a, std::int32_t b) { return a == b; }

template <class T>
std::size_t HashOf(const std::optional<T>& value) {
  return value ? std::hash<T>()(*value) : 0;
}
std::size_t HashOf(std::int32_t value) { return std::hash<std::int32_t>()(value); }

}  // namespace

bool SpendContext::operator==(const SpendContext& other) const {
  return std::apply(
      [&](const auto&... mine) {
        return std::apply([&](const auto&... theirs) { return (Same(mine, theirs) && ...); }, other.All());
      },
      All());
}

std::size_t SpendContext::GetHashCode() const {
  std::size_t hash = 0;
  std::apply([&hash](const auto&... value) { ((hash = hash * 397 ^ HashOf(value)), ...); }, All());
  return hash;
}

}  // namespace varnholt::pellmark
