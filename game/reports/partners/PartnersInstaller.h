#pragma once

namespace varnholt {

class Context;

// Whom else the game tells something, where the player has agreed: those who count where players come from,
// the crash reporter, a social network.
void InstallPartners(Context& root);
void InstallPartnerEvents(Context& game);

}  // namespace varnholt
