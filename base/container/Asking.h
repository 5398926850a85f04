#pragma once
#include <memory>
#include <string>
#include <vector>

#include "base/container/OwnLife.h"
#include "base/container/Rehearsal.h"
#include "base/container/Type.h"

namespace varnholt {

class Context;
struct Binding;

// Who is being made, and for whom: the chain that an error prints.
struct Asking {
  Context& context;
  const Binding* making = nullptr;
  const Asking* by = nullptr;
  Rehearsal* rehearsal = nullptr;
  std::shared_ptr<OwnLife>* own = nullptr;  // set for what is made while playing

  // Throws when the context has ended.
  static Asking WhilePlaying(Context& context, const Binding* factory, std::shared_ptr<OwnLife>& own);

  void* Get(const Type& wanted) const;   // throws, naming the chain
  void* Find(const Type& wanted) const;  // null when nobody binds it
  std::shared_ptr<void> New(const Type& wanted) const;
  std::vector<void*> All(const Type& wanted) const;
  IDisposer& Life() const;  // of what is being made
  std::string Chain() const;
};

}  // namespace varnholt
