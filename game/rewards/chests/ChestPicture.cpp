#include "game/rewards/chests/ChestPicture.h"

#include <string>

#include "engine/scene/Picture.h"

namespace varnholt {

ChestPicture::ChestPicture(Node& chest, const ISprites& sprites)
    : ViewPart(chest),
      _sprites(sprites),
      _openLid(Part("OpenLid")),
      _closedLid(Part("ClosedLid")),
      _parts(Part("Parts")) {
  for (const char* layer : {"OpenLid/Picture", "Body", "ClosedLid/Picture"})
    Part<Picture>(layer).FollowSprite();
}

void ChestPicture::Show(std::int32_t chestId) {
  const auto show = [&](const char* layer, const char* part) {
    Part<Picture>(layer).Show(_sprites.Find("chest_" + std::to_string(chestId) + part));
  };
  show("OpenLid/Picture", "_open");
  show("Body", "_body");
  show("ClosedLid/Picture", "_lid");
  _openLid.SetVisible(false);
  _parts.SetVisible(false);
  _closedLid.SetPosition({});
  _closedLid.SetScale({1, 1});
  _closedLid.SetAlpha(1);
}

void ChestPicture::ShowOpen(std::int32_t chestId) {
  Show(chestId);
  _openLid.SetVisible(true);
  _parts.SetVisible(true);
  _closedLid.SetAlpha(0);
}

// The lid is thrown up and over; behind it, what was inside pops up.
void ChestPicture::Open(Tweens& tweens, IDisposer& life) {
  _openLid.SetVisible(true);
  _openLid.SetScale({1, 0});
  _parts.SetVisible(true);
  _parts.SetScale({0.7f, 0});
  tweens.Play(life)
      ->Append(0.16f, MoveTo(_closedLid, {0, 210}), Ease::OutQuad)
      .Join(0.16f, ScaleTo(_closedLid, {1.04f, 0.3f}), Ease::InQuad)
      .Join(0.16f, FadeTo(_closedLid, 0), Ease::InQuart)
      .Insert(0.08f, 0.35f, ScaleTo(_openLid, {1, 1}), Ease::OutBack)
      .Insert(0.1f, 0.5f, ScaleTo(_parts, {1, 1}), Ease::OutBack);
}

}  // namespace varnholt
