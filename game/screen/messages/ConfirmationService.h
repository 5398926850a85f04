#pragma once
#include <functional>
#include <string>

#include "base/reactive/Subject.h"

namespace varnholt {

// A question, and what follows from each answer.
struct ConfirmationDto {
  std::string DescriptionText, ConfirmationText;
  std::function<void()> ConfirmationAction;
  std::function<void()> OnCancel = {};
};

// Asks the player before something is done that can't be undone.
class ConfirmationService {
 public:
  void ShowConfirmationPanel(const std::string& description, const std::string& confirmation,
                             std::function<void()> action, std::function<void()> onCancel = {}) {
    _onNextConfirmationPanel.OnNext({description, confirmation, std::move(action), std::move(onCancel)});
  }
  const Observable<ConfirmationDto>& OnNextConfirmationPanel() const { return _onNextConfirmationPanel; }

 private:
  Subject<ConfirmationDto> _onNextConfirmationPanel;
};

}  // namespace varnholt
