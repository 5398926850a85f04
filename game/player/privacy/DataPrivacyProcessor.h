#pragma once
#include "base/container/Serves.h"
#include "base/logging/ILogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Scheduler.h"
#include "game/player/privacy/DataPrivacyAgeGatePromptController.h"
#include "game/player/privacy/IDataPrivacyState.h"
#include "game/shell/BuildKind.h"
#include "packages/dataplatform/metadata/IMetadataModel.h"
#include "packages/dataprivacy/ClientAbTestingService.h"
#include "platform/consent/IConsentPlatform.h"

namespace varnholt {

// Asks the player what has to be asked before others may know anything: first the age, where this build wants
// it, then what data may be used for, where the law does. Without an answer the last one holds, and without
// any DefaultConsentStatus.
class DataPrivacyProcessor final : public IDataPrivacyState {
 public:
  using Interfaces = Serves<IDataPrivacyState, DataPrivacyProcessor>;
  struct Surroundings {
    DataPrivacyService& Privacy;
    ClientAbTestingService& AbTests;
    const DataPrivacyConfig& Config;
    IMetadataModel& Metadata;
    IConsentPlatform& Platform;
    DataPrivacyAgeGatePromptController& AgeGate;
    const BuildKind& Build;
    const INetworkConnectionProvider& Network;
    Scheduler& Time;
    ILogger& Log;
  };
  DataPrivacyProcessor(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}

  // Resolves when nothing is left to ask; never rejects.
  IPromise<> InitializePrivacyFlowAsync(bool isFirstTimeInstall);
  // Whether one of its questions is on the screen.
  const IReadOnlyReactiveProperty<bool>& IsAsking() const { return _isAsking; }
  // At any time: what was answered can be changed.
  IPromise<> ShowConsentPanel();
  DataPrivacyRegulation GetRegulation() const override;

 private:
  bool CanEnterAgeGateFlow(bool isFirstTimeInstall);
  IPromise<> HandleAgeGateFlow(bool isFirstTimeInstall);
  bool CanEnterConsentFlow() const;
  IPromise<> HandleConsentFlow();
  IPromise<bool> InitConsentPlatform();
  IPromise<> ShowFirstLayer();
  IPromise<> ProcessConsentResponse(const ConsentResponse& response);
  void KeepConsents();
  std::vector<ServiceConsentStatusDto> CreateDefaultConsents(
      bool status, const std::vector<ServiceConsent>& responseConsents) const;
  void Error(const std::string& message, const Exception& error);

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _isAsking;
};

}  // namespace varnholt
