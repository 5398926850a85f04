#include "packages/promises/AnyPromise.h"

#include "packages/promises/PromiseFramework.h"

namespace varnholt {

void PromiseListener::OnEnd() {
  if (InPromise::Alone()) return;
  InPromise::Unlink();
  Release();  // as the promise holds it no longer
}

void AnyPromise::Listen(PromiseListener& listener) {
  if (listener.Ended()) return;
  if (IsPending()) {
    listener.Retain();
    listener.InPromise::PutBefore(_listeners);
  } else if (_stage == Stage::Disposed) {
    listener.Dispose();
  } else {
    const Ref<AnyPromise> keep(this);
    const CallbackScope scope;
    Tell(listener);
  }
}

void AnyPromise::Settle(Stage stage, const void* outcome) {
  _stage = stage;
  _outcome = outcome;
  if (_listeners.Alone()) return;
  const Ref<AnyPromise> keep(this);
  const CallbackScope scope;
  Link telling;
  telling.TakeAll(_listeners);
  // A listener may end any of the others: those leave the list by themselves.
  while (!telling.Alone()) Tell(*Ref<PromiseListener>(&First(telling)));
}

void AnyPromise::Tell(PromiseListener& listener) const {
  listener.Dispose();  // it hears once
  try {
    listener.OnSettled(*this);
  } catch (...) {
    Report(Exception::Current());
  }
}

void AnyPromise::Dispose() {
  if (!IsPending()) return;
  const Ref<AnyPromise> keep(this);
  _stage = Stage::Disposed;
  Link leaving;
  leaving.TakeAll(_listeners);
  while (!leaving.Alone()) First(leaving).Dispose();
}

void AnyPromise::Report(const Exception& error) const {
  PromiseFramework::ReportUnhandledException({error, ValueType().Name(), ReasonType().Name()});
}

}  // namespace varnholt
