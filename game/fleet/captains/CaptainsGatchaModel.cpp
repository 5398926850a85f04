#include "game/fleet/captains/CaptainsGatchaModel.h"

namespace varnholt {

void CaptainsGatchaModel::Buy() {
  if (!_canBuy.Value()) return _log.Error("Trying to buy without cash");
  // Nothing is paid where nobody can be drawn: that throws.
  CaptainModel& captain = _captains.GetCaptain(_chooser.ChooseReward(kDraw));
  _showWonCard.OnNext(&captain);
  captain.AddCards(1);
  _captainCash.Deduct(Cost());
  _diary.LogCaptainCardAcquired(Cost(), captain.Id(), captain.TotalOwnedCards(), captain.Stars().Value());
  _saving.SaveAll();  // who has come stays, though the game ends now, and nobody draws again for free
}

}  // namespace varnholt
