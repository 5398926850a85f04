/*
 * Declares the installer for messages, with Context only forward declared.
 */
#pragma once

namespace varnholt {

class Context;

void InstallMessages(Context& game);

}  // namespace varnholt
