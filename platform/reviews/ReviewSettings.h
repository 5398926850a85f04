#pragma once
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

struct ReviewSettings {
  std::string Error;  // what the phone says in place of its sheet; empty: nothing goes wrong
  void Tell(Fields& f) { f("Error", Error); }
};

}  // namespace varnholt
