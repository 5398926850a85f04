#pragma once
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "packages/dataplatform/IDataPlatformSdk.h"

namespace varnholt {

class AnalyticsBus final : public IAnalyticsBus {
 public:
  using Interfaces = Serves<IAnalyticsBus>;
  AnalyticsBus(IDataPlatformSdk& sdk, IMVPLogger& log) : _sdk(sdk), _log(log) {}
  void Publish(const IDataPlatformPayload& payload) override;

 private:
  IDataPlatformSdk& _sdk;
  IMVPLogger& _log;
};

}  // namespace varnholt
