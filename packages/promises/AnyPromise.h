#pragma once
#include <cstdint>

#include "base/container/Type.h"
#include "base/errors/Exception.h"
#include "base/reactive/IDisposer.h"

namespace varnholt {

class AnyPromise;
struct InPromise : Link {};  // a type of its own, as an Ending stands in a list, too

// One who waits for a promise. It hears once; before that it ends with its owner, if it has one, and what it
// held is let go.
class PromiseListener : public Ending, private InPromise {
 public:
  virtual void OnSettled(const AnyPromise& promise) = 0;

 private:
  friend class AnyPromise;
  void OnEnd() final;
};

// What all promises share, whatever they carry: who waits, and who could still settle it. Main thread only,
// as all streams.
class AnyPromise {
 public:
  AnyPromise() = default;
  AnyPromise(const AnyPromise&) = delete;
  void Retain() { ++_refs; }
  void Release() {
    if (--_refs == 0) delete this;
  }

  bool IsPending() const { return _stage == Stage::Pending; }
  bool IsResolved() const { return _stage == Stage::Resolved; }
  // The value or the reason of a settled promise, by those who know its type.
  template <class T>
  const T& Outcome() const {
    return *static_cast<const T*>(_outcome);
  }
  virtual Exception Error() const = 0;  // its reason for those who listen for exceptions
  virtual const Type& ValueType() const = 0;
  virtual const Type& ReasonType() const = 0;

  // Tells it in its turn, or at once when the promise has settled.
  void Listen(PromiseListener& listener);
  // The promise will never settle: what its listeners held is let go.
  void Dispose();
  void Report(const Exception& error) const;

  // When nobody is left who could settle it, its listeners must not keep each other alive.
  void AddResolver() { ++_resolvers; }
  void DropResolver() {
    if (--_resolvers == 0) Dispose();
  }

 protected:
  enum class Stage : std::uint8_t { Pending, Resolved, Rejected, Disposed };
  virtual ~AnyPromise() = default;
  void Settle(Stage stage, const void* outcome);

 private:
  void Tell(PromiseListener& listener) const;
  static PromiseListener& First(const Link& list) {
    return static_cast<PromiseListener&>(static_cast<InPromise&>(*list.next));
  }

  std::uint32_t _refs = 0, _resolvers = 0;
  Stage _stage = Stage::Pending;
  const void* _outcome = nullptr;
  Link _listeners;
};

}  // namespace varnholt
