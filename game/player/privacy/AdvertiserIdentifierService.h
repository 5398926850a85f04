#pragma once
#include <stdexcept>

#include "base/container/IInitializable.h"
#include "base/container/Serves.h"
#include "base/reactive/ReactiveProperty.h"
#include "engine/storage/IPlayerPrefs.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "packages/dataprivacy/IDataPrivacyService.h"
#include "packages/promises/Promise.h"
#include "platform/tracking/IMobileAdIdService.h"

namespace varnholt {

class IAdvertiserIdentifierService {
 public:
  virtual ~IAdvertiserIdentifierService() = default;
  // The number by which advertisers know this device, as far as the phone has ever told it.
  virtual const IReadOnlyReactiveProperty<std::string>& AdvertisingId() const = 0;
  virtual IPromise<std::string> GetAdvertisementIdentifierAsync() = 0;  // asks the phone again
};

// Asks the phone only for players who agree to advertising that knows them, and forgets the number when they
// no longer do.
class AdvertiserIdentifierService final : public IAdvertiserIdentifierService, public IInitializable {
 public:
  using Interfaces = Serves<IAdvertiserIdentifierService>;
  AdvertiserIdentifierService(IDisposer& life, IMobileAdIdService& phone, IPlayerPrefs& prefs,
                              const IDataPrivacyService& privacy, const DataPrivacyConfig& config)
      : _life(life),
        _phone(phone),
        _prefs(prefs),
        _privacy(privacy),
        _config(config),
        _advertisingId(prefs.AdvertisingId()) {}

  const IReadOnlyReactiveProperty<std::string>& AdvertisingId() const override { return _advertisingId; }
  IPromise<std::string> GetAdvertisementIdentifierAsync() override {
    if (!HasConsent())
      return Promise::Reject<std::string>(Exception::Make<std::runtime_error>("The player doesn't agree"));
    return _phone.GetAdId().Then(
        _life,
        [this](const std::string& id) {
          if (!id.empty() && HasConsent()) _advertisingId.Set(id);
        },
        [] {});  // the last number that was told stays
  }
  void Initialize() override {
    _advertisingId.Subscribe(_life, [this](const std::string& id) { _prefs.SetAdvertisingId(id); });
    _privacy.IsStatusAvailable().IfTrue().First().Subscribe(_life, [this] {
      _privacy.OnPrivacyStateChanged().StartWith({}).Subscribe(_life, [this] { Follow(); });
    });
  }

 private:
  void Follow() {
    if (!HasConsent()) return _advertisingId.Set("");
    GetAdvertisementIdentifierAsync();
  }
  bool HasConsent() const { return _privacy.GetConsentStatus(_config.AdMediation); }

  IDisposer& _life;
  IMobileAdIdService& _phone;
  IPlayerPrefs& _prefs;
  const IDataPrivacyService& _privacy;
  const DataPrivacyConfig& _config;
  ReactiveProperty<std::string> _advertisingId;
};

}  // namespace varnholt
