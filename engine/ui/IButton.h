#pragma once
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// A button, for those who only listen. Each event comes from one of two twins, so that a locked button can
// answer too.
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
  virtual const Observable<Unit>& OnDownRampedAsObservable() const = 0;  // held: faster and faster
  virtual const Observable<bool>& OnClickInteractable()
      const = 0;  // every click; whether it was interactable
};

class IButton : public IReadOnlyButton {
 public:
  virtual bool Interactable() const = 0;
  virtual void SetInteractable(bool interactable) = 0;
};

}  // namespace varnholt
