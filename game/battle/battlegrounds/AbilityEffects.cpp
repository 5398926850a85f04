#include "game/battle/battlegrounds/AbilityEffects.h"

#include "engine/scene/Picture.h"

namespace varnholt {

AbilityEffects::AbilityEffects(Node& ship, Tweens& tweening)
    : ViewPart(ship),
      _tweening(tweening),
      _sign(Part("Ability")),
      _lasting{Find("Shielded"), Find("Strengthened"), Find("Burning"), Find("Cursed")} {}

AbilityEffects::Lasting AbilityEffects::Find(const std::string& name) const {
  return {Effect(Part("Behind" + name)), Effect(Part(name)), {}};
}

void AbilityEffects::FitTo(float size, Vec2 deck) {
  for (const Lasting& lasting : _lasting)
    for (const Effect* effect : {&lasting.behind, &lasting.around}) effect->Root().SetScale({size, size});
  _lasting[Burning].around.Root().SetPosition(deck);
}

void AbilityEffects::Last(Kind kind, float seconds) {
  Lasting& lasting = _lasting[kind];
  const Ref<Tween> tween = lasting.tween.Set(_tweening.Play(Root().Life()));
  for (Effect* effect : {&lasting.behind, &lasting.around}) {
    Node& node = effect->Root();
    node.SetVisible(true);
    node.SetAlpha(0);
    effect->Flow(1);
    tween->Insert(0, 0.25f, FadeTo(node, 1))
        .ThenAt(seconds, [effect] { effect->Flow(0); })
        .Insert(seconds, 0.4f, FadeTo(node, 0))
        .ThenAt(seconds + 0.4f, [&node] { node.SetVisible(false); });
  }
}

void AbilityEffects::Cast(const Sprite& ability) {
  Part<Picture>("AbilityIcon").Show(ability);
  _sign.SetVisible(true);
  _sign.SetScale({});
  _sign.SetAlpha(1);
  _casting.Set(_tweening.Play(Root().Life()))
      ->Append(0.3f, ScaleTo(_sign, {1, 1}), Ease::OutBack)
      .Wait(0.9f)
      .Append(0.4f, FadeTo(_sign, 0))
      .Then([this] { _sign.SetVisible(false); });
}

void AbilityEffects::End() {
  _casting.Set({});
  _sign.SetVisible(false);
  for (Lasting& lasting : _lasting) {
    lasting.tween.Set({});
    for (Effect* effect : {&lasting.behind, &lasting.around}) {
      effect->Clear();
      effect->Root().SetVisible(false);
    }
  }
}

}  // namespace varnholt
