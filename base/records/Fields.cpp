#include "base/records/Fields.h"

#include <fmt/format.h>
#include <stdexcept>

#include "base/reactive/CallbackScope.h"

namespace varnholt {

bool Fields::Compare(const Type& record, std::size_t told, std::size_t members) {
  if (told < members)
    CallbackScope::Report(std::make_exception_ptr(std::logic_error(
        fmt::format("{0} has {1} members, but {0}::Tell() names {2}: what it leaves out is never saved",
                    record.Name(), members, told))));
  return told >= members;
}

}  // namespace varnholt
