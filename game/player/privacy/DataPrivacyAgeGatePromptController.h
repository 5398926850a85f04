#pragma once
#include "base/container/Lazy.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/storage/AddressOpener.h"
#include "game/player/privacy/DataPrivacyAgeGatePromptView.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// Lets nobody past who is too young.
class DataPrivacyAgeGatePromptController final {
 public:
  DataPrivacyAgeGatePromptController(IDisposer& life, const Lazy<DataPrivacyAgeGatePromptView>& view,
                                     DataPrivacyService& privacy, const LocalizationKeys& terms,
                                     AddressOpener& addresses)
      : _open(life), _view(view), _privacy(privacy), _terms(terms), _addresses(addresses) {}

  // The player's age; 0 where they only had to certify that they are old enough.
  IPromise<std::int32_t> WaitForAgeConsent();

 private:
  void ShowTerms();
  void ListenToSlider(Slider& slider);
  void ListenToBoxes();
  void OnDisabledConfirm();
  std::int32_t GetCurrentAge() const;

  CustomLifecycle _open;
  const Lazy<DataPrivacyAgeGatePromptView> _view;
  DataPrivacyService& _privacy;
  const LocalizationKeys& _terms;
  AddressOpener& _addresses;
  bool _disabledConfirmTriedWithUnderAgeInfo = false;
  std::int32_t _attemptCounter = 1;
};

}  // namespace varnholt
