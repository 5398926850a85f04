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
  if (const auto* picture = Owner().Get<Picture>()) _color = picture->Tint();
  button.IsInteractable().Subscribe(life, [this](bool interactable) { Show(interactable); });
}

void ButtonAnimator::Show(bool interactable) {
  if (auto* picture = Owner().Get<Picture>()) picture->SetColor(interactable ? _color : kLocked);
  for (const auto& part : Owner().Children()) {
    if (part->Name() == "Ready") part->SetVisible(interactable);
    if (part->Name() == "Later") part->SetVisible(!interactable);
  }
}

void ButtonAnimator::ScaleTo(float scale) {
  _tween.Set(_tools.tweening.Play(Owner().Life()))
      ->Append(kSeconds, varnholt::ScaleTo(Owner(), _scale * scale));
}

}  // namespace varnholt
