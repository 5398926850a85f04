#pragma once
#include <concepts>
#include <memory>
#include <optional>
#include <type_traits>
#include <utility>

#include "base/reactive/DefaultEquals.h"
#include "base/reactive/Fn.h"
#include "base/reactive/Source.h"
#include "base/reactive/Unit.h"

namespace varnholt {

// One class for each value type, not for each lambda: that keeps builds fast.
template <class T>
struct Callee final : Hears<T> {
  explicit Callee(Fn<void(Pass<T>)> f) : f(std::move(f)) {}
  void OnNext(Pass<T> value) override { f(value); }
  Fn<void(Pass<T>)> f;
};

// The same with ears for the end.
template <class T>
struct FullCallee final : Hears<T> {
  FullCallee(Fn<void(Pass<T>)> next, Fn<void(std::exception_ptr)> error, Fn<void()> completed)
      : next(std::move(next)), error(std::move(error)), completed(std::move(completed)) {}
  void OnNext(Pass<T> value) override { next(value); }
  void OnError(std::exception_ptr e) override {
    if (error) {
      error(e);
      this->Dispose();
    } else {
      Listener::OnError(e);
    }
  }
  void OnCompleted() override {
    if (completed) completed();
    this->Dispose();
  }
  Fn<void(Pass<T>)> next;
  Fn<void(std::exception_ptr)> error;
  Fn<void()> completed;
};

// Values over time: who subscribes hears them until the owner ends, the stream completes or the handle is
// disposed. Nothing happens before somebody subscribes. A callback may leave out the value.
//   cash.Amount().Subscribe(life, [this](double v) { _view.ShowCash(v); });
// A property calls back before Subscribe has returned its handle. To hear something once, say so in the
// stream: ready.IfTrue().First().Subscribe(…); the handle is for ending it from outside.
template <class T>
class Observable {
 public:
  using Element = T;
  Observable() = default;
  explicit Observable(Origin<T>* origin) : _origin(origin) {}

  [[gnu::noinline]] Disposable Subscribe(IDisposer& owner, Fn<void(Pass<T>)> f) const {
    return Listen(owner, new Callee<T>(std::move(f)));
  }
  Disposable Subscribe(IDisposer& owner, Fn<void(Pass<T>)> next, Fn<void(std::exception_ptr)> error,
                       Fn<void()> completed = {}) const {
    return Listen(owner, new FullCallee<T>(std::move(next), std::move(error), std::move(completed)));
  }
  void Attach(Hears<T>& l) const { _origin->Attach(l); }
  bool HasListeners() const { return _origin->HasListeners(); }

  template <class F>
  auto Select(F f) const;
  [[gnu::noinline]] Observable Where(Fn<bool(Pass<T>)> f) const;
  Observable Skip(int n) const;
  Observable Take(int n) const;
  Observable First() const { return Take(1); }
  Observable DistinctUntilChanged() const;
  Observable SkipWhile(Fn<bool(Pass<T>)> f) const;
  Observable StartWith(T first) const;
  Observable Do(Fn<void(Pass<T>)> f) const;  // on the way past
  // Folds each value into a result and tells it: source.Scan(0, [](int sum, int v) { return sum + v; })
  template <class A, class F>
  Observable<A> Scan(A start, F f) const;
  // The value before and the new one. The first pair comes with the second value, or with the first where a
  // start is given.
  Observable<std::pair<T, T>> Pairwise(std::optional<T> start = {}) const;
  // Leaves out empty pointers and empty optionals.
  Observable IfNotNull() const {
    if constexpr (std::constructible_from<bool, T> && !std::is_arithmetic_v<T>) {
      return Where([](Pass<T> v) { return static_cast<bool>(v); });
    } else {
      return *this;
    }
  }
  Observable<Unit> AsUnit() const {
    return Select([](Pass<T>) { return Unit{}; });
  }

  // Streams of yes and no
  Observable IfTrue() const requires std::same_as<T, bool> {
    return Where([](bool yes) { return yes; });
  }
  Observable IfFalse() const requires std::same_as<T, bool> {
    return Where([](bool yes) { return !yes; });
  }
  Observable Negate() const requires std::same_as<T, bool> {
    return Select([](bool yes) { return !yes; });
  }

 protected:
  Ref<Origin<T>> _origin;

