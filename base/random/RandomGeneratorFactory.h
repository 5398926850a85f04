#pragma once
#include "base/random/RandomGenerator.h"

namespace varnholt {

// For classes that need generators for several types.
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
