#pragma once
#include <memory>

#include "base/errors/Exception.h"
#include "base/reactive/Disposer.h"
#include "base/reactive/Observable.h"
#include "packages/optional/IOptional.h"

namespace varnholt {

// What becomes of a question to a server. Who asks late hears at once what has happened; only time-outs are
// not repeated. Handlers end with their owner or with the call, whichever is first.
//   _queue.Request(executor, request)
//       .OnSuccess(_life, [this](const Answer& answer) { … })
//       .OnError(_life, [this](const Exception& error) { … });
template <class T>
class IServerCall {
 public:
  struct Streams {
    Observable<Unit> sent;
    Observable<float> progress;  // from 0 to 1
    Observable<T> success;
    Observable<Exception> error;
    Observable<Unit> cancel, timeout;
  };
  IServerCall(Streams streams, std::shared_ptr<Disposer> life)
      : _streams(std::move(streams)), _life(std::move(life)) {}

  const IServerCall& OnSent(IDisposer& owner, Fn<void()> handler) const {
    return Hear(owner, _streams.sent, std::move(handler));
  }
  const IServerCall& OnProgress(IDisposer& owner, Fn<void(float)> handler) const {
    return Hear(owner, _streams.progress, std::move(handler));
  }
  // A result may be null where the request allows that; it is told only to those who ask for it.
  const IServerCall& OnSuccess(IDisposer& owner, Fn<void(Pass<T>)> handler,
                               bool triggerOnNullResult = false) const {
    return Hear(owner, triggerOnNullResult ? _streams.success : Present(), std::move(handler));
  }
  const IServerCall& OnError(IDisposer& owner, Fn<void(const Exception&)> handler) const {
    return Hear(owner, _streams.error, std::move(handler));
  }
  const IServerCall& OnCancel(IDisposer& owner, Fn<void()> handler) const {
    return Hear(owner, _streams.cancel, std::move(handler));
  }
  const IServerCall& OnTimeout(IDisposer& owner, Fn<void()> handler) const {
    return Hear(owner, _streams.timeout, std::move(handler));
  }

  // The same call with what the function makes of its result.
  template <class F>
  auto Select(F mapper) const {
    using M = std::decay_t<std::invoke_result_t<F&, Pass<T>>>;
    return IServerCall<M>({_streams.sent, _streams.progress, Present().Select(std::move(mapper)),
                           _streams.error, _streams.cancel, _streams.timeout},
                          _life);
  }

 protected:
  Disposer& Life() const { return *_life; }

 private:
  template <class V, class F>
  const IServerCall& Hear(IDisposer& owner, const Observable<V>& stream, F handler) const {
    _life->Add(*stream.Subscribe(owner, std::move(handler)));
    return *this;
  }
  Observable<T> Present() const {
    return _streams.success.Where([](Pass<T> result) { return !IsNull(result); });
  }
  Streams _streams;
  std::shared_ptr<Disposer> _life;  // of all handlers
};

}  // namespace varnholt
