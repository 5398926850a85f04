#pragma once
#include "engine/storage/AddressOpener.h"
#include "game/player/privacy/AccountDeletionView.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "packages/dataprivacy/DataPrivacyService.h"

namespace varnholt {

// Leads whoever wants to be forgotten to the page where that can be asked for. One tap too many must not do
// it: it takes two steps.
class AccountDeletionController final : public PanelController<AccountDeletionView> {
 public:
  AccountDeletionController(IDisposer& life, const Lazy<AccountDeletionView>& view,
                            const PanelFramework& framework, DataPrivacyService& privacy,
                            const DataPrivacyConfig& config, const LocalizationKeys& terms,
                            AddressOpener& addresses)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _privacy(privacy),
        _config(config),
        _terms(terms),
        _addresses(addresses) {}

 private:
  using State = AccountDeletionPopUpState;

  void InitializeView() override {
    View().ConfirmButton().OnClickAsObservable().Subscribe(_life, [this] { OnConfirmButtonClicked(); });
    View().CancelButton().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }
  void Show(IDisposer&) override { SetState(State::Legal); }

  void OnConfirmButtonClicked() {
    if (_state == State::Legal) {
      _privacy.PublishAccountDeletionLegalConfirmClickedEvent();
      return SetState(State::Consequences);
    }
    _privacy.PublishAccountDeletionConsequencesConfirmClickedEvent();
    _addresses.Open(_config.AccountDeletionURL);
    Close();
  }
  void SetState(State state) {
    _state = state;
    View().SetState(state, state == State::Legal ? _terms.Get("AccountDeletionBody")
                                                 : _terms.Get("AccountDeletionConsequences"));
  }

  DataPrivacyService& _privacy;
  const DataPrivacyConfig& _config;
  const LocalizationKeys& _terms;
  AddressOpener& _addresses;
  State _state = State::Legal;
};

}  // namespace varnholt
