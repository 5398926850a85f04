#pragma once
#include "base/container/Context.h"
#include "engine/views/ActivityIndicatorView.h"
#include "engine/views/IActivityIndicator.h"

namespace varnholt {

class ActivityIndicatorService final : public IActivityIndicator {
 public:
  using Interfaces = Serves<IActivityIndicator>;
  explicit ActivityIndicatorService(Lazy<ActivityIndicatorView> view) : _view(view) {}
  void Show() override { _view->SetVisible(true); }
  void Hide() override { _view->SetVisible(false); }

 private:
  Lazy<ActivityIndicatorView> _view;
};

}  // namespace varnholt
