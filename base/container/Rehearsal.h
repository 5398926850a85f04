#pragma once
#include <cstddef>
#include <type_traits>
#include <vector>

#include "base/container/Type.h"

namespace varnholt {

// Asks a constructor for its wishes without entering it: the last wish throws.
struct Rehearsal {
  enum class How { Ref, Lazily, New, Maybe, Every };
  struct Wish {
    const Type* what;
    How how;
  };
  struct Over {};

  void Note(const Type& what, How how) {
    wishes.push_back({&what, how});
    if (--left == 0) throw Over();
  }

  std::vector<Wish> wishes;
  int left = 0;
  static void* Nobody();  // stands in for every object; nobody may look at it
};

template <class A>
A Pretend() {  // an argument that no constructor will see
  if constexpr (std::is_reference_v<A>) {
    return static_cast<A>(*static_cast<std::remove_reference_t<A>*>(Rehearsal::Nobody()));
  } else {
    static_assert(std::is_default_constructible_v<A>, "pass this argument of the factory by reference");
    return A{};
  }
}

}  // namespace varnholt
