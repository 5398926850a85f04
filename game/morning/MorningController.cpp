/*
 * Runs the first morning by wiring three views together in Initialize. A tap on the skiff raises
 * _coins, and the subscriptions to _coins write the savegame, update the HUD and make the counter
 * jump. The logbook's buttons all go through ShowLogbook.
 */
#include "game/morning/MorningController.h"

#include "base/text/NumberFormatter.h"
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

MorningController::MorningController(IDisposer& life, Stage& stage, Tweens& tweens, ViewLoader& loader,
                                     CashSavegame& cash)
    : _life(life),
      _tweens(tweens),
      _island(loader, stage.AddWorld("World").Root()),
      _hud(loader, stage.AddCanvas("Hud", SortingLayer::HudOverlay).Root()),
      _logbook(loader, stage.AddCanvas("Panels", SortingLayer::Panels, 1).Root()),
      _cash(cash),
      _coins(cash.Amount) {}

void MorningController::Initialize() {
  // Only the hull rocks; the button above it in the layout keeps its place.
  Node& hull = _island.SkiffHull();
  _tweens.Play(_life)
      ->Append(1.6f, MoveTo(hull, hull.Position() + Vec2{0, 7}), Ease::InOutSine)
      .Join(1.6f, TurnTo(hull, 1.5f), Ease::InOutSine)
      .ThereAndBack();

  _island.Skiff().OnClickAsObservable().Subscribe(_life, [this] { _coins.Set(_coins.Value() + 1); });
  // Change the coins through _coins: it took the saved amount at construction, and this writes
  // each new value back and shows it.
  _coins.Subscribe(_life, [this](double coins) {
    _cash.Amount = coins;
    _hud.SetCash(NumberFormatter::MinifyFormat(coins));
  });
  // Skips the value that comes on subscribing, so the counter doesn't jump before the first tap.
  _coins.Skip(1).Subscribe(_life, [this] {
    // Back to rest size first, as a tap within 0.25 seconds of the last may find the counter still
    // swollen.
    _hud.Counter().SetScale({1, 1});
    _tweens.Play(_life)->Append(0.25f, PunchScale(_hud.Counter(), {0.12f, 0.12f}, 1));
  });

  _logbook.SetVisible(false);
  _hud.Logbook().OnClickAsObservable().Subscribe(_life, [this] { ShowLogbook(true); });
  _logbook.Close().OnClickAsObservable().Subscribe(_life, [this] { ShowLogbook(false); });
  _logbook.Done().OnClickAsObservable().Subscribe(_life, [this] { ShowLogbook(false); });
}

void MorningController::ShowLogbook(bool show) {
  _logbook.SetVisible(show);
  if (!show) return;
  _logbook.Frame().SetScale({0.8f, 0.8f});
  _tweens.Play(_life)->Append(0.25f, ScaleTo(_logbook.Frame(), {1, 1}), Ease::OutBack);
}

}  // namespace varnholt
