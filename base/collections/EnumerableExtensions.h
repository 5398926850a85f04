#pragma once
// Questions to lists that the standard algorithms don't answer in one word.
#include <algorithm>
#include <cstdint>
#include <functional>
#include <iterator>
#include <optional>
#include <ranges>
#include <stdexcept>
#include <tuple>
#include <vector>

namespace varnholt {

template <std::ranges::input_range R>
using ElementOf = std::ranges::range_value_t<R>;

template <std::ranges::input_range R>
std::optional<ElementOf<R>> FirstOrEmpty(R&& source) {
  const auto first = std::ranges::begin(source);
  if (first == std::ranges::end(source)) return {};
  return *first;
}
// A pointer that fits but points nowhere is no find.
template <std::ranges::input_range R, class F>
std::optional<ElementOf<R>> FirstOrEmpty(R&& source, F fits) {
  const auto found = std::ranges::find_if(source, std::move(fits));
  if (found == std::ranges::end(source)) return {};
  if constexpr (std::equality_comparable_with<ElementOf<R>, std::nullptr_t>) {
    if (*found == nullptr) return {};
  }
  return *found;
}

// The element of which `better` says that no later one beats it. Of equals the later one wins: whom a
// broadside hits depends on it.
template <std::ranges::forward_range R, class F, class Better>
ElementOf<R> LastBest(R&& source, F key, Better better) {
  auto best = std::ranges::begin(source);
  if (best == std::ranges::end(source)) throw std::logic_error("Sequence contains no elements");
  for (auto next = std::next(best); next != std::ranges::end(source); ++next)
    if (!better(std::invoke(key, *best), std::invoke(key, *next))) best = next;
  return *best;
}
template <std::ranges::forward_range R, class F>
ElementOf<R> MaxObj(R&& source, F key) {
  return LastBest(source, std::move(key), std::ranges::greater());
}
template <std::ranges::forward_range R, class F>
ElementOf<R> MinObj(R&& source, F key) {
  return LastBest(source, std::move(key), std::ranges::less());
}

// Of an even number the upper of the two in the middle.
template <std::ranges::input_range R, class F>
ElementOf<R> UnbalancedMedian(R&& source, F key) {
  std::vector<ElementOf<R>> sorted(std::ranges::begin(source), std::ranges::end(source));
  if (sorted.empty()) throw std::logic_error("Sequence contains no elements");
  std::ranges::stable_sort(sorted, {}, std::move(key));
  return std::move(sorted[sorted.size() / 2]);
}

// Walks two lists in step, as far as the shorter one goes.
template <std::ranges::input_range A, std::ranges::input_range B, class F>
void ForEach(A&& firsts, B&& seconds, F action) {
  auto second = std::ranges::begin(seconds);
  for (auto&& first : firsts) {
    if (second == std::ranges::end(seconds)) return;
    std::invoke(action, first, *second);
    ++second;
  }
}
template <std::ranges::input_range A, std::ranges::input_range B, class F>
auto Zip(A&& firsts, B&& seconds, F combiner) {
  std::vector<std::decay_t<
      std::invoke_result_t<F&, std::ranges::range_reference_t<A>, std::ranges::range_reference_t<B>>>>
      all;
  ForEach(firsts, seconds, [&](auto&& a, auto&& b) { all.push_back(std::invoke(combiner, a, b)); });
  return all;
}

// Each element of the first list with each of the others, the first one changing last.
template <std::ranges::input_range First, std::ranges::input_range... Rest>
auto CrossJoin(const First& source, const Rest&... seconds) {
  std::vector<std::tuple<ElementOf<First>, ElementOf<Rest>...>> all;
  for (const auto& first : source) {
    if constexpr (sizeof...(Rest) == 0) {
      all.emplace_back(first);
    } else {
      for (const auto& rest : CrossJoin(seconds...)) all.push_back(std::tuple_cat(std::tuple(first), rest));
    }
  }
  return all;
}

// What so many calls of the mapper give, in their order.
template <class F>
auto TimesSelect(std::int32_t amount, F mapper) {
  if (amount < 0) throw std::out_of_range("amount");
  std::vector<std::decay_t<std::invoke_result_t<F&>>> all;
  all.reserve(static_cast<std::size_t>(amount));
  for (; amount > 0; --amount) all.push_back(mapper());
  return all;
}

}  // namespace varnholt
