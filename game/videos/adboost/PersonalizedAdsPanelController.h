#pragma once
#include "game/screen/panels/PanelController.h"
#include "game/videos/adboost/AdBoostPanelView.h"
#include "game/videos/adboost/PersonalizedAdsModel.h"
#include "game/videos/adboost/PersonalizedAdsPanelView.h"

namespace varnholt {

// Whoever has just closed the panel with videos knows what they are good for, and has a moment.
class PersonalizedAdsPanelController final : public PanelController<PersonalizedAdsPanelView> {
 public:
  PersonalizedAdsPanelController(IDisposer& life, const Lazy<PersonalizedAdsPanelView>& view,
                                 const PanelFramework& framework, PersonalizedAdsModel& model,
                                 Scheduler& time)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _model(model), _time(time) {}

  void Initialize() override {
    _model.TriggerPanelOpen().Subscribe(_life, [this] { Open(); });
    if (!_model.ShouldShowPanel()) return;
    ForPanel<AdBoostPanelView>(_panels.PanelClosed()).Subscribe(_life, [this] {
      _time.NextFrame(_life, [this] { _model.UseCalmMoment(); });
    });
  }

 private:
  void InitializeView() override {
    View().AcceptButton().OnClickAsObservable().Subscribe(_life, [this] {
      Close();
      _model.ShowNativePanel();
    });
  }

  PersonalizedAdsModel& _model;
  Scheduler& _time;
};

}  // namespace varnholt
