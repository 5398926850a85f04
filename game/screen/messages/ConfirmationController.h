#pragma once
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/messages/ConfirmationView.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Asks one question at a time; the next one takes its place.
class ConfirmationController final : public PanelController<ConfirmationView> {
 public:
  ConfirmationController(IDisposer& life, const Lazy<ConfirmationView>& view, const PanelFramework& framework,
                         const ConfirmationService& confirmations)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _confirmations(confirmations) {}
  void Initialize() override {
    _confirmations.OnNextConfirmationPanel().Subscribe(_life, [this](const ConfirmationDto& question) {
      _question = question;
      Open();
    });
  }

 private:
  void InitializeView() override {
    View().OnCloseButton().Subscribe(_life, [this] { Answer(_question.OnCancel); });
  }
  void Show(IDisposer& open) override {
    View().SetDescriptionText(_question.DescriptionText);
    View().SetConfirmationText(_question.ConfirmationText);
    View().ConfirmButton().OnClickAsObservable().Subscribe(open, [this] {
      Close();
      Answer(_question.ConfirmationAction);
    });
  }
  // The question is forgotten first, as its answer may ask the next one.
  void Answer(const std::function<void()>& action) {
    const auto answer = action;
    _question = {};
    if (answer) answer();
  }

  const ConfirmationService& _confirmations;
  ConfirmationDto _question;
};

}  // namespace varnholt
