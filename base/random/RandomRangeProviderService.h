#pragma once
#include <random>

#include "base/container/Context.h"
#include "base/random/IRandomRangeProvider.h"

namespace varnholt {

// One sequence for the whole game: played again with the same seed, it brings the same luck.
class RandomRangeProviderService final : public IRandomRangeProvider {
 public:
  using Interfaces = Serves<IRandomRangeProvider>;
  explicit RandomRangeProviderService(std::uint32_t seed) : _engine(seed) {}
  RandomRangeProviderService();  // different each time

  std::int32_t Range(std::int32_t inclusiveMinValue, std::int32_t exclusiveMaxValue) override;

 private:
  std::mt19937_64 _engine;
};

}  // namespace varnholt
