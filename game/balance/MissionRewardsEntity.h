/*
 * Lists what missions pay, one reward per row; several rows can share a MissionId.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The fixed underlying type lets rows hold the enum without including RewardType.h, and has to
// match the definition there.
enum class RewardType : std::int32_t;

// What a mission pays.
struct MissionRewardsEntity {
  static constexpr const char* kTable = "MissionRewards";
  struct Param {
    std::int32_t MissionId = 0;
    varnholt::RewardType RewardType{};
    std::int32_t SubType = 0;
    double Amount = 0;
    void Tell(Fields& f) {
      f("MissionId", MissionId);
      f("RewardType", RewardType);
      f("SubType", SubType);
      f("Amount", Amount);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
