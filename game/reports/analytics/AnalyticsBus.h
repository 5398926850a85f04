#pragma once
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "packages/dataplatform/IDataPlatformSdk.h"

namespace varnholt {

class AnalyticsBus final : public IAnalyticsBus {
 public:
  using Interfaces = Serves<IAnalyticsBus>;
  AnalyticsBus(IDataPlatformSdk& dataPlatform, IMVPLogger& log) : _dataPlatform(dataPlatform), _log(log) {}
  void Publish(const IDataPlatformPayload& payload) override;

 private:
  IDataPlatformSdk& _dataPlatform;
  IMVPLogger& _log;
};

}  // namespace varnholt
