#pragma once
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// A button, for those who only listen. Each event has two streams, one while the button can be used and one
// while it is locked, so that a locked one can answer, too.
class IReadOnlyButton {
 public:
  virtual ~IReadOnlyButton() = default;
  virtual const IReadOnlyReactiveProperty<bool>& IsInteractable() const = 0;
  virtual const Observable<Unit>& OnClickAsObservable() const = 0;
  virtual const Observable<Unit>& OnPointerUpAsObservable() const = 0;
  virtual const Observable<Unit>& OnPointerDownAsObservable() const = 0;
  virtual const Observable<Unit>& OnClickNonInteractableAsObservable() const = 0;
  virtual const Observable<Unit>& OnPointerUpNonInteractableAsObservable() const = 0;
  virtual const Observable<Unit>& OnPointerDownNonInteractableAsObservable() const = 0;
  // Again and again while it is held, faster and faster.
  virtual const Observable<Unit>& OnDownRampedAsObservable() const = 0;
  // Every click, with whether the button could be used.
  virtual const Observable<bool>& OnClickInteractable() const = 0;
};

class IButton : public IReadOnlyButton {
 public:
  virtual bool Interactable() const = 0;
  virtual void SetInteractable(bool interactable) = 0;
};

}  // namespace varnholt
