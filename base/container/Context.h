#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <tuple>
#include <type_traits>
#include <unordered_map>
#include <utility>
#include <vector>

#include "base/container/Bound.h"
#include "base/container/Factory.h"
#include "base/container/Kept.h"
#include "base/container/Maker.h"
#include "base/container/Returned.h"
#include "base/reactive/Disposer.h"

namespace varnholt {

// A part of the game with a life of its own: the process, the savegame, one battle. It owns services and
// hands them to each other's constructors; an inner context sees all that the outer ones bind, never the
// reverse.
class Context {
 public:
  explicit Context(std::string name, Context* outer = nullptr);
  ~Context();
  Context(const Context&) = delete;

  // One T for all, made at its first use. The given arguments come first in its constructor. Objects among
  // them are only referred to; numbers, texts and pointers are copied.
  template <class T, class... Given>
  Bound<T> Single(Given&&... given);
  // A new T for each request: its users ask for a shared_ptr.
  template <class T, class... Given>
  Bound<T> Each(Given&&... given);
  // One object that the function makes: it takes services and returns a unique_ptr, or a reference to what
  // lives elsewhere.
  template <class F>
  auto From(F make);
  // What exists already and lives elsewhere.
  template <class T>
  void Instance(T& object) {
    Lend(object, typename ServedBy<T>::type{});
  }
  // What exists already and is started, ticked and disposed here. It is bound as itself, too.
  template <class T>
  void Adopt(std::shared_ptr<T> object);
  // The factory of T, which T names: using Factory = varnholt::Factory<T(int id)>;
  template <class T>
  void Makes() {
    BindSurroundings<T>();
    AddFactory(static_cast<typename T::Factory*>(nullptr));
  }
  // Lets an installer bind its part: a class with void Install(Context&). Its constructor takes the given
  // arguments and services that are bound by now.
  template <class TInstaller, class... Given>
  void Install(Given&&... given) {
    MakeInstaller<TInstaller>(std::forward<Given>(given)...)->Install(*this);
  }
  template <class TInstaller, class... Given>
  std::unique_ptr<TInstaller> MakeInstaller(Given&&... given) {
    return std::unique_ptr<TInstaller>(
        Maker<TInstaller, Given&&...>::Make(Asking{*this}, std::forward<Given>(given)...));
  }

  // An installer that asks for an object sees only what is bound above it.
  template <class I>
  I& Get() {
    return *static_cast<I*>(Asking{*this}.Get(typeOf<I>));
  }
  // A new T that nobody binds.
  template <class T, class... Given>
  [[nodiscard]] std::shared_ptr<T> Make(Given&&... given) {
    std::shared_ptr<OwnLife> own;
    T* made =
        Maker<T, Given&&...>::Make(Asking::WhilePlaying(*this, nullptr, own), std::forward<Given>(given)...);
    return Owned(made, std::move(own), [](void* object) { delete static_cast<T*>(object); });
  }

  // Makes what starts by itself, then calls Initialize, both in binding order. An error in an Initialize is
  // logged, and the others have their turn.
  void Start();
  void StartWhole();  // the same, but such an error is thrown, for parts that are of no use incomplete
  void Tick();
  void End();  // all falls silent now; memory goes when the outermost callback returns
  // Ends it too. The context may be dropped in a callback of its own.
  static void Drop(std::unique_ptr<Context> context);
  bool Ended() const { return _ended; }

  // Every unfulfilled wish of every class bound here, and every circle; makes nothing.
  std::vector<std::string> Check();
  // Who is bound here to listen to others, but would never be made: neither at the start nor for a class that
  // was checked. Inner contexts are checked before.
  std::vector<std::string> Forgotten() const;

  IDisposer& Lifetime();
  const std::string& Name() const { return _name; }

 private:
  friend struct Asking;
  friend class Checking;
  friend void BindAs(Binding& binding, const ClassInfo& info);
  friend void* IfMadeAlready(Context& context, const Type& wanted);

