#pragma once
#include <cstdint>
#include <memory>
#include <utility>
#include <vector>

#include "base/reactive/Listener.h"

namespace varnholt {

// A value that somebody has yet to hear. All types of values share one type of list, as each more would take
// time to compile in every file.
struct AnyLater {
  virtual ~AnyLater() = default;
};
template <class T>
struct LaterValue final : AnyLater {
  explicit LaterValue(const T& value) : value(value) {}
  T value;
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
  virtual ~Source();
  virtual void Settle() {}  // the outermost telling is over; the values kept for it go next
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
  void Tidy();
  void Keep(std::unique_ptr<AnyLater> value);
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
    const CallbackScope scope;
  };
  std::uint32_t _refs = 0;
  bool _untidy = false;  // someone left, or a value was set, while telling
  Link _list;
  Listener* _now = nullptr;  // who is being told
  std::uint32_t _version = 0;
  std::vector<std::unique_ptr<AnyLater>> _later;  // values set while another was being told
};
inline void Listener::OnEnd() {
  if (!_source) return;
  if (_behind) {
    Ref<Ending> up(std::exchange(_up, nullptr));
    up->Release();
    up->Dispose();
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
    if (this->_list.Alone() || _finished) return;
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
  void Attach(Hears<T>& l) override {
    if (_finished) {
      Finish(l);
    } else {
      this->Join(l);
    }
  }
  // No value comes after this. With an error: because of it.
  void Finish(std::exception_ptr error) {
    if (_finished) return;
    _finished = true;
    _error = std::move(error);
    Source::Telling telling(*this);
    this->_untidy = true;
    for (Link* i = this->_list.next; i != &this->_list; i = i->next) {
      auto& l = static_cast<Hears<T>&>(Source::At(i));
      this->_now = &l;
      if (l._heard != this->_version) CatchUp(l);  // the end comes after all values
      if (!l._ended) Finish(l);
    }
  }
  bool Finished() const { return _finished; }
  // One listener's error reaches neither who tells nor the others.
  static void Call(Hears<T>& l, Pass<T> value) {
    try {
      l.OnNext(value);
    } catch (...) {
      CallbackScope::Failed();
    }
  }

 protected:
  void Finish(Hears<T>& l) {
    try {
      if (_error) {
        l.OnError(_error);
      } else {
        l.OnCompleted();
      }
    } catch (...) {
      CallbackScope::Failed();
    }
  }
  const T& Later(std::size_t index) const { return static_cast<LaterValue<T>&>(*this->_later[index]).value; }

 private:
  [[gnu::noinline]] void KeepForOthers(Pass<T> value) {
    this->Keep(std::unique_ptr<AnyLater>(new LaterValue<T>(value)));
  }
  [[gnu::noinline]] void CatchUp(Hears<T>& l) {
    if (std::int32_t(l._heard + 1 - _first) < 0) l._heard = _first - 1;
    while (!l._ended && l._heard != this->_version) {
      const std::uint32_t next = ++l._heard;
      Call(l, next == _first ? *_running : Later(next - _first - 1));
    }
  }
  std::uint32_t _first = 0;
  const T* _running = nullptr;  // the outermost value, number _first
  bool _finished = false;
  std::exception_ptr _error;
};

}  // namespace varnholt
