/*
 * Declares the morning's installer, with Context only forward declared.
 */
#pragma once

namespace varnholt {

class Context;

void InstallMorning(Context& context);

}  // namespace varnholt
