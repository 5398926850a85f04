#pragma once
#include <memory>

#include "base/container/Type.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// Messages between features that know nothing of each other, told apart by their type. They reach those who
// listen at that moment, before Publish returns.
class IEventBus {
 public:
  virtual ~IEventBus() = default;
  template <class T>
  const Observable<T>& OnEvent() {
    return SubjectOf<T>();
  }
  template <class T>
  void Publish(const T& message) {
    SubjectOf<T>().OnNext(message);
  }

 protected:
  virtual std::shared_ptr<void>& ChannelOf(const Type& type) = 0;  // null before the type's first use

 private:
  template <class T>
  const Subject<T>& SubjectOf() {
    std::shared_ptr<void>& channel = ChannelOf(typeOf<T>);
    if (!channel) channel = std::make_shared<Subject<T>>();
    return *static_cast<const Subject<T>*>(channel.get());
  }
};

}  // namespace varnholt
