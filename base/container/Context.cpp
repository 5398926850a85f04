/*
 * Keeps the bindings of one context, makes their objects on demand and runs them from start to
 * end. BindAs files each binding under its interfaces, Find looks them up, and Resolve makes an
 * object once and remembers it. Start fills the list that Tick runs through. End silences
 * everything at once but leaves the freeing to CallbackScope::Later, and the shared Belongings let
 * a running callback finish even if the context goes away meanwhile.
 */
#include "base/container/Context.h"

#include <stdexcept>

namespace varnholt {

struct Context::Belongings {
  void Free() {
    // Resolve lists an object after its constructor returns, so services it asked for there stand
    // before it. If A needs B, the order is B, A, and going backwards destroys A while B still
    // lives.
    for (auto i = made.rbegin(); i != made.rend(); ++i)
      (*i)->info->destroy(std::exchange((*i)->object, nullptr));
    made.clear();
    // Arguments go only now, because the destructors above may still use them. Adopted objects are
    // not in made and are released here through given.
    for (auto& b : bindings) {
      b->object = nullptr;
      b->given.reset();
    }
  }
  Disposer disposer;
  std::vector<std::unique_ptr<Binding>> bindings;
  std::vector<Binding*> made;  // in order of construction
  std::vector<ITickable*> ticking;
};

Context::Context(std::string name, Context* outer)
    : _name(std::move(name)), _outer(outer), _belongings(std::make_shared<Belongings>()) {
  Instance(Lifetime());
  Instance(*this);
}
Context::~Context() { End(); }
IDisposer& Context::Lifetime() { return _belongings->disposer; }

const std::vector<std::unique_ptr<Binding>>& Context::Bindings() const { return _belongings->bindings; }

Binding& Context::Add(const ClassInfo& info) {
  // Each binding has its own allocation, since entries and made keep pointers to it while the
  // vector grows.
  Binding& b = *_belongings->bindings.emplace_back(new Binding());
  b.home = this;
  BindAs(b, info);
  return b;
}

void BindAs(Binding& binding, const ClassInfo& info) {
  Context& home = *binding.home;
  if (binding.info)
    for (const Face* f = binding.info->faces; f != binding.info->faces + binding.info->faceCount; ++f)
      std::erase_if(home._entries[f->type], [&](const auto& e) { return e.binding == &binding; });
  binding.info = &info;
  for (const Face* f = info.faces; f != info.faces + info.faceCount; ++f)
    home.Enter(*f->type, {&binding, f->offset, nullptr});
}

void Context::Enter(const Type& type, Entry entry) {
  auto& entries = _entries[&type];
  if (entries.listed)
    throw std::logic_error(type.Name() + " is bound in " + _name + " after somebody asked for all of them");
  // Dropping the implied entry keeps the count at one when an installer binds its own; with two,
  // Asking::Find would throw.
  std::erase_if(entries, [](const Entry& e) { return e.binding && e.binding->implied; });
  entries.push_back(entry);
}

const Context::Entries* Context::Find(const Type& type) const {
  const auto found = _entries.find(&type);
  // A list may be empty after an erase or after All created it; it counts as unbound, so that the
  // search goes on outward.
  return found == _entries.end() || found->second.empty() ? nullptr : &found->second;
}

void* Context::ObjectOf(const Entry& entry, const Asking& by) {
  return entry.instance ? entry.instance : static_cast<char*>(Resolve(*entry.binding, by)) + entry.offset;
}

void* Context::Resolve(Binding& b, const Asking& by) {
  if (b.object) return b.object;
  if (b.making) throw std::logic_error("Circle: " + b.info->type->Name() + " needs itself" + by.Chain());
  if (_ended)
    throw std::logic_error(b.info->type->Name() + " is asked for the first time after " + _name + " ended" +
                           by.Chain());
  // Resets the flag also when the constructor throws; otherwise the next request would be reported
  // as a circle.
  struct Making {
    explicit Making(Binding& b) : b(b) { b.making = true; }
    ~Making() { b.making = false; }
    Binding& b;
  };
  const CallbackScope scope;  // a constructor may end the context
  const auto belongings = _belongings;
  const Making making(b);
  // Only an object made for each request takes over the asker's `own`. A shared one may outlive
  // its first asker, so it gets the context's lifetime.
  void* object = b.make(Asking{*this, &b, &by, nullptr, b.each ? by.own : nullptr}, b.given.get());
  if (b.each) return object;
  b.object = object;
  if (!b.lent) belongings->made.push_back(&b);
  return object;
}

namespace {

// One object's error does not keep the others from their turn.
template <class T>
void Guarded(T& object, void (T::*call)()) {
  try {
    (object.*call)();
  } catch (...) {
    CallbackScope::Failed();
  }
}

}  // namespace

void Context::Start() {
  StartWith([](IInitializable& object) { Guarded(object, &IInitializable::Initialize); });
}
void Context::StartWhole() {
  StartWith([](IInitializable& object) { object.Initialize(); });
}

void Context::StartWith(void (*initialize)(IInitializable&)) {
  const CallbackScope scope;  // an Initialize may end the context
  const auto belongings = _belongings;
  const auto& bindings = belongings->bindings;
  // Two passes, so that no Initialize runs before the objects that start by themselves are made.
  // The index and the fresh size allow for bindings added on the way.
  for (std::size_t i = 0; i < bindings.size() && !_ended; ++i) {
    Binding& b = *bindings[i];
    if (!b.each && (b.atOnce || (!b.lent && b.info->StartsByItself()))) Resolve(b, Asking{*this});
  }
  for (std::size_t i = 0; i < bindings.size() && !_ended; ++i) {
    const Binding& b = *bindings[i];
    if (auto* o = b.As<IInitializable>(&ClassInfo::initializable)) initialize(*o);
    if (auto* o = b.As<ITickable>(&ClassInfo::tickable)) belongings->ticking.push_back(o);
  }
}

void Context::Tick() {
  const CallbackScope scope;
  const auto belongings = _belongings;
  for (std::size_t i = 0; i < belongings->ticking.size() && !_ended; ++i)
    Guarded(*belongings->ticking[i], &ITickable::Tick);
}

void Context::End() {
  if (_ended) return;
  const CallbackScope scope;  // frees the memory, also that of inner contexts, when all is silent
  // Set before anything is disposed: a nested End returns at once, and Resolve refuses to make new
  // objects during the teardown.
  _ended = true;
  _belongings->disposer.Dispose();
  for (const auto& b : _belongings->bindings)
    if (auto* o = b->As<IDisposable>(&ClassInfo::disposable)) Guarded(*o, &IDisposable::Dispose);
  CallbackScope::Later([belongings = _belongings] { belongings->Free(); });
}

void Context::Drop(std::unique_ptr<Context> context) {
  context->End();
  CallbackScope::Later([kept = std::shared_ptr<Context>(std::move(context))]() mutable { kept.reset(); });
}

void* MakeNow(Context& context, const Type& wanted) { return Asking{context}.Get(wanted); }

void* IfMadeAlready(Context& context, const Type& wanted) {
  for (Context* c = &context; c; c = c->_outer)
    if (const auto* entries = c->Find(wanted)) {
      const auto& entry = entries->front();
      if (entry.instance) return entry.instance;
      // Stops at the nearest context that binds the type, even if the object there is not made
      // yet.
      return entry.binding->object ? static_cast<char*>(entry.binding->object) + entry.offset : nullptr;
    }
  return nullptr;
}

}  // namespace varnholt
