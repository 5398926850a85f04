/*
 * Draws evenly spread whole numbers from one engine, so each draw moves the sequence on for
 * whoever draws next.
 */
#include "base/random/RandomRangeProviderService.h"

#include <stdexcept>

namespace varnholt {
namespace {

std::mt19937_64 NewLuck() {
  std::random_device device;
  // A single 32-bit value could start no more than 2^32 different sequences.
  std::seed_seq seed{device(), device(), device(), device(), device(), device(), device(), device()};
  return std::mt19937_64(seed);
}

}  // namespace

RandomRangeProviderService::RandomRangeProviderService() : _engine(NewLuck()) {}

std::int32_t RandomRangeProviderService::Range(std::int32_t inclusiveMinValue,
                                               std::int32_t exclusiveMaxValue) {
  if (inclusiveMinValue >= exclusiveMaxValue)
    throw std::invalid_argument("There is no number in an empty range");
  // The distribution includes both ends, hence the minus one. It can't overflow, as the check
  // above has ruled out the lowest int32 as upper bound.
  return std::uniform_int_distribution(inclusiveMinValue, exclusiveMaxValue - 1)(_engine);
}

}  // namespace varnholt
