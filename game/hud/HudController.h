#pragma once
#include "base/container/IInitializable.h"
#include "base/text/NumberFormatter.h"
#include "engine/tween/Tweens.h"
#include "game/economy/CashPersistence.h"
#include "game/hud/HudView.h"
#include "game/logbook/LogbookPanelView.h"
#include "game/panels/PanelRequests.h"
#include "game/settings/SettingsPanelView.h"

namespace varnholt {

// Shows the gold in the chest; the counter swells when some comes or goes.
class HudController final : public IInitializable {
 public:
  HudController(IDisposer& life, HudView& view, const CashPersistence& cash, Tweens& tweens,
                OpenPanelService& panels)
      : _life(life), _view(view), _cash(cash), _tweens(tweens), _panels(panels) {}
  void Initialize() override {
    _view.Logbook().OnClickAsObservable().Subscribe(_life, [this] { _panels.OpenPanel<LogbookPanelView>(); });
    _view.Settings().OnClickAsObservable().Subscribe(_life,
                                                     [this] { _panels.OpenPanel<SettingsPanelView>(); });
    _cash.Amount().Subscribe(_life,
                             [this](double amount) { _view.SetCash(NumberFormatter::MinifyFormat(amount)); });
    _cash.Amount().Skip(1).Subscribe(_life, [this] {
      _view.Counter().SetScale({1, 1});
      _tweens.Play(_life)->Append(0.25f, PunchScale(_view.Counter(), {0.12f, 0.12f}, 1));
    });
  }

 private:
  IDisposer& _life;
  HudView& _view;
  const CashPersistence& _cash;
  Tweens& _tweens;
  OpenPanelService& _panels;
};

}  // namespace varnholt
