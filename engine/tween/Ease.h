#pragma once
#include <cstdint>
#include <string_view>

namespace varnholt {

// How a movement gains and loses speed.
enum class Ease : std::int32_t {
  Linear,
  InSine,
  OutSine,
  InOutSine,
  InQuad,
  OutQuad,
  InOutQuad,
  InQuart,
  OutQuart,
  InOutQuart,
  InExpo,
  OutExpo,
  InOutExpo,
  InBack,
  OutBack,
  InOutBack,
  InElastic,
  OutElastic,
  InOutElastic,
  InBounce,
  OutBounce,
  InOutBounce,
  Default = OutQuad
};

// Both from 0 to 1; some swing a little beyond.
float Eased(Ease ease, float progress);

}  // namespace varnholt
