#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

enum class LoginTrigger : std::int32_t {
  FirstLoginAttempt = 0,
  SettingsPanelConnection = 1,
  FirstLinkAttempt = 2,
  LegacyLinkAttempt = 3,
  AuthSDKLogin = 4
};
enum class LoginMethod : std::int32_t {
  DeviceId = 0,
  GooglePlayGames = 1,
  GameCenter = 2,
  AppleTeams = 3,
  AuthSDKLogin = 4
};

template <>
inline constexpr EnumName<LoginTrigger> enumNames<LoginTrigger>[] = {
    {LoginTrigger::FirstLoginAttempt, "FirstLoginAttempt"},
    {LoginTrigger::SettingsPanelConnection, "SettingsPanelConnection"},
    {LoginTrigger::FirstLinkAttempt, "FirstLinkAttempt"},
    {LoginTrigger::LegacyLinkAttempt, "LegacyLinkAttempt"},
    {LoginTrigger::AuthSDKLogin, "AuthSDKLogin"}};
template <>
inline constexpr EnumName<LoginMethod> enumNames<LoginMethod>[] = {
    {LoginMethod::DeviceId, "DeviceId"},
    {LoginMethod::GooglePlayGames, "GooglePlayGames"},
    {LoginMethod::GameCenter, "GameCenter"},
    {LoginMethod::AppleTeams, "AppleTeams"},
    {LoginMethod::AuthSDKLogin, "AuthSDKLogin"}};

struct LoginRequestedEventContext {
  varnholt::LoginMethod LoginMethod{};
  std::string RequestId;
  DateTime RequestClientTimeUtc;
  std::string LoginId;
  EventContext ExtraData;  // told instead of all the others
};

struct LoginResponseReceivedEventContext {
  varnholt::LoginMethod LoginMethod{};
  std::int64_t MillisecondsSinceRequest = 0;
  std::string RequestId;
  DateTime RequestClientTimeUtc;
  std::string ResponsePayload;
  std::int32_t ResponseCode = 0;
};

// One that was made without its details has no name.
class LoginEventPayload {
 public:
  std::string Trigger;
  std::map<std::string, JsonText> Context;

  const std::string& GetEventName() const { return _eventName; }
  void Tell(Fields& f) {
    f("Trigger", Trigger);
    f("Context", Context);
  }

 protected:
  LoginEventPayload() = default;
  LoginEventPayload(DataPlatformEventName name, LoginTrigger trigger, std::map<std::string, JsonText> context)
      : Trigger(EnumHelper<LoginTrigger>::NameOf(trigger)),
        Context(std::move(context)),
        _eventName(EnumHelper<DataPlatformEventName>::NameOf(name)) {}

 private:
  std::string _eventName;
};

struct LoginRequestedEventPayload : LoginEventPayload {
  LoginRequestedEventPayload() = default;
  LoginRequestedEventPayload(LoginTrigger trigger, const LoginRequestedEventContext& context);
};

struct LoginResponseReceivedEventPayload : LoginEventPayload {
  LoginResponseReceivedEventPayload() = default;
  LoginResponseReceivedEventPayload(LoginTrigger trigger, const LoginResponseReceivedEventContext& context);
};

}  // namespace varnholt
