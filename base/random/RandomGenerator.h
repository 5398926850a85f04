#pragma once
#include <algorithm>
#include <fmt/format.h>
#include <ranges>
#include <span>
#include <stdexcept>
#include <string>
#include <utility>
#include <vector>

#include "base/random/IRandomRangeProvider.h"
#include "base/random/IntRange.h"

namespace varnholt {

// Draws one of several things; each is as likely as its weight says. What was drawn stays in.
//   RandomGenerator<CaptainId> draw(luck);
//   draw.AddOutcome(captain, 30);
//   draw.GetRandom();
template <class T>
class RandomGenerator {
 public:
  explicit RandomGenerator(IRandomRangeProvider& luck) : _luck(&luck) {}

  void AddOutcome(T item, std::int32_t weight) {
    if (weight < 0) throw std::logic_error(fmt::format("Invalid weight: {}", weight));
    Append(std::move(item), weight);
  }
  void RemoveOutcome(const T& item) { RemoveOutcomes(std::span(&item, 1)); }
  void RemoveOutcomes(const std::ranges::input_range auto& items) {
    _weightSum = 0;
    for (Outcome& outcome : std::exchange(_possibleOutcomes, {}))
      if (std::ranges::find(items, outcome.item) == std::ranges::end(items))
        Append(std::move(outcome.item), outcome.range.MaxValue - outcome.range.MinValue + 1);
  }

  T GetRandom() const {  // a copy: it may be removed next
    if (_weightSum <= 0) throw std::logic_error("Add Outcomes before trying to get a random Element");
    const std::int32_t hit = _luck->Range(1, _weightSum + 1);
    const auto drawn =
        std::ranges::find_if(_possibleOutcomes, [&](const Outcome& o) { return o.range.IsInRange(hit); });
    if (drawn == _possibleOutcomes.end())
      throw std::logic_error(
          fmt::format("Hit: 1 <= {} <= {} with possible Outcomes: {}", hit, _weightSum, ToText()));
    return drawn->item;
  }

 private:
  struct Outcome {
    T item;
    IntRange range;  // the hits that draw it; they follow on each other from 1 up to the sum
  };
  void Append(T item, std::int32_t weight) {
    _possibleOutcomes.push_back({std::move(item), {_weightSum + 1, _weightSum + weight}});
    _weightSum += weight;
  }
  std::string ToText() const {
    std::string text;
    for (const auto& [item, range] : _possibleOutcomes) {
      if (!text.empty()) text += ", ";
      if constexpr (fmt::is_formattable<T>::value) text += fmt::format("Item: {}, ", item);
      text += fmt::format("Range: {}...{}", range.MinValue, range.MaxValue);
    }
    return "[" + text + "]";
  }

  IRandomRangeProvider* _luck;
  std::vector<Outcome> _possibleOutcomes;
  std::int32_t _weightSum = 0;
};

}  // namespace varnholt
