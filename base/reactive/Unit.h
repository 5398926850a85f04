#pragma once

namespace varnholt {

// The value of a stream or promise that only says "now".
struct Unit {
  bool operator==(const Unit&) const = default;
};

}  // namespace varnholt
