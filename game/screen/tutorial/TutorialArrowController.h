#pragma once
#include <memory>

#include "base/container/Factory.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Observable.h"
#include "game/screen/tutorial/TutorialArrowView.h"

namespace varnholt {

// An arrow that stands on a place for as long as the player should be sent there.
class TutorialArrowController {
 public:
  // Whoever wants one says where, when and how long:
  //   _arrows(view.ArrowPlace(), shouldBuy, _life);
  class Factory {
   public:
    explicit Factory(IViewPool<TutorialArrowView>& arrows) : _arrows(arrows) {}
    void operator()(Node& place, const Observable<bool>& shouldShow, IDisposer& owner) const {
      KeepWith(owner, std::make_shared<TutorialArrowController>(place, shouldShow, owner, _arrows));
    }

   private:
    IViewPool<TutorialArrowView>& _arrows;
  };

  TutorialArrowController(Node& place, const Observable<bool>& shouldShow, IDisposer& owner,
                          IViewPool<TutorialArrowView>& arrows)
      : _shown(owner) {
    shouldShow.DistinctUntilChanged().Subscribe(owner, [this, &place, &arrows](bool show) {
      _shown.Reset();
      if (show) arrows.Spawn(_shown).Root().MoveTo(place);
    });
  }

 private:
  CustomLifecycle _shown;
};

}  // namespace varnholt
