#include "packages/dataplatform/payloads/LoginPayloads.h"

namespace varnholt {
namespace {

JsonText Method(LoginMethod method) { return AsJson(EnumHelper<LoginMethod>::NameOf(method)); }

// 03/01/2026 09:00:00
JsonText Written(DateTime time) {
  const std::string iso = time.ToIso();
  return AsJson(iso.substr(5, 2) + '/' + iso.substr(8, 2) + '/' + iso.substr(0, 4) + ' ' + iso.substr(11, 8));
}

}  // namespace

LoginRequestedEventPayload::LoginRequestedEventPayload(LoginTrigger trigger,
                                                       const LoginRequestedEventContext& context)
    : LoginEventPayload(DataPlatformEventName::LoginRequested, trigger,
                        context.ExtraData.value_or(std::map<std::string, JsonText>{
                            {"LoginMethod", Method(context.LoginMethod)},
                            {"LoginId", AsJson(context.LoginId)},
                            {"RequestId", AsJson(context.RequestId)},
                            {"RequestClientTimeUtc", Written(context.RequestClientTimeUtc)}})) {}

LoginResponseReceivedEventPayload::LoginResponseReceivedEventPayload(
    LoginTrigger trigger, const LoginResponseReceivedEventContext& context)
    : LoginEventPayload(
          DataPlatformEventName::LoginResponseReceived, trigger,
          {{"LoginMethod", Method(context.LoginMethod)},
           {"RequestId", AsJson(context.RequestId)},
           {"RequestClientTimeUtc", Written(context.RequestClientTimeUtc)},
           {"ResponsePayload", AsJson(context.ResponsePayload)},
           {"ResponseCode", AsJson(std::to_string(context.ResponseCode))},
           {"MillisecondsSinceRequest", AsJson(std::to_string(context.MillisecondsSinceRequest))}}) {}

}  // namespace varnholt
