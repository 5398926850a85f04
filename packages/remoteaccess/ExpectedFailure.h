#pragma once
#include "base/errors/Exception.h"

namespace varnholt {

// Whether a call failed as calls now and then do: nobody answered, the server is out of service, or somebody
// else came first. A phone without a network has no errors to report, so the log only warns of these.
bool IsExpectedFailure(const Exception& error);

}  // namespace varnholt
