/*
 * Turns each confirmation that the service announces into an open panel with its own texts and
 * answers. Initialize listens for questions, and ShowPanel fills the view, wires both answers and
 * opens it. The answers are subscribed under _question, which is reset for each new question and
 * at each answer.
 */
#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "game/messages/ConfirmationService.h"
#include "game/messages/ConfirmationView.h"
#include "game/panels/PanelController.h"

namespace varnholt {

// Asks one question at a time; the next one takes its place.
class ConfirmationController final : public PanelController<ConfirmationView> {
 public:
  ConfirmationController(IDisposer& life, const Lazy<ConfirmationView>& view, const PanelFramework& framework,
                         const ConfirmationService& confirmations)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _confirmations(confirmations),
        _question(life) {}
  void Initialize() override {
    _confirmations.OnNextConfirmationPanel().Subscribe(
        _life, [this](const ConfirmationDto& question) { ShowPanel(question); });
  }

 private:
  // Empty because the buttons are wired anew for each question in ShowPanel, not once for the
  // view.
  void InitializeView() override {}

  void ShowPanel(const ConfirmationDto& question) {
    // Ends the answers of the question before; otherwise one tap would also run the earlier
    // action.
    _question.Reset();
    View().SetDescriptionText(question.DescriptionText);
    View().SetConfirmationText(question.ConfirmationText);
    // One answer: a second tap, while the panel leaves, must not buy a second time.
    View().ConfirmButton().OnClickAsObservable().Subscribe(_question,
                                                           [this, confirm = question.ConfirmationAction] {
                                                             _question.Reset();
                                                             Close();
                                                             // Runs after Close, so an action that asks another
                                                             // question doesn't have its new panel closed by this
                                                             // one.
                                                             confirm();
                                                           });
    View().OnCloseButton().Subscribe(_question, [this, cancel = question.OnCancel] {
      _question.Reset();
      // OnCancel may be left out. ConfirmationAction is called without such a test, so each
      // question must bring one.
      if (cancel) cancel();
    });
    Open();
  }

  const ConfirmationService& _confirmations;
  CustomLifecycle _question;
};

}  // namespace varnholt
