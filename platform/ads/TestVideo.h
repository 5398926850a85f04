#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Lazy.h"
#include "base/container/Serves.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Scheduler.h"
#include "platform/PlatformSettings.h"
#include "platform/ads/ITestAudience.h"
#include "platform/ads/TestVideoView.h"

namespace varnholt {

// Shows a short video, whose end must be awaited for the reward. Who leaves earlier is asked first.
class TestVideo final : public ITestAudience {
 public:
  using Interfaces = Serves<ITestAudience>;
  TestVideo(IDisposer& life, const Lazy<TestVideoView>& view, const PlatformSettings& settings,
            const IDispatcher& dispatcher, Scheduler& time)
      : _showing(life),
        _view(view),
        _length(TimeSpan::FromSeconds(settings.Ads.TestVideoSeconds)),
        _dispatcher(dispatcher),
        _time(time) {}
  void Watch(const std::string& placement, Reactions reactions) override;

 private:
  void Play();
  void Ask(bool asks);
  void Close();

  CustomLifecycle _showing;
  const Lazy<TestVideoView> _view;
  const TimeSpan _length;
  const IDispatcher& _dispatcher;
  Scheduler& _time;
  Reactions _reactions;
  DateTime _lastFrame;
  TimeSpan _played;
  bool _isAsking = false, _isOver = false;
};

}  // namespace varnholt
