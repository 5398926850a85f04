#pragma once
#include "base/reactive/Hub.h"

namespace varnholt {

// Tells values to one subscriber. Once that one has ended it is silent.
template <class T>
class Observer {
 public:
  explicit Observer(Hub<T>& hub) : _hub(&hub) {}
  void OnNext(Pass<T> value) const {
    const CallbackScope scope;
    if (!_hub->Ended()) Core<T>::Call(*_hub->down, value);
  }
  void OnCompleted() const {
    const CallbackScope scope;
    _hub->Gone();
  }
  void OnError(std::exception_ptr error) const {
    const CallbackScope scope;
    if (!_hub->Ended()) _hub->down->OnError(std::move(error));
  }

 private:
  Ref<Hub<T>> _hub;
};

// A stream out of anything that can be listened to by hand. The function runs for each subscriber; `life`
// ends with the subscription:
//   Create<int>([&](IDisposer& life, const Observer<int>& to) { … OnDisposal(life, [&] { … }); })
template <class T>
struct CreateOrigin final : Origin<T> {
  using F = Fn<void(IDisposer&, const Observer<T>&)>;
  explicit CreateOrigin(F f) : f(std::move(f)) {}
  void Attach(Hears<T>& down) override {
    Ref<Hub<T>> hub(new Hub<T>(down));
    f(hub->life, Observer<T>(*hub));
  }
  F f;
};
template <class T>
Observable<T> Create(typename CreateOrigin<T>::F f) {
  return Observable<T>(new CreateOrigin<T>(std::move(f)));
}

}  // namespace varnholt
