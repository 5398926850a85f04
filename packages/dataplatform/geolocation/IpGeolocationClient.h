#pragma once
#include "base/container/Serves.h"
#include "base/logging/ILogger.h"
#include "base/reactive/Scheduler.h"
#include "engine/web/WebClient.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

struct GeoResult {
  std::string CountryCode;
  DateTime Time;
};

class IGeoClient {
 public:
  virtual ~IGeoClient() = default;
  virtual IPromise<GeoResult> GetGeoData() = 0;  // always resolves
};

// Asks a server in which country this device is. Where no address says which one, nobody knows.
class IpGeolocationClient final : public IGeoClient {
 public:
  using Interfaces = Serves<IGeoClient>;
  static constexpr const char *K_unknownCountryCode = "XX", *K_errorCountryCode = "YY";

  IpGeolocationClient(const std::string& serviceAddress, const std::string& accessKey, IDisposer& life,
                      Scheduler& time, WebClient& web, ILogger& log)
      : _url(serviceAddress.empty() ? "" : serviceAddress + "/check"),
        _accessKey(accessKey),
        _life(life),
        _time(time),
        _web(web),
        _log(log) {}
  IPromise<GeoResult> GetGeoData() override;

 private:
  std::string CountryFrom(const WebAnswer& answer) const;

  const std::string _url, _accessKey;
  IDisposer& _life;
  Scheduler& _time;
  WebClient& _web;
  ILogger& _log;
};

}  // namespace varnholt
