#pragma once

namespace varnholt {

class Context;

void InstallBalance(Context& root);  // what the tables say

}  // namespace varnholt
