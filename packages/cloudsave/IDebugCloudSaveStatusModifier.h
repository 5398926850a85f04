#pragma once

namespace varnholt {

// For testers: a status without a server, with this island on both sides.
class IDebugCloudSaveStatusModifier {
 public:
  virtual ~IDebugCloudSaveStatusModifier() = default;
  virtual void SetStatusSynced() = 0;
  virtual void SetStatusConflict() = 0;
};

}  // namespace varnholt
