#include "packages/dataplatform/geolocation/IpGeolocationClient.h"

#include "base/records/JsonRecord.h"
#include "packages/dataplatform/sending/Ask.h"

namespace varnholt {
namespace {

struct IpGeolocationResponse {
  std::optional<std::string> CountryCode;
  void Tell(Fields& f) { f("country_code", CountryCode); }
};

}  // namespace

IPromise<GeoResult> IpGeolocationClient::GetGeoData() {
  if (_url.empty()) return Promise::Resolve(GeoResult{K_errorCountryCode, _time.UtcNow()});
  return Ask(_web, {"GET", _url, {{"Authorization", _accessKey}}})
      .ThenSelect(_life, [this](const WebAnswer& answer) {
        return GeoResult{CountryFrom(answer), _time.UtcNow()};
      });
}

std::string IpGeolocationClient::CountryFrom(const WebAnswer& answer) const {
  if (answer.Failed()) {
    _log.Warning("Nobody says in which country this is: {0} {1}", answer.status, answer.error);
    return K_errorCountryCode;
  }
  if (answer.body.empty()) return K_errorCountryCode;
  try {
    return FromJson<IpGeolocationResponse>(answer.body).CountryCode.value_or(K_unknownCountryCode);
  } catch (const std::exception&) {
    _log.Critical("Response : {0}", answer.body.substr(0, 200));
    return K_errorCountryCode;
  }
}

}  // namespace varnholt
