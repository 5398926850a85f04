#pragma once
#include "base/container/IInitializable.h"
#include "engine/tween/Tweens.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/messages/TextBannerView.h"

namespace varnholt {

// Each word stands for three seconds, or until the next one.
class TextBannerController final : public IInitializable {
 public:
  TextBannerController(IDisposer& life, TextBannerView& view, const TextBannerService& banners,
                       Tweens& tweening)
      : _life(life), _view(view), _banners(banners), _tweening(tweening) {}
  void Initialize() override {
    _view.SetVisible(false);
    _banners.OnNextBannerText().Subscribe(_life, [this](const std::string& text) { Animate(text); });
  }

 private:
  void Animate(const std::string& text) {
    Node& panel = _view.PanelTransform();
    _view.SetVisible(true);
    panel.SetScale({0.8f, 0.8f});
    _view.SetText(text);
    _banner.Set(_tweening.Play(_life))
        ->Append(0.1f, ScaleTo(panel, {1, 1}))
        .Wait(3)
        .Append(0.1f, ScaleTo(panel, {0.4f, 0.4f}))
        .Then([this] { _view.SetVisible(false); });
  }

  IDisposer& _life;
  TextBannerView& _view;
  const TextBannerService& _banners;
  Tweens& _tweening;
  SerialDisposable _banner;
};

}  // namespace varnholt
