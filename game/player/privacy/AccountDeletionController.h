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
                            const PanelFramework& framework, DataPrivacyService& dataPrivacyService,
                            const DataPrivacyConfig& config, const LocalizationKeys& texts,
                            AddressOpener& addresses)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _dataPrivacyService(dataPrivacyService),
        _config(config),
        _texts(texts),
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
      _dataPrivacyService.PublishAccountDeletionLegalConfirmClickedEvent();
      return SetState(State::Consequences);
    }
    _dataPrivacyService.PublishAccountDeletionConsequencesConfirmClickedEvent();
    _addresses.Open(_config.AccountDeletionURL);
    Close();
  }
  void SetState(State state) {
    _state = state;
    View().SetState(state, state == State::Legal ? _texts.Get("AccountDeletionBody")
                                                 : _texts.Get("AccountDeletionConsequences"));
  }

  DataPrivacyService& _dataPrivacyService;
  const DataPrivacyConfig& _config;
  const LocalizationKeys& _texts;
  AddressOpener& _addresses;
  State _state = State::Legal;
};

}  // namespace varnholt
