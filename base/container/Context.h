#pragma once
// Contexts own services and hand them to each other's constructors.
#include <cstddef>
#include <memory>
#include <string>
#include <string_view>
#include <tuple>
#include <type_traits>
#include <vector>

#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Disposer.h"

namespace varnholt {

struct IInitializable {
  virtual ~IInitializable() = default;
  virtual void Initialize() = 0;
};
struct ITickable {
  virtual ~ITickable() = default;
  virtual void Tick() = 0;
};
struct IDisposable {
  virtual ~IDisposable() = default;
  virtual void Dispose() = 0;
};

// Identity and name of a type; the type may be only declared.
struct Type {
  std::string_view name;
};
template <class T>
constexpr std::string_view NameOf() {
  std::string_view s = __PRETTY_FUNCTION__;  // "... [with T = NAME; std::string_view = ...]"
  s.remove_prefix(s.find("T = ") + 4);
  return s.substr(0, s.find(';'));
}
template <class T>
inline constexpr Type type{NameOf<T>()};

template <class... I>
struct Serves {};  // a class says: using Interfaces = Serves<IA, IB>;

class Context;
struct Binding;

// A rehearsal asks a constructor for its wishes and never enters it: the last wish throws.
struct Rehearsal {
  enum How { Ref, Lazily, New, Maybe, Every };
  struct Wish {
    const Type* what;
    How how;
  };
  struct Over {};
  std::vector<Wish> wishes;
  int left = -1;
  void Note(const Type& t, How how) {
    wishes.push_back({&t, how});
    if (--left == 0) throw Over();
  }
  alignas(std::max_align_t) static inline char nobody[64];
};

// Who is being made, and for whom: the chain an error prints.
struct Asking {
  Context& context;
  const Binding* making;
  const Asking* by;
  Rehearsal* rehearsal = nullptr;
  std::shared_ptr<CustomLifecycle>* own = nullptr;  // what is made while playing gets an IDisposer of its own
  template <class I>
  I& Ref() const {
    return *static_cast<I*>(Get(type<I>));
  }
  void* Get(const Type& wanted) const;   // throws, naming the chain
  void* Find(const Type& wanted) const;  // null when nobody binds it
  std::shared_ptr<void> New(const Type& wanted) const;
  std::vector<void*> All(const Type& wanted) const;
};

template <class I>
class Lazy {  // made at first use
 public:
  explicit Lazy(const Asking& a) : _context(&a.context) {
    if (a.rehearsal) a.rehearsal->Note(type<I>, Rehearsal::Lazily);
  }
  I& operator*() const;
  I* operator->() const { return &**this; }
  I* IfMade() const { return _made; }

 private:
  Context* _context;
  mutable I* _made = nullptr;
};
template <class I>
class All {  // every binding of I, outer contexts first
 public:
  explicit All(std::vector<void*> v) : _all(std::move(v)) {}
  std::size_t size() const { return _all.size(); }
  struct It {
    void* const* p;
    I& operator*() const { return *static_cast<I*>(*p); }
    It& operator++() {
      ++p;
      return *this;
    }
    bool operator==(const It&) const = default;
  };
  It begin() const { return {_all.data()}; }
  It end() const { return {_all.data() + _all.size()}; }

