/*
 * Declares the panel framework's installer, with Context only forward declared.
 */
#pragma once

namespace varnholt {

class Context;

void InstallPanelFramework(Context& game);

}  // namespace varnholt
