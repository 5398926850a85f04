#include "base/container/Context.h"

#include <stdexcept>
#include <unordered_map>

namespace varnholt {
namespace {
void* At(const Binding& b, std::ptrdiff_t offset) { return static_cast<char*>(b.object) + offset; }
std::string Chain(const Asking* a) {
  std::string s;
  for (; a; a = a->by)
    if (a->making)
      s += "\n  needed by " + std::string(a->making->info->type->name) + " (" + a->making->home->Name() + ")";
  return s;
}
}  // namespace

struct Context::Table {
  struct Entry {
    Binding* binding;
    std::ptrdiff_t offset;
    void* instance;
    Entry* next;
  };
  std::unordered_map<const Type*, std::vector<Entry>> of;
};

Context::Context(std::string name, Context* outer)
    : _name(std::move(name)), _outer(outer), _table(new Table), _disposer(new Disposer) {
  AddInstance(type<IDisposer>, static_cast<IDisposer*>(_disposer.get()));
  AddInstance(type<Context>, this);
}
Context::~Context() { End(); }
IDisposer& Context::Lifetime() { return *_disposer; }

Binding& Context::Add(const ClassInfo& info, bool each) {
  auto& b = *_bindings.emplace_back(new Binding());
  b.info = &info;
  b.home = this;
  b.each = each;
  for (const Face* f = info.faces; f != info.faces + info.faceCount; ++f)
    _table->of[f->type].push_back({&b, f->offset, nullptr, nullptr});
  return b;
}
void Context::AddInstance(const Type& t, void* object) {
  _table->of[&t].push_back({nullptr, 0, object, nullptr});
}

void* Context::Resolve(Binding& b, const Asking& by) {
  if (b.object) return b.object;
  const Asking asking{*this, &b, &by, nullptr, b.each ? by.own : nullptr};
  if (b.making)
    throw std::logic_error("Circle: " + std::string(b.info->type->name) + " needs itself" + Chain(&by));
  if (_ended)
    throw std::logic_error(std::string(b.info->type->name) + " is asked for the first time after " + _name +
                           " ended" + Chain(&by));
  b.making = true;
  struct Done {
    Binding& b;
    ~Done() { b.making = false; }
  } done{b};
  void* object = b.make(asking, b.given.get());
  if (b.each) return object;
  b.object = object;
  _order.push_back(&b);
  return object;
}

void* Asking::Find(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::Maybe);
    return Rehearsal::nobody;
  }
  for (Context* c = &context; c; c = c->_outer) {
    auto it = c->_table->of.find(&wanted);
    if (it == c->_table->of.end()) continue;
    if (it->second.size() > 1)
      throw std::logic_error(std::string(wanted.name) + " is bound " + std::to_string(it->second.size()) +
                             " times in " + c->Name() + ": ask for All<>" + Chain(this));
    auto& e = it->second.front();
    if (e.instance) return e.instance;
    if (e.binding->each)
      throw std::logic_error(std::string(wanted.name) +
                             " is made anew for each request: ask for a shared_ptr" + Chain(this));
    return static_cast<char*>(c->Resolve(*e.binding, *this)) + e.offset;
  }
  return nullptr;
}
void* Asking::Get(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::Ref);
    return Rehearsal::nobody;
  }
  if (own && &wanted == &type<IDisposer>) {
    if (!*own) *own = std::make_shared<CustomLifecycle>(context.Lifetime());
    return static_cast<IDisposer*>(own->get());
  }
  if (void* found = Find(wanted)) return found;
  std::string where = context.Name();
  for (Context* c = context._outer; c; c = c->_outer) where += ", " + c->Name();
  throw std::logic_error(std::string(wanted.name) + " is not bound in " + where + Chain(this));
}
std::shared_ptr<void> Asking::New(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::New);
    return nullptr;
  }
  for (Context* c = &context; c; c = c->_outer) {
    auto it = c->_table->of.find(&wanted);
    if (it == c->_table->of.end() || !it->second.front().binding || !it->second.front().binding->each)
      continue;
    auto& e = it->second.front();
    std::shared_ptr<CustomLifecycle> itsOwn;
    const Asking asking{context, making, by, nullptr, &itsOwn};
    void* object = c->Resolve(*e.binding, asking);
    auto destroy = e.binding->info->destroy;
    std::shared_ptr<void> whole(object, [destroy, itsOwn](void* p) {
      if (itsOwn) itsOwn->Reset();
      Callback::Later([=] { destroy(p); });
    });
    return {whole, static_cast<char*>(object) + e.offset};
  }
  throw std::logic_error(std::string(wanted.name) + " is not bound as made for each request" + Chain(this));
}
std::vector<void*> Asking::All(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::Every);
    return {};
  }
  std::vector<Context*> outerFirst;
  for (Context* c = &context; c; c = c->_outer) outerFirst.insert(outerFirst.begin(), c);
  std::vector<void*> all;
  for (Context* c : outerFirst) {
    auto it = c->_table->of.find(&wanted);
    if (it != c->_table->of.end())
      for (auto& e : it->second)
        all.push_back(e.instance ? e.instance : static_cast<char*>(c->Resolve(*e.binding, *this)) + e.offset);
  }
  return all;
}

