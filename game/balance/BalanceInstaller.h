/*
 * Declares the call that registers the balance data in a context.
 */
#pragma once

namespace varnholt {

class Context;

void InstallBalance(Context& root);

}  // namespace varnholt
