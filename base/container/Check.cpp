/*
 * Finds binding mistakes by running each make function with a Rehearsal that records the requested
 * types, then following those wishes depth first through the bindings. Faults are collected as
 * text, so one mistake does not hide the next. The walk also leaves the marks wanted and listens
 * on bindings, wanted even on those of outer contexts, and Forgotten reads them afterwards.
 */
#include <unordered_map>

#include "base/container/Context.h"

namespace varnholt {

// Walks from class to class along their wishes, as making them would, but enters no constructor.
class Checking {
 public:
  explicit Checking(Context& context) : _context(context) {}

  std::vector<std::string> All() {
    for (const auto& b : _context.Bindings()) Visit(*b);
    return std::move(_faults);
  }

 private:
  using How = Rehearsal::How;

  std::vector<Rehearsal::Wish> WishesOf(const Binding& b) const {
    // An adopted object exists already and has no make function, hence no wishes.
    if (!b.make) return {};
    Rehearsal rehearsal;
    try {
      (b.rehearse ? b.rehearse : b.make)(Asking{_context, &b, nullptr, &rehearsal}, b.given.get());
    } catch (Rehearsal::Over) {
    }
    return std::move(rehearsal.wishes);
  }

  void Visit(const Binding& b) {
    if (b.home != &_context) return;  // outer contexts have a check of their own
    State& state = _states[&b];
    if (state == State::Done) return;
    // Still on the current path, so the walk has come back to it. If A wants B and B wants A,
    // Visit(A) leads to Visit(B) and again to Visit(A), which reports A with B and A as the chain.
    if (state == State::OnTheWay) {
      Fault("Circle: " + b.info->type->Name() + " needs itself");
      return;
    }
    state = State::OnTheWay;
    _way.push_back(&b);
    for (const auto& wish : WishesOf(b)) Follow(wish, b);
    _way.pop_back();
    _states[&b] = State::Done;
  }

  void Follow(const Rehearsal::Wish& wish, const Binding& from) {
    if (wish.what == &typeOf<IDisposer>) from.listens = true;
    const bool now = wish.how != How::Lazily && !from.rehearse;  // else it is made later: no circle
    for (Context* c = &_context; c; c = c->_outer) {
      const auto* entries = c->Find(*wish.what);
      if (!entries) continue;
      // Marked before the judging and for lazy wishes too, so a binding counts as wanted even
      // where no visit follows.
      for (const auto& entry : *entries)
        if (entry.binding) entry.binding->wanted = true;
      // The nearest context that binds the type settles a single wish, just as in Asking::Find; a
      // wish for all goes on outward.
      if (wish.how != How::Every) {
        Judge(wish, *entries, *c);
        if (now && entries->front().binding) Visit(*entries->front().binding);
        return;
      }
      for (const auto& entry : *entries)
        if (now && entry.binding) Visit(*entry.binding);
    }
    if (wish.how == How::Every || wish.how == How::Maybe) return;
    Fault(wish.what->Name() + " is not bound in " + _context.Name());
  }

  void Judge(const Rehearsal::Wish& wish, const Context::Entries& entries, const Context& context) {
    const Binding* b = entries.front().binding;
    const bool each = b && b->each;
    if (wish.how == How::New) {
      if (!each) Fault(wish.what->Name() + " is not bound as made for each request");
    } else if (entries.size() > 1) {
      Fault(wish.what->Name() + " is bound " + std::to_string(entries.size()) + " times in " +
            context.Name() + ": ask for All<>");
    } else if (each) {
      Fault(wish.what->Name() + " is made anew for each request: ask for a shared_ptr");
    }
  }

  void Fault(std::string text) {
    for (auto b = _way.rbegin(); b != _way.rend(); ++b)
      text += "\n  needed by " + (*b)->info->type->Name() + " (" + _context.Name() + ")";
    _faults.push_back(std::move(text));
  }

  enum class State { New, OnTheWay, Done };
  Context& _context;
  std::unordered_map<const Binding*, State> _states;
  std::vector<const Binding*> _way;
  std::vector<std::string> _faults;
};

std::vector<std::string> Context::Check() { return Checking(*this).All(); }

std::vector<std::string> Context::Forgotten() const {
  std::vector<std::string> forgotten;
  for (const auto& b : Bindings()) {
    // Both marks come from Follow, so before a Check this list is empty. Bindings made for each
    // request and factories are left out below, since they are made only on demand.
    const bool isMade = b->wanted || b->object || b->atOnce || b->info->StartsByItself();
    if (b->listens && !isMade && !b->each && !b->rehearse) forgotten.push_back(b->info->type->Name());
  }
  return forgotten;
}

}  // namespace varnholt
