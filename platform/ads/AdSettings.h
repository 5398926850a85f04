#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// How videos come to this game.
struct AdSettings {
  std::string SdkKey = "varnholt-test";  // without one no video is ever loaded
  std::string RewardedAdUnitIdAndroid = "varnholt-rewarded-android";
  std::string RewardedAdUnitIdIos = "varnholt-rewarded-ios";
  std::int32_t RetryInterval = 5;               // seconds after a video could not be loaded
  std::int32_t LoadVideoTimeoutInSeconds = 10;  // then the player is told that there is none
  std::int32_t TestVideoSeconds = 8;
  void Tell(Fields& f) {
    f("SdkKey", SdkKey);
    f("RewardedAdUnitIdAndroid", RewardedAdUnitIdAndroid);
    f("RewardedAdUnitIdIos", RewardedAdUnitIdIos);
    f("RetryInterval", RetryInterval);
    f("LoadVideoTimeoutInSeconds", LoadVideoTimeoutInSeconds);
    f("TestVideoSeconds", TestVideoSeconds);
  }
};

}  // namespace varnholt
