#pragma once
#include <algorithm>
#include <memory>
#include <optional>

#include "packages/remoteaccess/IServerCall.h"
#include "packages/remoteaccess/ServerCallStateMachine.h"

namespace varnholt {

// One attempt at a call. The execution drives it, and its listeners hear of it until it is disposed.
template <class T>
class SingleServerCall : public IServerCall<T> {
 public:
  explicit SingleServerCall(IServerCallLogger& logger)
      : SingleServerCall(ServerCallStateMachine(logger), ReactiveProperty<float>(),
                         std::make_shared<Outcome>()) {}
  ~SingleServerCall() { Dispose(); }
  SingleServerCall(const SingleServerCall&) = delete;

  ServerCallState State() const { return _state.State().Value(); }
  void ToSent() { _state.Send(); }
  void Progress(float progress) { _progress.Set(std::clamp(progress, 0.f, 1.f)); }
  void ToSuccess(T result) {
    _outcome->result = std::move(result);
    _progress.Set(1);
    _state.Succeed();
  }
  void ToTimeout() { _state.Timeout(); }
  void ToError(Exception exception) {
    _outcome->exception = std::move(exception);
    _state.Fail();
  }
  void ToCancel() { _state.Cancel(); }

  using IServerCall<T>::Life;
  void Dispose() { Life().Dispose(); }  // nobody hears of it any more

 private:
  struct Outcome {
    std::optional<T> result;
    Exception exception;
  };
  using Streams = typename IServerCall<T>::Streams;

  SingleServerCall(ServerCallStateMachine state, ReactiveProperty<float> progress,
                   std::shared_ptr<Outcome> outcome)
      : IServerCall<T>(
            Streams{Entering(state, ServerCallState::Sent), progress,
                    Entering(state, ServerCallState::Success).Select([outcome](Unit) {
                      return *outcome->result;
                    }),
                    Entering(state, ServerCallState::Error).Select([outcome](Unit) {
                      return outcome->exception;
                    }),
                    Entering(state, ServerCallState::Cancel), Entering(state, ServerCallState::Timeout)},
            std::make_shared<Disposer>()),
        _state(std::move(state)),
        _progress(std::move(progress)),
        _outcome(std::move(outcome)) {}
  static Observable<Unit> Entering(const ServerCallStateMachine& machine, ServerCallState wanted) {
    return machine.State().Where([wanted](ServerCallState state) { return state == wanted; }).AsUnit();
  }

  ServerCallStateMachine _state;
  ReactiveProperty<float> _progress;
  std::shared_ptr<Outcome> _outcome;
};

}  // namespace varnholt