  struct Entry {
    Binding* binding;
    std::ptrdiff_t offset;
    void* instance;
  };
  struct Entries : std::vector<Entry> {
    bool listed = false;  // somebody has been told that these are all
  };
  struct Belongings;

  void StartWith(void (*initialize)(IInitializable&));
  template <class T, class... Given>
  Binding& Bind(Given&&... given);
  template <class T, class... A>
  void AddFactory(Factory<T(A...)>*);
  template <class T>
  void BindSurroundings();
  template <class T, class... I>
  void Lend(T& object, Serves<I...>) {
    (Enter(typeOf<I>, {nullptr, 0, static_cast<I*>(&object)}), ...);
  }
  const std::vector<std::unique_ptr<Binding>>& Bindings() const;
  Binding& Add(const ClassInfo& info);
  void Enter(const Type& type, Entry entry);
  const Entries* Find(const Type& type) const;
  void* Resolve(Binding& binding, const Asking& by);
  void* ObjectOf(const Entry& entry, const Asking& by);

  std::string _name;
  Context* _outer;
  std::unordered_map<const Type*, Entries> _entries;
  std::shared_ptr<Belongings> _belongings;  // outlive the context while a callback runs
  bool _ended = false;
};

template <class T, class... Given>
Binding& Context::Bind(Given&&... given) {
  Binding& b = Add(InfoOf<T>());
  if constexpr (sizeof...(Given) == 0) {
    b.make = [](const Asking& asking, void*) -> void* { return Maker<T>::Make(asking); };
  } else {
    using Arguments = std::tuple<Kept<Given>...>;
    b.given = std::make_shared<Arguments>(std::forward<Given>(given)...);
    b.make = [](const Asking& asking, void* arguments) -> void* {
      return std::apply([&](auto&... a) { return Maker<T, decltype(a)...>::Make(asking, a...); },
                        *static_cast<Arguments*>(arguments));
    };
  }
  return b;
}

// A class may name what it has around it in a struct of its own: that is bound with it.
template <class T>
void Context::BindSurroundings() {
  if constexpr (requires { typename T::Surroundings; })
    if (!Find(typeOf<typename T::Surroundings>)) Bind<typename T::Surroundings>().implied = true;
}

template <class T, class... Given>
Bound<T> Context::Single(Given&&... given) {
  BindSurroundings<T>();
  return Bound<T>(Bind<T>(std::forward<Given>(given)...));
}

template <class T, class... Given>
Bound<T> Context::Each(Given&&... given) {
  Binding& b = Bind<T>(std::forward<Given>(given)...);
  b.each = true;
  return Bound<T>(b);
}

template <class F>
auto Context::From(F make) {
  using R = decltype(ReturnedBy(&F::operator()));
  using T = typename Returned<R>::Object;
  Binding& b = Add(InfoOf<T>());
  b.lent = std::is_reference_v<R>;
  b.given = std::make_shared<F>(std::move(make));
  b.make = [](const Asking& asking, void* f) {
    return MakeWith(asking, *static_cast<F*>(f), &F::operator());
  };
  return Bound<T>(b);
}

template <class T, class... I>
const ClassInfo& InfoWithItself(Serves<I...>) {
  if constexpr ((std::is_same_v<T, I> || ...)) {
    return InfoOf<T>(Serves<I...>{});
  } else {
    return InfoOf<T>(Serves<T, I...>{});
  }
}

template <class T>
void Context::Adopt(std::shared_ptr<T> object) {
  Binding& b = Add(InfoWithItself<T>(typename ServedBy<T>::type{}));
  b.object = object.get();
  b.given = std::move(object);
}

template <class T, class... A>
void Context::AddFactory(Factory<T(A...)>*) {
  using F = Factory<T(A...)>;
  Binding& b = Add(InfoOf<F>());
  b.make = [](const Asking& asking, void*) -> void* { return new F(asking, &Maker<T, A...>::Make); };
  b.rehearse = [](const Asking& asking, void*) -> void* {
    return Maker<T, A...>::Make(asking, Pretend<A>()...);
  };
}

}  // namespace varnholt
