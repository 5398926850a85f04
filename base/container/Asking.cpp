/*
 * Answers what a constructor asks for: Find and New walk from the asking context outward through
 * _outer, and the nearest context that binds the type decides. Get turns a null from Find into an
 * error, while All gathers from the whole row of contexts. With a rehearsal set, these four only
 * note the wish and look nothing up. Objects made while playing carry `own`, the slot for a life
 * apart from the context's.
 */
#include "base/container/Asking.h"

#include <algorithm>
#include <stdexcept>

#include "base/container/Context.h"

namespace varnholt {

void* Rehearsal::Nobody() {
  alignas(std::max_align_t) static char nobody[64];
  return nobody;
}

Asking Asking::WhilePlaying(Context& context, const Binding* factory, std::shared_ptr<OwnLife>& own) {
  if (context.Ended())
    throw std::logic_error((factory ? factory->info->type->Name() : "Something new") +
                           " is asked for after " + context.Name() + " ended");
  return Asking{context, factory, nullptr, nullptr, &own};
}

std::string Asking::Chain() const {
  std::string chain;
  // Goes from the innermost object outward: if A needs B and B lacks C, B is printed before A. A
  // request with no binding behind it, such as one from Start, adds no line.
  for (const Asking* a = this; a; a = a->by)
    if (a->making)
      chain += "\n  needed by " + a->making->info->type->Name() + " (" + a->making->home->Name() + ")";
  return chain;
}

IDisposer& Asking::Life() const {
  if (!own) return context.Lifetime();
  // Created at the first request only, so `own` stays empty for an object that never asks, and New
  // then has nothing to end.
  if (!*own) *own = std::make_shared<OwnLife>(context.Lifetime());
  return (*own)->Owner();
}

void* Asking::Find(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::How::Maybe);
    return Rehearsal::Nobody();
  }
  for (Context* c = &context; c; c = c->_outer) {
    const auto* entries = c->Find(wanted);
    if (!entries) continue;
    if (entries->size() > 1)
      throw std::logic_error(wanted.Name() + " is bound " + std::to_string(entries->size()) + " times in " +
                             c->Name() + ": ask for All<>" + Chain());
    const auto& entry = entries->front();
    if (entry.binding && entry.binding->each)
      throw std::logic_error(wanted.Name() + " is made anew for each request: ask for a shared_ptr" +
                             Chain());
    return c->ObjectOf(entry, *this);
  }
  return nullptr;
}

void* Asking::Get(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::How::Ref);
    return Rehearsal::Nobody();
  }
  if (own && &wanted == &typeOf<IDisposer>) return &Life();
  if (void* found = Find(wanted)) return found;
  std::string where = context.Name();
  for (Context* c = context._outer; c; c = c->_outer) where += ", " + c->Name();
  throw std::logic_error(wanted.Name() + " is not bound in " + where + Chain());
}

std::shared_ptr<void> Asking::New(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::How::New);
    return nullptr;
  }
  for (Context* c = &context; c; c = c->_outer) {
    const auto* entries = c->Find(wanted);
    if (!entries) continue;
    const auto& entry = entries->front();
    if (!entry.binding || !entry.binding->each) break;
    std::shared_ptr<OwnLife> itsOwn;
    const Asking asking{context, making, by, nullptr, &itsOwn};
    void* object = c->Resolve(*entry.binding, asking);
    // A timer falls silent with the ship that asked for it, not only when its memory goes.
    if (itsOwn && (own || c != &context))
      OnDisposal(Life(), [its = std::weak_ptr(itsOwn)] {
        // Held weakly, so that the asker's life does not keep this one alive.
        if (const auto life = its.lock()) life->End();
      });
    const std::shared_ptr<void> whole = Owned(object, std::move(itsOwn), entry.binding->info->destroy);
    // Shares ownership with whole but points at the interface: with an offset of 8 the caller gets
    // object + 8, while destroy still gets object.
    return {whole, static_cast<char*>(object) + entry.offset};
  }
  throw std::logic_error(wanted.Name() + " is not bound as made for each request" + Chain());
}

std::vector<void*> Asking::All(const Type& wanted) const {
  if (rehearsal) {
    rehearsal->Note(wanted, Rehearsal::How::Every);
    return {};
  }
  std::vector<Context*> contexts;
  for (Context* c = &context; c; c = c->_outer) contexts.push_back(c);
  std::reverse(contexts.begin(), contexts.end());
  std::vector<void*> all;
  for (Context* c : contexts) {
    // Indexing creates a missing list, so even an empty answer is marked as listed, and Enter
    // refuses a later binding that would make it incomplete.
    auto& entries = c->_entries[&wanted];
    entries.listed = true;
    for (std::size_t i = 0; i < entries.size(); ++i) all.push_back(c->ObjectOf(entries[i], *this));
  }
  return all;
}

}  // namespace varnholt
