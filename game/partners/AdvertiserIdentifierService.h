/*
 * Keeps the last known advertising id at hand and in the player's preferences. The value starts
 * from what was stored, so readers have it before the phone answers. Each answer that isn't empty
 * replaces it, and the subscription from Initialize stores it.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Serves.h"
#include "base/reactive/ReactiveProperty.h"
#include "engine/storage/IPlayerPrefs.h"
#include "platform/tracking/IMobileAdIdService.h"

namespace varnholt {

class IAdvertiserIdentifierService {
 public:
  // Lets an implementation be deleted through the interface.
  virtual ~IAdvertiserIdentifierService() = default;
  // The number by which advertisers know this device, as far as the phone has ever told it.
  virtual const IReadOnlyReactiveProperty<std::string>& AdvertisingId() const = 0;
  virtual IPromise<std::string> GetAdvertisementIdentifierAsync() = 0;  // asks the phone again
};

class AdvertiserIdentifierService final : public IAdvertiserIdentifierService, public IInitializable {
 public:
  using Interfaces = Serves<IAdvertiserIdentifierService>;
  AdvertiserIdentifierService(IDisposer& life, IMobileAdIdService& phone, IPlayerPrefs& prefs)
      : _life(life), _phone(phone), _prefs(prefs), _advertisingId(prefs.AdvertisingId()) {}

  const IReadOnlyReactiveProperty<std::string>& AdvertisingId() const override { return _advertisingId; }
  IPromise<std::string> GetAdvertisementIdentifierAsync() override {
    return _phone.GetAdId().Then(
        _life,
        [this](const std::string& id) {
          // An empty answer is dropped, so it can't wipe out the id that is known.
          if (!id.empty()) _advertisingId.Set(id);
        },
        [] {});  // the last one stays
  }
  void Initialize() override {
    // Subscribed before the phone is asked, so that its answer is stored even if it comes at once.
    _advertisingId.Subscribe(_life, [this](const std::string& id) { _prefs.SetAdvertisingId(id); });
    // The promise isn't needed here; the answer arrives through _advertisingId.
    GetAdvertisementIdentifierAsync();
  }

 private:
  IDisposer& _life;
  IMobileAdIdService& _phone;
  IPlayerPrefs& _prefs;
  ReactiveProperty<std::string> _advertisingId;
};

}  // namespace varnholt
