/*
 * Declares the call that adds the video gifts to a Context.
 */
#pragma once

namespace varnholt {

class Context;

void InstallConsecutiveAds(Context& game);

}  // namespace varnholt
