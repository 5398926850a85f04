/*
 * Registers the morning's controller as a single in the given context.
 */
#include "game/morning/MorningInstaller.h"

#include "game/morning/MorningController.h"

namespace varnholt {

void InstallMorning(Context& context) { context.Single<MorningController>(); }

}  // namespace varnholt