 private:
  Disposable Listen(IDisposer& owner, Ref<Hears<T>> listener) const {
    const Ref<Origin<T>> origin = _origin;  // the first value may be the end of whoever keeps this stream
    owner.Add(*listener);
    if (!listener->Ended()) origin->Attach(*listener);
    return Disposable(listener.get());
  }
};

// A step of a chain: hears In, tells Out to the listener behind it; both end together.
template <class In, class Out, class Step>
struct Pipe final : Hears<In> {
  Pipe(Hears<Out>& down, Step step) : down(&down), step(std::move(step)) {}
  void OnNext(Pass<In> v) override { step(v, *down); }
  void OnCompleted() override { down->OnCompleted(); }
  void OnError(std::exception_ptr error) override { down->OnError(error); }
  void OnEnd() override {
    Listener::OnEnd();
    down->Dispose();
  }
  Ref<Hears<Out>> down;
  Step step;
};
template <class Out, class In, class Step>
[[gnu::noinline]] void Connect(Hears<Out>& down, const Observable<In>& up, Step step) {
  Ref<Pipe<In, Out, Step>> pipe(new Pipe<In, Out, Step>(down, std::move(step)));
  down.EndsWith(*pipe);
  up.Attach(*pipe);
}
template <class In, class Out>
struct SelectOrigin final : Origin<Out> {
  SelectOrigin(Observable<In> up, Fn<Out(Pass<In>)> f) : up(std::move(up)), f(std::move(f)) {}
  void Attach(Hears<Out>& down) override {
    Connect(down, up,
            [self = Ref<SelectOrigin>(this)](Pass<In> v, Hears<Out>& down) { down.OnNext(self->f(v)); });
  }
  Observable<In> up;
  Fn<Out(Pass<In>)> f;
};
template <class T>
template <class F>
auto Observable<T>::Select(F f) const {
  using Out = std::decay_t<std::invoke_result_t<F&, Pass<T>>>;
  return Observable<Out>(new SelectOrigin<T, Out>(*this, std::move(f)));
}
template <class T>
struct WhereOrigin final : Origin<T> {
  WhereOrigin(Observable<T> up, Fn<bool(Pass<T>)> f) : up(std::move(up)), f(std::move(f)) {}
  void Attach(Hears<T>& down) override {
    Connect(down, up, [self = Ref<WhereOrigin>(this)](Pass<T> v, Hears<T>& down) {
      if (self->f(v)) down.OnNext(v);
    });
  }
  Observable<T> up;
  Fn<bool(Pass<T>)> f;
};
template <class T>
Observable<T> Observable<T>::Where(Fn<bool(Pass<T>)> f) const {
  return Observable(new WhereOrigin<T>(*this, std::move(f)));
}

// Operators whose step has a state of its own for each subscription.
template <class T, class Step>
struct StatefulOrigin final : Origin<T> {
  StatefulOrigin(Observable<T> up, Step step) : up(std::move(up)), step(std::move(step)) {}
  void Attach(Hears<T>& down) override { Connect(down, up, step); }
  Observable<T> up;
  Step step;
};
template <class T>
Observable<T> Observable<T>::Skip(int n) const {
  return Observable(new StatefulOrigin(*this, [n](Pass<T> v, Hears<T>& down) mutable {
    if (n > 0)
      --n;
    else
      down.OnNext(v);
  }));
}
template <class T>
Observable<T> Observable<T>::Take(int n) const {
  return Observable(new StatefulOrigin(*this, [n](Pass<T> v, Hears<T>& down) mutable {
    if (n <= 0) return;
    const bool last = --n == 0;
    down.OnNext(v);
    if (last) down.OnCompleted();
  }));
}
template <class T>
Observable<T> Observable<T>::DistinctUntilChanged() const {
  return Observable(new StatefulOrigin(*this, [last = std::optional<T>()](Pass<T> v, Hears<T>& down) mutable {
    if (last && DefaultEquals<T>(*last, v)) return;
    last = v;
    down.OnNext(v);
  }));
}
template <class T>
Observable<T> Observable<T>::SkipWhile(Fn<bool(Pass<T>)> f) const {
  auto shared = std::make_shared<Fn<bool(Pass<T>)>>(std::move(f));
  return Observable(new StatefulOrigin(*this, [shared, through = false](Pass<T> v, Hears<T>& down) mutable {
    through = through || !(*shared)(v);
    if (through) down.OnNext(v);
  }));
}
template <class T>
Observable<T> Observable<T>::Do(Fn<void(Pass<T>)> f) const {
  auto shared = std::make_shared<Fn<void(Pass<T>)>>(std::move(f));
  return Observable(new StatefulOrigin(*this, [shared](Pass<T> v, Hears<T>& down) {
    (*shared)(v);
    down.OnNext(v);
  }));
}
template <class T>
struct StartWithOrigin final : Origin<T> {
  StartWithOrigin(Observable<T> up, T first) : up(std::move(up)), first(std::move(first)) {}
  void Attach(Hears<T>& down) override {
    {
      const CallbackScope scope;
      Core<T>::Call(down, first);
    }
    if (!down.Ended()) up.Attach(down);
  }
  Observable<T> up;
  T first;
};
template <class T>
Observable<T> Observable<T>::StartWith(T first) const {
  return Observable(new StartWithOrigin<T>(*this, std::move(first)));
}
// As StatefulOrigin, for steps that tell another type.
template <class In, class Out, class Step>
struct MappingOrigin final : Origin<Out> {
  MappingOrigin(Observable<In> up, Step step) : up(std::move(up)), step(std::move(step)) {}
  void Attach(Hears<Out>& down) override { Connect(down, up, step); }
  Observable<In> up;
  Step step;
};
template <class T>
template <class A, class F>
Observable<A> Observable<T>::Scan(A start, F f) const {
  auto step = [sum = std::move(start), f](Pass<T> v, Hears<A>& down) mutable {
    sum = f(sum, v);
    down.OnNext(sum);
  };
  return Observable<A>(new MappingOrigin<T, A, decltype(step)>(*this, std::move(step)));
}
template <class T>
Observable<std::pair<T, T>> Observable<T>::Pairwise(std::optional<T> start) const {
  using Pair = std::pair<T, T>;
  auto step = [before = std::move(start)](Pass<T> v, Hears<Pair>& down) mutable {
    std::optional<T> last = std::exchange(before, v);
    if (last) down.OnNext(Pair(std::move(*last), v));
  };
  return Observable<Pair>(new MappingOrigin<T, Pair, decltype(step)>(*this, std::move(step)));
}

}  // namespace varnholt
