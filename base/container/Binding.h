#pragma once
#include <memory>

#include "base/container/Asking.h"
#include "base/container/ClassInfo.h"

namespace varnholt {

// How a context comes by an object, and the object once it is made.
struct Binding {
  using Make = void* (*)(const Asking&, void* given);

  const ClassInfo* info = nullptr;
  Context* home = nullptr;
  Make make = nullptr;
  Make rehearse = nullptr;      // of what a factory makes
  std::shared_ptr<void> given;  // arguments, or the object itself
  void* object = nullptr;
  bool atOnce = false;  // made at start, also when nobody asks for it
  bool each = false;    // made anew for each request
  bool lent = false;    // lives elsewhere: neither started nor ended here
  bool making = false;
  bool implied = false;  // stands until an installer binds its own
  // What a check has learned: whether a class asks for it, and whether it listens to others.
  mutable bool wanted = false, listens = false;

  template <class Hook>
  Hook* As(std::ptrdiff_t ClassInfo::*hook) const {
    if (!object || lent || info->*hook < 0) return nullptr;
    return reinterpret_cast<Hook*>(static_cast<char*>(object) + info->*hook);
  }
};

}  // namespace varnholt
