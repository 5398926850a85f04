#pragma once
#include <fmt/format.h>

#include "base/text/NumberFormatter.h"
#include "base/text/TimeFormatter.h"
#include "engine/text/Texts.h"
#include "game/economy/IdleCashModel.h"
#include "game/economy/IdleCashPanelView.h"
#include "game/panels/PanelController.h"

namespace varnholt {

// Welcomes the player back. However the panel is closed, the gold is the player's.
class IdleCashPanelController final : public PanelController<IdleCashPanelView> {
 public:
  IdleCashPanelController(IDisposer& life, const Lazy<IdleCashPanelView>& view,
                          const PanelFramework& framework, IdleCashModel& idle, const Texts& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _panels(framework.Panels),
        _idle(idle),
        _texts(texts) {}
  void Initialize() override {
    _idle.TriggerPanelOpen().Subscribe(_life, [this](const IdleCashPanelDto& absence) {
      Show(absence);
      Open();
    });
    ForPanel<IdleCashPanelView>(_panels.PanelClosed()).Subscribe(_life, [this] { _idle.GiveIdleCash(); });
  }

 private:
  void InitializeView() override {
    View().Collect().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }

  void Show(const IdleCashPanelDto& absence) {
    const auto sentence = [this](const char* term, std::int64_t seconds) {
      return fmt::format(fmt::runtime(_texts.Get(term)), TimeFormatter::ConvertTimeToLongString(seconds));
    };
    constexpr std::int64_t max = IdleCashModel::kMaxIdleTime;
    View().SetCash("<sprite name=\"icon_coin\"> " + NumberFormatter::MinifyFormat(absence.Cash));
    View().SetTimeAway(sentence("OfflineTime", absence.Seconds));
    View().SetMaxTime(sentence("IdleCashPanelMaxIdleTime", max));
    View().SetRewardedTime(static_cast<float>(absence.RewardSeconds) / static_cast<float>(max),
                           TimeFormatter::ConvertTimeToLongString(absence.RewardSeconds));
  }

  PanelManagementService& _panels;
  IdleCashModel& _idle;
  const Texts& _texts;
};

}  // namespace varnholt
