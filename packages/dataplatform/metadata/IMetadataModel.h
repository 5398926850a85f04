#pragma once
#include <vector>

#include "base/reactive/ReactiveProperty.h"
#include "packages/dataplatform/events/EventDto.h"

namespace varnholt {

// Fills in what stands beside every event, and knows whether enough of it is known to send any.
class IMetadataModel {
 public:
  virtual ~IMetadataModel() = default;
  virtual const IReadOnlyReactiveProperty<bool>& Complete() const = 0;
  virtual const IReadOnlyReactiveProperty<std::vector<std::string>>& IncompleteProperties() const = 0;
  virtual void SetAllowIncompleteMetadata(bool allow) = 0;
  virtual void AddOrReplaceProvider(const IMetadata& metadata) = 0;
  virtual void Populate(EventDto& event) = 0;
  // Fills in what must be known to send the event, and wasn't yet when it happened.
  virtual void UpdateEssential(EventDto& event) = 0;
  // Takes out what the player no longer lets anybody know, also when the event has waited for long.
  virtual void Withhold(EventDto& event) = 0;
  virtual void AllowGeoClientCall() = 0;
  virtual void CheckComplete() = 0;
};

}  // namespace varnholt
