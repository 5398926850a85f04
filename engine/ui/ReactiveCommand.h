#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Subject.h"
#include "engine/ui/IButton.h"

namespace varnholt {

// Something the player can order, at times: those who carry it out subscribe to it.
class ReactiveCommand final : public Subject<Unit> {
 public:
  explicit ReactiveCommand(IReadOnlyReactiveProperty<bool> canExecute = ReactiveProperty<bool>(true))
      : _canExecute(std::move(canExecute)) {}
  const IReadOnlyReactiveProperty<bool>& CanExecute() const { return _canExecute; }
  // False, and nobody hears of it, while it can't be carried out.
  bool Execute() const {
    if (!_canExecute.Value()) return false;
    OnNext();
    return true;
  }

 private:
  IReadOnlyReactiveProperty<bool> _canExecute;
};

// The button gives the command, and is locked while it can't be carried out.
inline void BindTo(IDisposer& owner, const ReactiveCommand& command, IButton& button) {
  command.CanExecute().Subscribe(owner, [&button](bool can) { button.SetInteractable(can); });
  button.OnClickAsObservable().Subscribe(owner, [&command] { command.Execute(); });
}

}  // namespace varnholt
