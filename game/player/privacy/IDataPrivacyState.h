#pragma once
#include "packages/dataprivacy/DataPrivacyRegulation.h"

namespace varnholt {

// Which law holds now. IDataPrivacyService knows the one under which the player answered last.
class IDataPrivacyState {
 public:
  virtual ~IDataPrivacyState() = default;
  virtual DataPrivacyRegulation GetRegulation() const = 0;
  bool RegulationIs(DataPrivacyRegulation regulation) const { return GetRegulation() == regulation; }
};

}  // namespace varnholt
