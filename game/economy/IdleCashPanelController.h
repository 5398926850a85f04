#pragma once
#include <fmt/format.h>

#include "base/container/IInitializable.h"
#include "base/text/NumberFormatter.h"
#include "base/text/TimeFormatter.h"
#include "engine/text/Texts.h"
#include "game/economy/IdleCashModel.h"
#include "game/economy/IdleCashPanelView.h"

namespace varnholt {

// Welcomes the player back. However the panel is closed, the gold is the player's.
class IdleCashPanelController final : public IInitializable {
 public:
  IdleCashPanelController(IDisposer& life, IdleCashPanelView& view, IdleCashModel& idle, const Texts& texts)
      : _life(life), _view(view), _idle(idle), _texts(texts) {}
  void Initialize() override {
    _idle.TriggerPanelOpen().Subscribe(_life, [this](const IdleCashPanelDto& absence) {
      _view.SetCash("<sprite name=\"icon_coin\"> " + NumberFormatter::MinifyFormat(absence.Cash));
      _view.SetTime(fmt::format(fmt::runtime(_texts.Get("IdleCashTime")),
                                TimeFormatter::ConvertTimeToLongString(absence.Seconds),
                                TimeFormatter::ConvertTimeToLongString(IdleCashModel::kMaxIdleTime)));
      _view.Open();
    });
    _view.Collect().OnClickAsObservable().Subscribe(_life, [this] { _view.Close(); });
    _view.OnClosed().Subscribe(_life, [this] { _idle.GiveIdleCash(); });
  }

 private:
  IDisposer& _life;
  IdleCashPanelView& _view;
  IdleCashModel& _idle;
  const Texts& _texts;
};

}  // namespace varnholt
