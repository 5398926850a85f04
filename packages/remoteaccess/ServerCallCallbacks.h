#pragma once
#include "base/reactive/Subject.h"
#include "packages/remoteaccess/SingleServerCall.h"

namespace varnholt {

// A whole call, which may take several attempts. It follows the newest one; only the queue knows when an
// error is the last. Copies are the same call.
template <class T>
class ServerCallCallbacks : public IServerCall<T> {
 public:
  ServerCallCallbacks() : ServerCallCallbacks(Channels()) {}

  void AddServerCall(IDisposer& owner, SingleServerCall<T>& attempt, bool triggerOnNullResult) const {
    _to.sent.Set(false);
    attempt
        .OnSent(owner, [to = _to] { to.sent.SetForced(true); })
        // The attempt tells at once that it stands at 0.
        .OnProgress(owner, [to = _to](float progress) { to.progress.Set(progress); })
        .OnSuccess(
            owner, [self = *this](Pass<T> result) { self.End(self._to.result, result); }, triggerOnNullResult)
        .OnCancel(owner, [self = *this] { self.End(self._to.cancelled, true); })
        .OnTimeout(owner, [to = _to] { to.timeout.OnNext(); });
  }
  void ToError(const Exception& error) const { End(_to.error, error); }

 private:
  struct Channels {
    ReactiveProperty<bool> sent;  // told for each attempt
    ReactiveProperty<float> progress;
    ReactiveProperty<std::optional<T>> result;
    ReactiveProperty<Exception> error;
    ReactiveProperty<bool> cancelled;
    Subject<Unit> timeout;
  };
  explicit ServerCallCallbacks(Channels to)
      : IServerCall<T>({to.sent.IfTrue().AsUnit(), to.progress,
                        to.result.IfNotNull().Select([](const std::optional<T>& result) { return *result; }),
                        to.error.IfNotNull(), to.cancelled.IfTrue().AsUnit(), to.timeout},
                       std::make_shared<Disposer>()),
        _to(std::move(to)) {}
  // Whoever still listens is told, and forgotten.
  template <class V, class W>
  void End(const ReactiveProperty<V>& channel, const W& value) const {
    channel.Set(value);
    this->Life().Dispose();
  }

  Channels _to;
};

}  // namespace varnholt