 private:
  std::vector<void*> _all;
};

template <class T>
inline constexpr bool isHolder = false;
template <class T>
inline constexpr bool isHolder<std::shared_ptr<T>> = true;
template <class T>
inline constexpr bool isHolder<Lazy<T>> = true;
template <class T>
inline constexpr bool isHolder<All<T>> = true;
template <class T>
concept Service = std::is_class_v<T> && !isHolder<std::remove_const_t<T>>;

// Stands for "whatever the constructor wants here".
struct WantedHolder {
  const Asking* asking;
  template <Service I>
  operator I*() const {
    return static_cast<I*>(asking->Find(type<std::remove_const_t<I>>));
  }
  template <class I>
  operator std::shared_ptr<I>() const {
    return std::static_pointer_cast<I>(asking->New(type<I>));
  }
  template <class I>
  operator Lazy<I>() const {
    return Lazy<I>(*asking);
  }
  template <class I>
  operator All<I>() const {
    return All<I>(asking->All(type<I>));
  }
};
struct Wanted : WantedHolder {
  template <Service I>
  operator I&() const {
    return *static_cast<I*>(asking->Get(type<std::remove_const_t<I>>));
  }
};
template <class T>
struct WantedBy : WantedHolder {  // a lone parameter must not be mistaken for a copy
  template <class I>
  requires(Service<I> && !std::is_same_v<std::remove_const_t<I>, T>) operator I&() const {
    return *static_cast<I*>(this->asking->Get(type<std::remove_const_t<I>>));
  }
};
template <class T, std::size_t>
using AnyWanted = const Wanted&;

template <class T, class... Given>
struct Maker {
  template <std::size_t... I>
  static constexpr bool Fits(std::index_sequence<I...>) {
    return std::is_constructible_v<T, Given..., AnyWanted<T, I>...>;
  }
  static constexpr int Arity() {
    return []<std::size_t... N>(std::index_sequence<N...>) {
      int arity = -1;
      ((Fits(std::make_index_sequence<24 - N>{}) && (arity = 24 - N, true)) || ...);
      return arity;
    }
    (std::make_index_sequence<24>{});
  }
  static T* Make(const Asking& a, Given... given) {
    constexpr int arity = Arity();
    if constexpr (arity >= 2 || (arity == 1 && sizeof...(Given) > 0)) {
      if (a.rehearsal) a.rehearsal->left = arity;
      return [&]<std::size_t... I>(std::index_sequence<I...>) {
        const Wanted w{&a};
        return new T(static_cast<Given&&>(given)..., (static_cast<void>(I), w)...);
      }
      (std::make_index_sequence<arity>{});
    } else if constexpr (std::is_constructible_v<T, Given...>) {
      if (a.rehearsal) return nullptr;
      return new T(static_cast<Given&&>(given)...);
    } else {
      static_assert(std::is_constructible_v<T, WantedBy<T>>,
                    "no constructor takes these arguments first and then services only");
      if (a.rehearsal) a.rehearsal->left = 1;
      return new T(WantedBy<T>{{&a}});
    }
  }
};

// All that the container knows of a class: plain tables, so that a class costs little to compile.
struct Face {
  const Type* type;
  std::ptrdiff_t offset;
};
struct ClassInfo {
  const Type* type;
  void (*destroy)(void*);
  const Face* faces;
  int faceCount;
  std::ptrdiff_t initializable, tickable, disposable;  // -1: is none
};
template <class T, class I>
std::ptrdiff_t OffsetOf() {  // an upcast to a plain base moves the pointer by a fixed amount
  if constexpr (!std::is_base_of_v<I, T>)
    return -1;
  else {
    constexpr std::uintptr_t any = 1 << 16;
    return std::ptrdiff_t(reinterpret_cast<std::uintptr_t>(static_cast<I*>(reinterpret_cast<T*>(any))) - any);
  }
}
template <class T>
struct ServedBy {
  using type = Serves<T>;
};
template <class T>
requires requires { typename T::Interfaces; }
struct ServedBy<T> {
  using type = typename T::Interfaces;
};
template <class T, class... I>
const ClassInfo& MakeInfo(Serves<I...>) {
  static_assert((std::is_base_of_v<I, T> && ...), "the class does not implement an interface it lists");
  static const Face faces[] = {{&type<I>, OffsetOf<T, I>()}...};
  static const ClassInfo info{&type<T>,
                              [](void* p) { delete static_cast<T*>(p); },
                              faces,
                              sizeof...(I),
                              OffsetOf<T, IInitializable>(),
                              OffsetOf<T, ITickable>(),
                              OffsetOf<T, IDisposable>()};
  return info;
}
template <class T>
const ClassInfo& InfoOf() {
  return MakeInfo<T>(typename ServedBy<T>::type{});
}

struct Binding {
  const ClassInfo* info = nullptr;
  Context* home = nullptr;
  void* (*make)(const Asking&, void* given) = nullptr;
  void* (*rehearse)(const Asking&, void* given) = nullptr;  // of what a factory makes
  std::shared_ptr<void> given;
  void* object = nullptr;
  bool owned = true, atOnce = false, each = false, making = false;
  Binding& AtOnce() {
    atOnce = true;
    return *this;
  }
};

template <class A>
A Pretend() {  // a run-time argument that no constructor will see
  if constexpr (std::is_reference_v<A>)
    return reinterpret_cast<A>(Rehearsal::nobody);
  else
    return A{};
}

// Makes a T with run-time arguments; the rest comes from the context that declared the factory.
template <class Signature>
class Factory;
template <class T, class... A>
class Factory<T(A...)> {
 public:
  Factory(Context& c, T* (*make)(const Asking&, A...)) : _context(c), _make(make) {}
  [[nodiscard]] std::shared_ptr<T> operator()(A... a) const {
    std::shared_ptr<CustomLifecycle> own;
    const Asking asking{_context, nullptr, nullptr, nullptr, &own};
    T* made = _make(asking, static_cast<A&&>(a)...);
    return std::shared_ptr<T>(made, [own](T* t) {  // silent at once, gone when the outermost callback returns
      if (own) own->Reset();
      Callback::Later([t, own] { delete t; });
    });
  }

