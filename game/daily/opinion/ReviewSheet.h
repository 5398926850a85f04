#pragma once
#include "base/container/Lazy.h"
#include "base/container/Serves.h"
#include "base/reactive/CustomLifecycle.h"
#include "game/daily/opinion/ReviewSheetView.h"
#include "packages/promises/Promise.h"
#include "platform/reviews/IReviewSheet.h"

namespace varnholt {

// One request at a time: a new one replaces the last, whose promise then stays open.
class ReviewSheet final : public IReviewSheet {
 public:
  using Interfaces = Serves<IReviewSheet>;
  ReviewSheet(IDisposer& life, const Lazy<ReviewSheetView>& view) : _view(view), _asking(life) {}

  IPromise<Unit> Show() override {
    _asking.Reset();
    return Promise::Create<Unit>([this](const IResolver<Unit>& resolver) {
      ReviewSheetView& view = *_view;
      view.SetStars(0);
      for (std::int32_t star = 1; star <= ReviewSheetView::kStars; ++star)
        view.StarButton(star).OnClickAsObservable().Subscribe(_asking,
                                                              [&view, star] { view.SetStars(star); });
      for (const IReadOnlyButton* button : {&view.SendButton(), &view.CancelButton()})
        button->OnClickAsObservable().Subscribe(_asking, [this, &view, resolver] {
          view.Close();
          _asking.Reset();
          resolver.Resolve({});
        });
      view.Open(nullptr);
    });
  }

 private:
  const Lazy<ReviewSheetView> _view;
  CustomLifecycle _asking;
};

}  // namespace varnholt