void Context::Start() {
  const Asking asking{*this, nullptr, nullptr};
  for (std::size_t i = 0; i < _bindings.size(); ++i) {
    Binding& b = *_bindings[i];
    const ClassInfo& c = *b.info;
    if (!b.each && (b.atOnce || c.initializable >= 0 || c.tickable >= 0 || c.disposable >= 0))
      Resolve(b, asking);
  }
  for (std::size_t i = 0; i < _bindings.size() && !_ended; ++i) {
    Binding& b = *_bindings[i];
    if (b.object && b.info->initializable >= 0)
      static_cast<IInitializable*>(At(b, b.info->initializable))->Initialize();
    if (b.object && b.info->tickable >= 0) _ticking.push_back(&b);
  }
}
void Context::Tick() {
  Callback callback;
  for (std::size_t i = 0; i < _ticking.size() && !_ended; ++i) {
    try {
      static_cast<ITickable*>(At(*_ticking[i], _ticking[i]->info->tickable))->Tick();
    } catch (...) {
      Callback::Failed();
    }
  }
}
std::vector<Rehearsal::Wish> Context::Wishes(Binding& b) {
  Rehearsal r;
  const Asking asking{*this, &b, nullptr, &r};
  try {
    (b.rehearse ? b.rehearse : b.make)(asking, b.given.get());
  } catch (Rehearsal::Over) {
  }
  return std::move(r.wishes);
}
Binding* Context::Whose(const Type& t, bool& known) {
  for (Context* c = this; c; c = c->_outer)
    if (auto it = c->_table->of.find(&t); it != c->_table->of.end()) {
      known = true;
      return it->second.front().binding;
    }
  known = false;
  return nullptr;
}
std::vector<std::string> Context::Check() {
  std::vector<std::string> faults;
  std::unordered_map<Binding*, int> seen;  // 1: on the way, 2: done
  std::vector<Binding*> way;
  auto visit = [&](auto& self, Binding& b) -> void {
    if (b.home != this || seen[&b] == 2) return;
    auto chain = [&] {
      std::string s;
      for (auto i = way.rbegin(); i != way.rend(); ++i)
        s += "\n  needed by " + std::string((*i)->info->type->name);
      return s;
    };
    if (seen[&b] == 1) {
      faults.push_back("Circle: " + std::string(b.info->type->name) + chain());
      return;
    }
    seen[&b] = 1;
    way.push_back(&b);
    if (b.make)
      for (auto [what, how] : Wishes(b)) {
        bool known;
        Binding* next = Whose(*what, known);
        if (!known && how != Rehearsal::Maybe && how != Rehearsal::Every)
          faults.push_back(std::string(what->name) + " is not bound in " + _name + chain());
        if (next && how != Rehearsal::Lazily && !b.rehearse) self(self, *next);
      }
    way.pop_back();
    seen[&b] = 2;
  };
  for (auto& b : _bindings) visit(visit, *b);
  return faults;
}
void Context::MakeAll() {
  const Asking asking{*this, nullptr, nullptr};
  for (auto& b : _bindings)
    if (!b->each) Resolve(*b, asking);
}
void Context::End() {
  if (_ended) return;
  Callback callback;  // memory goes when all is silent, that of inner contexts too
  _ended = true;
  _disposer->Dispose();
  for (auto& b : _bindings) {
    if (!b->object || b->info->disposable < 0) continue;
    try {
      static_cast<IDisposable*>(At(*b, b->info->disposable))->Dispose();
    } catch (...) {
      Callback::Failed();
    }
  }
  Callback::Later([bindings = std::make_shared<std::vector<std::unique_ptr<Binding>>>(std::move(_bindings)),
                   order = std::move(_order), disposer = std::shared_ptr<Disposer>(std::move(_disposer))] {
    for (auto i = order.rbegin(); i != order.rend(); ++i) (*i)->info->destroy((*i)->object);
  });
}
}  // namespace varnholt
