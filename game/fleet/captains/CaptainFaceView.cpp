#include "game/fleet/captains/CaptainFaceView.h"

#include "engine/render/ISprites.h"
#include "game/fleet/captains/CaptainPortraits.h"

namespace varnholt {

void CaptainFaceView::Show(std::int32_t captainId) {
  Part<Picture>("Captain").Show(_sprites.Find(CaptainPortraits::Small(captainId)));
  Part<Picture>("Tile/Ground").SetColor(CaptainPortraits::Sky(captainId));
}

}  // namespace varnholt
