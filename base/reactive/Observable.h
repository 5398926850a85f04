#pragma once
#include <memory>
#include <optional>
#include <type_traits>
#include <vector>

#include "base/reactive/Fn.h"
#include "base/reactive/IDisposer.h"

namespace varnholt {

template <class T>
using Pass = std::conditional_t<std::is_trivially_copyable_v<T> && sizeof(T) <= 16, T, const T&>;
struct Unit {
  bool operator==(const Unit&) const = default;
};

// ---- listening ------------------------------------------------------------------------------
class Source;
struct InSource : Link {};  // second chain, so that it has its own type

class Listener : public Ending, private InSource {
 public:
  void EndsWith(Ending& up) {
    _up = &up;
    _behind = true;
  }  // `up` feeds it; up's end is its end
  virtual void OnCompleted() { Dispose(); }

 protected:
  void OnEnd() override;  // leaves its source in constant time
 private:
  friend class Source;
  template <class T>
  friend class Core;
  union {
    Source* _source = nullptr;
    Ending* _up;
  };
  std::uint32_t _heard = 0;  // number of the latest value it heard
};
template <class T>
class Hears : public Listener {
 public:
  virtual void OnNext(Pass<T> value) = 0;
};

// What all sources share; knows no value type.
class Source {
 public:
  void Retain() { ++_refs; }
  void Release() {
    if (--_refs == 0) delete this;
  }
  bool HasListeners() const { return !_list.Alone(); }

 protected:
  virtual ~Source() {
    while (!_list.Alone()) {
      auto& l = At(_list.next);
      Drop(l);
      l.Dispose();
      l.Release();
    }
  }
  virtual void Settle() {}  // the outermost telling is over
  void Join(Listener& l) {
    if (l.Ended()) return;
    l._source = this;
    l._heard = _version;
    l.Retain();
    l.InSource::PutBefore(_list);
  }
  static Listener& At(Link* link) { return static_cast<Listener&>(static_cast<InSource&>(*link)); }
  static void Drop(Listener& l) {
    l.InSource::Unlink();
    l._source = nullptr;
  }
  [[gnu::noinline]] void Tidy() {
    _untidy = false;
    Settle();
    for (Link* i = _list.next; i != &_list;) {
      auto& l = At(i);
      i = i->next;
      if (l.Ended()) {
        Drop(l);
        l.Release();
      }
    }
  }
  friend class Listener;
  struct Telling {  // one delivery; deliveries nest
    explicit Telling(Source& s) : s(s), outer(s._now) { s.Retain(); }
    [[gnu::always_inline]] ~Telling() {
      s._now = outer;
      if (s._untidy && !outer) s.Tidy();
      s.Release();
    }
    Source& s;
    Listener* outer;
    Callback callback;
  };
  std::uint32_t _refs = 0;
  bool _untidy = false;  // someone left, or a value was set, while telling
  Link _list;
  Listener* _now = nullptr;  // who is being told
  std::uint32_t _version = 0;
};
inline void Listener::OnEnd() {
  if (!_source) return;
  if (_behind) {
    std::exchange(_up, nullptr)->Dispose();
    return;
  }
  if (_source->_now) {
    _source->_untidy = true;
    return;
  }
  Source::Drop(*this);
  Release();
}

template <class T>
class Origin : public Source {  // how a stream is listened to
 public:
  virtual void Attach(Hears<T>& l) = 0;
};

// Tells values. When Tell returns, everyone has heard the value, and each hears all values in the order they
// happened: a value set from inside a callback first brings those up to date who have not yet heard the
// running one. Who joins meanwhile hears only later values.
template <class T>
class Core : public Origin<T> {
 public:
  void Tell(Pass<T> value) {
    if (this->_list.Alone()) return;
    Source::Telling telling(*this);
    const std::uint32_t mine = ++this->_version;
    if (telling.outer)
      KeepForOthers(value);
    else
      _first = mine, _running = &value;
    for (Link* i = this->_list.next; i != &this->_list; i = i->next) {
      auto& l = static_cast<Hears<T>&>(Source::At(i));
      this->_now = &l;
      if (l._heard + 1 == mine && !l._ended) {
        l._heard = mine;
        Call(l, value);
      } else if (l._heard != this->_version)
        CatchUp(l);
    }
  }
  void Attach(Hears<T>& l) override { this->Join(l); }

 protected:
  void Settle() override { _later.clear(); }
  static void Call(Hears<T>& l, Pass<T> value) {
    try {
      l.OnNext(value);
    } catch (...) {
      Callback::Failed();
    }
  }
  std::vector<std::unique_ptr<T>> _later;  // values set while another was being told
 private:
  [[gnu::noinline]] void KeepForOthers(Pass<T> value) {
    this->_untidy = true;
    _later.push_back(std::make_unique<T>(value));
  }
  [[gnu::noinline]] void CatchUp(Hears<T>& l) {
    if (std::int32_t(l._heard + 1 - _first) < 0) l._heard = _first - 1;
    while (!l._ended && l._heard != this->_version) {
      const std::uint32_t next = ++l._heard;
      Call(l, next == _first ? *_running : *_later[next - _first - 1]);
    }
  }
  std::uint32_t _first = 0;
  const T* _running = nullptr;  // the outermost value, number _first
};

// ---- streams --------------------------------------------------------------------------------
// One class for each value type, not for each lambda: that keeps builds fast.
template <class T>
struct Callee final : Hears<T> {
  explicit Callee(Fn<void(Pass<T>)> f) : f(std::move(f)) {}
  void OnNext(Pass<T> value) override { f(value); }
  Fn<void(Pass<T>)> f;
};

template <class T>
class Observable {
 public:
  using Element = T;
  Observable() = default;
  explicit Observable(Origin<T>* origin) : _origin(origin) {}

  [[gnu::noinline]] Disposable Subscribe(IDisposer& owner, Fn<void(Pass<T>)> f) const {
    Ref<Hears<T>> l(new Callee<T>(std::move(f)));
    owner.Add(*l);
    if (!l->Ended()) _origin->Attach(*l);
    return Disposable(l.get());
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

 protected:
  Ref<Origin<T>> _origin;
};

// A step of a chain: hears In, tells Out to the listener behind it; both end together.
template <class In, class Out, class Step>
struct Pipe final : Hears<In> {
  Pipe(Hears<Out>& down, Step step) : down(&down), step(std::move(step)) {}
  void OnNext(Pass<In> v) override { step(v, *down); }
  void OnCompleted() override { down->OnCompleted(); }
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
    if (last && *last == v) return;
    last = v;
    down.OnNext(v);
  }));
}

}  // namespace varnholt
