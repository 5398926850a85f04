#pragma once
#include "game/economy/CaptainCashPersistence.h"
#include "game/fleet/captains/CaptainsGatchaChooser.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// Captain's coins buy one card of a captain, and luck says whose.
class CaptainsGatchaModel {
 public:
  CaptainsGatchaModel(IDisposer& life, CaptainCashPersistence& captainCash,
                      const CaptainsGatchaData& drawTable, const CaptainsGatchaChooser& chooser,
                      const CaptainsPool& captains, IAnalyticsLogger& diary, ISavegameScheduler& saving,
                      IMVPLogger& log)
      : _captainCash(captainCash),
        _drawTable(drawTable),
        _chooser(chooser),
        _captains(captains),
        _diary(diary),
        _saving(saving),
        _log(log),
        _canBuy(ToProperty(captainCash.CanBuy(ReactiveProperty<double>(Cost())), life)) {}

  double Cost() const { return _drawTable.Cost(kDraw); }
  const IReadOnlyReactiveProperty<bool>& CanBuy() const { return _canBuy; }
  std::vector<CaptainsGatchaChooser::Chance> GetChances() const { return _chooser.GetLootTable(kDraw); }
  void Buy();
  // Who has been drawn, as she or he was before the card.
  const Observable<CaptainModel*>& ShowWonCard() const { return _showWonCard; }

 private:
  static constexpr std::int32_t kDraw = 1;

  CaptainCashPersistence& _captainCash;
  const CaptainsGatchaData& _drawTable;
  const CaptainsGatchaChooser& _chooser;
  const CaptainsPool& _captains;
  IAnalyticsLogger& _diary;
  ISavegameScheduler& _saving;
  IMVPLogger& _log;
  IReadOnlyReactiveProperty<bool> _canBuy;
  Subject<CaptainModel*> _showWonCard;
};

}  // namespace varnholt
