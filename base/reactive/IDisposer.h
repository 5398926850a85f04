#pragma once
#include <cstdint>

#include "base/reactive/CallbackScope.h"
#include "base/reactive/Ref.h"

namespace varnholt {

class IDisposer;

// Something that ends once: a subscription, a timer, a tween, an action.
class Ending : private Link {
 public:
  [[gnu::noinline]] void Dispose() {
    if (_ended) return;
    Ref<Ending> keep(this);
    _ended = true;
    if (!Alone()) {
      Unlink();
      Release();  // for the owner, who has held it until now
    }
    OnEnd();
  }
  bool Ended() const { return _ended; }
  void Retain() { ++_refs; }
  void Release() {
    if (--_refs == 0) delete this;
  }

 protected:
  virtual void OnEnd() {}
  virtual ~Ending() = default;

 private:
  friend class IDisposer;
  std::uint32_t _refs = 0;

 protected:
  bool _ended = false;
  bool _behind = false;  // of a listener: it stands behind another one, which feeds it, not at a source
};

// A handle to it. Dropping the handle ends nothing.
using Disposable = Ref<Ending>;

// Ends what was added, in the order added. After its own end it ends newcomers at once. What has several
// owners ends with the first of them.
class IDisposer {
 public:
  IDisposer() = default;
  IDisposer(const IDisposer&) = delete;
  [[gnu::noinline]] void Add(Ending& ending) {
    if (_ended) {
      ending.Dispose();
      return;
    }
    if (ending.Ended()) return;
    Ending& member = ending.Alone() ? ending : *new Share(ending);
    member.Retain();
    member.PutBefore(_list);
  }
  bool Ended() const { return _ended; }

 protected:
  ~IDisposer() { EndAll(true); }
  [[gnu::noinline]] void EndAll(bool forGood) {
    _ended = _ended || forGood;
    Link leaving;
    leaving.TakeAll(_list);
    while (!leaving.Alone()) {
      try {
        static_cast<Ending*>(leaving.next)->Dispose();
      } catch (...) {
        CallbackScope::Failed();
      }
    }
  }

 private:
  // Stands for what is in another owner's list already.
  struct Share final : Ending {
    explicit Share(Ending& e) : ending(&e) {}
    void OnEnd() override { std::exchange(ending, {})->Dispose(); }
    Disposable ending;
  };

  Link _list;
  bool _ended = false;
};

// Ties what was made elsewhere to an owner, in passing: _fade = AddTo(view.FadeOut(), life);
template <class T>
Ref<T> AddTo(Ref<T> ending, IDisposer& owner) {
  owner.Add(*ending);
  return ending;
}

// Runs the action once, when the owner ends, or now if it has.
template <class F>
Disposable OnDisposal(IDisposer& owner, F action) {
  struct Action final : Ending {
    explicit Action(F f) : f(std::move(f)) {}
    void OnEnd() override { f(); }
    F f;
  };
  Disposable d(new Action(std::move(action)));
  owner.Add(*d);
  return d;
}

}  // namespace varnholt
