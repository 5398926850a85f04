#pragma once
#include "base/random/RandomGenerator.h"

namespace varnholt {

// For who draws of many kinds.
class RandomGeneratorFactory {
 public:
  explicit RandomGeneratorFactory(IRandomRangeProvider& luck) : _luck(luck) {}
  template <class T>
  RandomGenerator<T> CreateGenerator() const {
    return RandomGenerator<T>(_luck);
  }

 private:
  IRandomRangeProvider& _luck;
};

}  // namespace varnholt
