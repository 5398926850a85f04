#pragma once
#include "engine/text/Text.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

enum class AccountDeletionPopUpState : std::int32_t { Legal = 1, Consequences = 2 };

// First the question, then what is lost.
class AccountDeletionView final : public PanelView {
 public:
  AccountDeletionView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "AccountDeletionView") {}
  AroundPanel Around() const override { return {}; }

  const IReadOnlyButton& ConfirmButton() const { return Part<ReactiveButton>("ConfirmButton"); }
  const IReadOnlyButton& CancelButton() const { return Part<ReactiveButton>("CancelButton"); }
  void SetState(AccountDeletionPopUpState state, const std::string& description) {
    Part("Legal").SetVisible(state == AccountDeletionPopUpState::Legal);
    Part("Consequences").SetVisible(state == AccountDeletionPopUpState::Consequences);
    Part<Text>("Description").SetText(description);
  }
};

}  // namespace varnholt
