#pragma once
#include "base/container/Context.h"
#include "base/network/INetworkConnectionProvider.h"
#include "engine/views/ActivityIndicatorService.h"
#include "game/player/accounts/IDevicePlatformAuthService.h"
#include "game/player/cloudsave/UiInteractionEventBus.h"
#include "game/player/cloudsave/UiInteractionPayloadFactory.h"
#include "packages/cloudsave/CloudSaveSyncException.h"
#include "packages/cloudsave/ICloudSaveStatusModifier.h"
#include "packages/cloudsave/SavegameMetaDataModel.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// Cloud save without a server: the test says what is found and when. Whatever is asked waits for Answer or
// Fail.
struct TestCloud final : ICloudSaveStatusModifier, IDevicePlatformAuthService, INetworkConnectionProvider {
  void Install(Context& context) {
    context.Instance<ICloudSaveStatusModifier>(*this);
    context.Instance<IDevicePlatformAuthService>(*this);
    context.Instance<INetworkConnectionProvider>(*this);
    context.Single<ActivityIndicatorView>();
    context.Single<ActivityIndicatorService>();
    context.Single<UiInteractionEventBus>();
    context.Single<UiInteractionPayloadFactory>();
  }
  void Answer(CloudSaveStatus found = CloudSaveStatus::Synced) {
    status.Set(found);
    std::exchange(waiting, {}).value().Resolve();
  }
  void Fail(const Exception& reason) { std::exchange(waiting, {}).value().Reject(reason); }
  void Fail(CloudSaveError error) { Fail(Exception::Make<CloudSaveSyncException>(error)); }

  const IReadOnlyReactiveProperty<CloudSaveStatus>& Status() const override { return status; }
  const ISavegameMetaDataProvider& LocalMetaData() const override { return local; }
  const ISavegameMetaDataProvider& RemoteMetaData() const override { return remote; }
  IPromise<> InitializeCloudSave() override { return Ask("look"); }
  IPromise<> TakeLocal() override { return Ask("take local"); }
  IPromise<> TakeRemote() override { return Ask("take remote"); }

  const IReadOnlyReactiveProperty<bool>& IsAuthenticated() const override { return signedIn; }
  const IReadOnlyReactiveProperty<std::string>& AuthenticationId() const override { return name; }
  AuthenticationProvider AuthProvider() const override { return AuthenticationProvider::google; }
  std::string PlayerName() const override { return name.Value(); }
  bool CanSwitchPlayer() const override { return canSwitch; }
  IPromise<> Authenticate(bool silent) override { return Ask(silent ? "sign in silently" : "sign in"); }
  void Logout() override {
    signedIn.Set(false);
    asked.emplace_back("sign out");
  }
  bool GetHasUserOptedOut() const override { return false; }
  void AutoAuthenticate() override {}

  const IReadOnlyReactiveProperty<bool>& IsConnected() const override { return connected; }

  ReactiveProperty<CloudSaveStatus> status;
  SavegameMetaDataModel local, remote;
  ReactiveProperty<bool> signedIn{true}, connected{true};
  ReactiveProperty<std::string> name{"Jonn"};
  bool canSwitch = true;
  std::vector<std::string> asked;
  std::optional<IResolver<>> waiting;

 private:
  IPromise<> Ask(const char* what) {
    asked.emplace_back(what);
    return Promise::Create([&](const IResolver<>& resolver) { waiting = resolver; });
  }
};

}  // namespace varnholt
