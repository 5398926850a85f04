#include "game/player/privacy/DataPrivacyAgeGatePromptController.h"

#include "game/shell/WebLinks.h"
#include "packages/promises/Promise.h"

namespace varnholt {

IPromise<std::int32_t> DataPrivacyAgeGatePromptController::WaitForAgeConsent() {
  ShowTerms();
  if (Slider* slider = _view->AgeSlider()) {
    ListenToSlider(*slider);
  } else {
    ListenToBoxes();
  }
  _view->DisabledConfirmButton().OnClickAsObservable().Subscribe(_open, [this] { OnDisabledConfirm(); });
  _view->Open(nullptr);
  return Promise::Create<std::int32_t>([this](const IResolver<std::int32_t>& resolver) {
    _view->ConfirmButton().OnClickAsObservable().First().Subscribe(_open, [this, resolver] {
      if (_disabledConfirmTriedWithUnderAgeInfo)
        _privacy.PublishAgeInfoModifiedAfterDisabledConfirmTriedEvent();
      const std::int32_t age = GetCurrentAge();
      _view->Close();
      _open.Reset();
      resolver.Resolve(age);
    });
  });
}

void DataPrivacyAgeGatePromptController::ShowTerms() {
  const std::string policy = WebLinks::LinkTag(_terms.Get("PrivacyPolicy"), WebLinks::PrivacyPolicy),
                    terms = WebLinks::LinkTag(_terms.Get("TermsAndConditions"), WebLinks::TermsAndConditions);
  const std::string text = _terms.Get(_view->AgeSlider() ? "AgeGateConfirmingPrivacyPolicyText"
                                                         : "AgeGateCertifyTermsAndConditions");
  _view->SetTermsText(FormatMessage(text, {policy, terms}))
      .Subscribe(_open, [this](const std::string& address) { _addresses.Open(address); });
}

void DataPrivacyAgeGatePromptController::ListenToSlider(Slider& slider) {
  slider.Value().Subscribe(_open, [this] {
    _view->SetAgeText(GetCurrentAge());
    _view->SetConfirmAvailability(_privacy.IsAgeAboveThreshold(GetCurrentAge()));
  });
  slider.OnPointerUpAsObservable().First().Subscribe(
      _open, [this] { _privacy.PublishAgeGateSliderInteractedEvent(); });
}

void DataPrivacyAgeGatePromptController::ListenToBoxes() {
  const auto check = [this] {
    _view->SetConfirmAvailability(_view->AboveAgeToggle()->IsOn().Value() &&
                                  _view->PrivacyPolicyToggle()->IsOn().Value());
  };
  for (Toggle* box : {_view->AboveAgeToggle(), _view->PrivacyPolicyToggle()}) {
    box->SetOn(false);  // nobody agrees by default
    box->IsOn().Skip(1).Subscribe(_open, check);
  }
  check();
}

// Whoever changes the answer after that may not have told the truth.
void DataPrivacyAgeGatePromptController::OnDisabledConfirm() {
  if (_view->AgeSlider()) {
    const std::int32_t ageAttempt = GetCurrentAge();
    _privacy.PublishAgeGateDisabledConfirmTriedEvent(ageAttempt, _attemptCounter++);
    if (ageAttempt >= 1) _disabledConfirmTriedWithUnderAgeInfo = true;
  } else if (_view->PrivacyPolicyToggle()->IsOn().Value() && !_view->AboveAgeToggle()->IsOn().Value()) {
    _disabledConfirmTriedWithUnderAgeInfo = true;
  }
}

std::int32_t DataPrivacyAgeGatePromptController::GetCurrentAge() const {
  constexpr float kOldest = 80;  // at the slider's end
  const Slider* slider = _view->AgeSlider();
  return slider ? static_cast<std::int32_t>(slider->Value().Value() * kOldest) : 0;
}

}  // namespace varnholt