 private:
  Context& _context;
  T* (*_make)(const Asking&, A...);
};

template <class T>
void KeepWith(IDisposer& owner, std::shared_ptr<T> object) {
  OnDisposal(owner, [object]() mutable { object.reset(); });
}

class Context {
 public:
  explicit Context(std::string name, Context* outer = nullptr);
  ~Context();
  Context(const Context&) = delete;

  // bindings
  template <class T, class... Given>
  Binding& Single(Given&&... given) {
    return Bind<T>(false, std::forward<Given>(given)...);
  }
  template <class T, class... Given>
  Binding& Each(Given&&... given) {
    return Bind<T>(true, std::forward<Given>(given)...);
  }
  template <class T, class F>
  Binding& Hand(F) {
    Binding& b = Add(InfoOf<T>(), false);
    b.make = [](const Asking& a, void*) -> void* { return F{}(a); };
    return b;
  }
  template <class I>
  void Instance(I& object) {
    AddInstance(type<I>, &object);
  }
  template <class T>
  void Adopt(std::shared_ptr<T> object) {  // an argument of a small context: its hooks run here
    Binding& b = Add(InfoOf<T>(), false);
    b.object = object.get();
    b.given = std::move(object);
  }
  template <class T>
  void Makes() {
    AddFactory<T>(static_cast<typename T::Factory*>(nullptr));
  }

  // requests; also while installing
  template <class I>
  I& Get() {
    return *static_cast<I*>(Asking{*this, nullptr, nullptr}.Get(type<I>));
  }

  void Start();  // makes what starts by itself, then Initialize() in binding order
  void Tick();
  void End();                        // all falls silent now; memory goes when the outermost callback returns
  std::vector<std::string> Check();  // every wish of every class bound here, without making any
  void MakeAll();                    // for the test that every binding resolves
  IDisposer& Lifetime();
  const std::string& Name() const { return _name; }
  std::size_t Made() const { return _order.size(); }

 private:
  friend struct Asking;
  template <class T, class... Given>
  Binding& Bind(bool each, Given&&... given) {
    Binding& b = Add(InfoOf<T>(), each);
    if constexpr (sizeof...(Given) == 0) {
      b.make = [](const Asking& a, void*) -> void* { return Maker<T>::Make(a); };
    } else {
      using All = std::tuple<Given...>;  // lvalues stay references, others are kept
      b.given = std::make_shared<All>(std::forward<Given>(given)...);
      b.make = [](const Asking& a, void* g) -> void* {
        return std::apply([&](auto&... x) { return Maker<T, decltype(x)...>::Make(a, x...); },
                          *static_cast<All*>(g));
      };
    }
    return b;
  }
  template <class T, class... A>
  void AddFactory(Factory<T(A...)>*) {
    using F = Factory<T(A...)>;
    Binding& b = Add(InfoOf<F>(), false);
    b.make = [](const Asking& a, void*) -> void* { return new F(a.context, &Maker<T, A...>::Make); };
    b.rehearse = [](const Asking& a, void*) -> void* { return Maker<T, A...>::Make(a, Pretend<A>()...); };
  }
  std::vector<Rehearsal::Wish> Wishes(Binding&);
  Binding* Whose(const Type&, bool& known);
  Binding& Add(const ClassInfo&, bool each);
  void AddInstance(const Type&, void*);
  void* Resolve(Binding&, const Asking& by);
  struct Table;
  std::string _name;
  Context* _outer;
  std::unique_ptr<Table> _table;
  std::vector<std::unique_ptr<Binding>> _bindings;
  std::vector<Binding*> _order, _ticking;  // in order of construction
  std::vector<Binding*> _starting;
  std::unique_ptr<Disposer> _disposer;
  bool _ended = false;
};
template <class I>
I& Lazy<I>::operator*() const {
  if (!_made) _made = &_context->template Get<I>();
  return *_made;
}

}  // namespace varnholt
