#pragma once
#include "base/network/INetworkConnectionProvider.h"

namespace varnholt {

// Calls wait for the network that everybody knows.
using IConnectionProvider = INetworkConnectionProvider;

}  // namespace varnholt
