/*
 * Declares the installer for opinions, with Context only forward declared.
 */
#pragma once

namespace varnholt {

class Context;

void InstallOpinion(Context& game);

}  // namespace varnholt
