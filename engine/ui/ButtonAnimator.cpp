#include "engine/ui/ButtonAnimator.h"

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ReactiveButton.h"

namespace varnholt {
namespace {

constexpr float kSeconds = 0.05f, kPressed = 1.1f;  // of the scale it was drawn for
constexpr Color kLocked{128, 128, 128, 255};

}  // namespace

void ButtonAnimator::OnAdded() {
  const auto& button = *Owner().Get<ReactiveButton>();
  IDisposer& life = Owner().Life();
  _scale = Owner().Scale();
  button.OnPointerDownAsObservable().Subscribe(life, [this] { ScaleTo(kPressed); });
  button.OnPointerUpAsObservable().Subscribe(life, [this] { ScaleTo(1); });
  button.OnPointerUpNonInteractableAsObservable().Subscribe(life, [this] { ScaleTo(1); });
  if (auto* picture = Owner().Get<Picture>())
    button.IsInteractable().Subscribe(
        life, [picture, color = picture->Tint()](bool can) { picture->SetColor(can ? color : kLocked); });
}

void ButtonAnimator::ScaleTo(float scale) {
  Ref<Tween> tween = _toolkit.tweens.Play(Owner().Life());
  tween->Append(kSeconds, varnholt::ScaleTo(Owner(), _scale * scale));
  _tween.Set(tween);
}

}  // namespace varnholt
