/*
 * Receives the attribution SDK's callbacks and passes them on as four streams, success and failure
 * for conversion data and for app opens. Each callback first logs the raw text, then publishes.
 * AttributionService subscribes to the two success streams once the player has agreed, which may
 * be after the answer came in.
 */
#pragma once
#include "base/container/Serves.h"
#include "base/reactive/ReplaySubject.h"
#include "platform/attribution/AttributionSdk.h"

namespace varnholt {

// What the attribution SDK found out about the player, as streams. Whoever comes late hears the last answer.
class AttributionCallbackTracker final : public IAttributionReceiver {
 public:
  using Data = std::map<std::string, std::optional<std::string>>;
  explicit AttributionCallbackTracker(AttributionSdk& sdk) : _sdk(sdk) {}

  // A key can be there without a value, hence the optional in Data; readers have to handle both
  // that and a missing key.
  const Observable<Data>& OnConversionDataSuccess() const { return _conversion; }
  const Observable<Unit>& OnConversionDataFail() const { return _conversionFailed; }
  const Observable<Data>& OnAppOpenAttribution() const { return _opened; }
  const Observable<Unit>& OnAppOpenAttributionFailure() const { return _openedFailed; }

  void onConversionDataSuccess(const std::string& conversionData) override {
    _sdk.Log("onConversionDataSuccess", conversionData);
    // The JSON is parsed after logging, so the raw text is in the log even if parsing fails.
    _conversion.OnNext(AttributionSdk::JsonToMap(conversionData));
  }
  void onConversionDataFail(const std::string& error) override {
    _sdk.Log("onConversionDataFail", error);
    // Subscribers learn only that it failed; the reason goes to the log.
    _conversionFailed.OnNext({});
  }
  void onAppOpenAttribution(const std::string& attributionData) override {
    _sdk.Log("onAppOpenAttribution", attributionData);
    _opened.OnNext(AttributionSdk::JsonToMap(attributionData));
  }
  void onAppOpenAttributionFailure(const std::string& error) override {
    _sdk.Log("onAppOpenAttributionFailure", error);
    _openedFailed.OnNext({});
  }

 private:
  AttributionSdk& _sdk;
  // A buffer of one: a late subscriber gets the latest answer, not those before it.
  const ReplaySubject<Data> _conversion{1}, _opened{1};
  const ReplaySubject<Unit> _conversionFailed{1}, _openedFailed{1};
};

}  // namespace varnholt
