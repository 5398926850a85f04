/*
 * Keeps a current value and tells it to newcomers as well as on each change. The state lives in
 * PropertyCore; the property classes are handles to it, so copies share one value. ToProperty
 * feeds such a core from a stream.
 */
#pragma once
#include "base/reactive/DefaultEquals.h"
#include "base/reactive/Observable.h"

namespace varnholt {

template <class T>
class PropertyCore final : public Core<T> {
 public:
  explicit PropertyCore(std::optional<T> v) : _has(v.has_value()), _value(v ? std::move(*v) : T{}) {}
  // The newest value set, even while an older one is being told: if a listener of 1 sets 2, _value
  // stays 1 but this gives 2.
  const T& Value() const { return this->_later.empty() ? _value : this->Later(this->_later.size() - 1); }
  bool HasValue() const { return _has; }
  void Set(T value, bool forced = false) {
    // Without a value yet, even one equal to T{} is told. The comparison is with the newest value,
    // so in the case above setting 1 again is a change.
    if (!forced && _has && DefaultEquals(Value(), value)) return;
    _has = true;
    if (this->_now) {  // _value is still being told: Tell keeps the new one until everybody has heard it
      this->Tell(value);
      return;
    }
    _value = std::move(value);
    this->Tell(_value);
  }
  void Attach(Hears<T>& l) override {
    // Joined first, so that the listener is in place if its own callback sets the next value.
    this->Join(l);
    if (!_has) return;
    const CallbackScope scope;
    const T value = Value();  // whoever hears it may set the next one, or end this property
    Core<T>::Call(l, value);
  }

 private:
  void Settle() override {
    if (!this->_later.empty()) _value = Value();
  }
  bool _has;
  T _value;
};

template <class T>
class IReadOnlyReactiveProperty : public Observable<T> {
 public:
  const T& Value() const { return core().Value(); }
  bool HasValue() const { return core().HasValue(); }

 protected:
  explicit IReadOnlyReactiveProperty(std::optional<T> v) : Observable<T>(new PropertyCore<T>(std::move(v))) {}
  // The cast holds because the constructor creates the origin as a PropertyCore.
  PropertyCore<T>& core() const { return *static_cast<PropertyCore<T>*>(this->_origin.get()); }
  template <class U>
  friend IReadOnlyReactiveProperty<U> ToProperty(Observable<U>, IDisposer&);
};
template <class T>
class ReactiveProperty : public IReadOnlyReactiveProperty<T> {
 public:
  explicit ReactiveProperty(T initial = T{})
      : IReadOnlyReactiveProperty<T>(std::optional<T>(std::move(initial))) {}
  // const, as it changes the shared core and not the handle.
  void Set(T value) const { this->core().Set(std::move(value)); }
  void SetForced(T value) const { this->core().Set(std::move(value), true); }
};
template <class T>
IReadOnlyReactiveProperty<T> ToProperty(Observable<T> source, IDisposer& owner) {
  IReadOnlyReactiveProperty<T> p{std::optional<T>()};
  // The Ref keeps the core alive while subscribed, even if the returned handle is dropped. Until a
  // first value comes, HasValue is false and Value gives T{}.
  source.Subscribe(owner, [core = Ref<PropertyCore<T>>(&p.core())](Pass<T> v) { core->Set(v); });
  return p;
}

}  // namespace varnholt
