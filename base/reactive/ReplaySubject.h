#pragma once
#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <deque>

#include "base/reactive/Observable.h"

namespace varnholt {

// A stream that remembers: a new subscriber first hears the last values, all of them unless a number is
// given.
template <class T>
class ReplaySubject : public Observable<T> {
  struct Memory final : Core<T> {
    explicit Memory(std::size_t most) : most(most) {}
    void Attach(Hears<T>& l) override {
      const CallbackScope scope;
      // Joins last: what a callback adds meanwhile is heard in its turn.
      for (std::uint64_t next = told - values.size(); next < told && !l.Ended(); ++next) {
        next = std::max(next, told - values.size());
        const T value = values[static_cast<std::size_t>(next - (told - values.size()))];
        Core<T>::Call(l, value);
      }
      if (!l.Ended()) Core<T>::Attach(l);
    }
    void Remember(const T& value) {
      values.push_back(value);
      if (values.size() > most) values.pop_front();
      ++told;
    }
    std::uint64_t told = 0;
    std::size_t most;
    std::deque<T> values;
  };

 public:
  explicit ReplaySubject(std::size_t most = SIZE_MAX) : Observable<T>(new Memory(most)) {}
  void OnNext(Pass<T> value) const {
    if (memory().Finished()) return;
    memory().Remember(value);
    memory().Tell(value);
  }
  void OnNext() const requires std::same_as<T, Unit> { OnNext(Unit{}); }
  void OnCompleted() const { memory().Finish(nullptr); }
  void OnError(std::exception_ptr error) const { memory().Finish(std::move(error)); }

 private:
  Memory& memory() const { return *static_cast<Memory*>(this->_origin.get()); }
};

}  // namespace varnholt
