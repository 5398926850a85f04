#pragma once
#include <algorithm>
#include <optional>

#include "base/errors/Exception.h"
#include "base/reactive/ReactiveProperty.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

template <class T>
class IOperationProgress;

// Reports how an operation goes. Copies report about the same one.
template <class T>
class IProcess {
 public:
  void OnStart() const { _started.Set(true); }
  void OnProgress(float progress) const { _progress.Set(std::clamp(progress, 0.f, 1.f)); }
  void OnSuccess(T result) const {
    _progress.Set(1);
    _result.Set(std::move(result));
  }
  void OnError(Exception error) const { _error.Set(std::move(error)); }

 private:
  friend IOperationProgress<T>;
  ReactiveProperty<bool> _started;
  ReactiveProperty<float> _progress;
  ReactiveProperty<std::optional<T>> _result;
  ReactiveProperty<Exception> _error;
};

// The same for those who look on. Who comes late hears at once what has been reported.
template <class T>
class IOperationProgress {
 public:
  using Result = T;
  explicit IOperationProgress(const IProcess<T>& process) : _process(process) {}

  Observable<Unit> Start() const { return _process._started.IfTrue().AsUnit(); }
  const IReadOnlyReactiveProperty<float>& Progress() const { return _process._progress; }  // from 0 to 1
  Observable<T> Success() const {
    return _process._result.IfNotNull().Select([](const std::optional<T>& result) { return *result; });
  }
  Observable<Exception> Error() const { return _process._error.IfNotNull(); }

  // Tells four functions, which are let go once nobody is left who could report. Streams would keep them.
  template <class S, class P, class R, class E>
  void Listen(IDisposer& owner, S onStart, P onProgress, R onSuccess, E onError) const {
    _process._started.Subscribe(owner, [f = std::move(onStart)](bool started) mutable {
      if (started) f();
    });
    _process._progress.Subscribe(owner, std::move(onProgress));
    _process._result.Subscribe(owner, [f = std::move(onSuccess)](const std::optional<T>& result) mutable {
      if (result) f(*result);
    });
    _process._error.Subscribe(owner, [f = std::move(onError)](const Exception& error) mutable {
      if (error) f(error);
    });
  }

 private:
  IProcess<T> _process;
};

// Where such operations come from, and how they are joined. What a join forwards ends with its owner.
struct OperationProgress {
  // The function runs at once; what it throws is the operation's error.
  template <class T, class F>
  static IOperationProgress<T> Create(F creator) {
    const IProcess<T> process;
    try {
      creator(process);
    } catch (...) {
      process.OnError(Exception::Current());
    }
    return IOperationProgress<T>(process);
  }

  template <class A, class F>
  static auto Select(IDisposer& owner, const IOperationProgress<A>& progress, F mapper) {
    using B = std::decay_t<std::invoke_result_t<F&, const A&>>;
    return Create<B>([&](const IProcess<B>& mapped) {
      Forward(owner, progress, mapped, 0, 1);
      progress.Error().Subscribe(owner, [mapped](const Exception& error) { mapped.OnError(error); });
      progress.Success().Subscribe(
          owner, [mapped, mapper](Pass<A> value) mutable { mapped.OnSuccess(mapper(value)); });
    });
  }
  // Then another one that the function makes of the result; each is half of the way.
  template <class A, class F>
  static auto ContinueWith(IDisposer& owner, const IOperationProgress<A>& first, F continuation) {
    using B = typename std::invoke_result_t<F&, const A&>::Result;
    return Create<B>([&](const IProcess<B>& combination) {
      Forward(owner, first, combination, 0, 0.5f);
      first.Error().Subscribe(owner, [combination](const Exception& error) { combination.OnError(error); });
      first.Success().Subscribe(owner, [&owner, combination, continuation](Pass<A> value) mutable {
        Follow(owner, continuation(value), combination, 0.5f);
      });
    });
  }
  // Another one in place of an error. It begins at one half, however far the first has come.
  template <class T, class F>
  static IOperationProgress<T> ToFallback(IDisposer& owner, const IOperationProgress<T>& first, F fallback) {
    return Create<T>([&](const IProcess<T>& combination) {
      Forward(owner, first, combination, 0, 1);
      first.Success().Subscribe(owner, [combination](Pass<T> value) { combination.OnSuccess(value); });
      first.Error().Subscribe(
          owner, [&owner, combination, fallback]() mutable { Follow(owner, fallback(), combination, 0.5f); });
    });
  }

  // A promise doesn't say when it begins, so that is told when it ends.
  template <class T>
  static IOperationProgress<T> ToProgress(const IPromise<T>& promise) {
    return Create<T>([&](const IProcess<T>& process) {
      promise.Then([process](const T& value) { Finish(process, value); },
                   [process](const Exception& error) {
                     process.OnStart();
                     process.OnProgress(1);
                     process.OnError(error);
                   });
    });
  }
  template <class T, class F>
  static IOperationProgress<T> ToProgressWithFallback(IDisposer& owner, const IPromise<T>& promise,
                                                      F fallback) {
    return Create<T>([&](const IProcess<T>& process) {
      promise.Then(
          owner, [process](const T& value) { Finish(process, value); },
          [&owner, process, fallback]() mutable {
            const IOperationProgress<T> alternative = fallback();
            alternative.Start().Subscribe(owner, [process] { process.OnStart(); });
            Follow(owner, alternative, process, 0);
          });
    });
  }

 private:
  template <class T>
  static void Finish(const IProcess<T>& process, const T& value) {
    process.OnStart();
    process.OnSuccess(value);
  }
  // Start and progress, from `begin` on and over so much of the way.
  template <class A, class B>
  static void Forward(IDisposer& owner, const IOperationProgress<A>& from, const IProcess<B>& to, float begin,
                      float share) {
    from.Start().Subscribe(owner, [to] { to.OnStart(); });
    from.Progress().Subscribe(owner, [=](float progress) { to.OnProgress(begin + progress * share); });
  }
  // All but the start, over the rest of the way.
  template <class T>
  static void Follow(IDisposer& owner, const IOperationProgress<T>& from, const IProcess<T>& to,
                     float begin) {
    from.Progress().Subscribe(owner, [=](float progress) { to.OnProgress(begin + progress * (1 - begin)); });
    from.Error().Subscribe(owner, [to](const Exception& error) { to.OnError(error); });
    from.Success().Subscribe(owner, [to](Pass<T> value) { to.OnSuccess(value); });
  }
};

}  // namespace varnholt
