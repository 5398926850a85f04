#pragma once

namespace varnholt {

// Brings back what was bought for good, such as to a new phone.
class IPurchaseRestoreService {
 public:
  virtual ~IPurchaseRestoreService() = default;
  // Whether players must be able to ask for it. Elsewhere each island gets them by itself.
  virtual bool CanRestorePurchases() const = 0;
  virtual void Restore() = 0;
};

}  // namespace varnholt
