#pragma once
#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "engine/tween/Animation.h"

namespace varnholt {

// A lock before a picture that lies in the dark until it is gone. Whoever shows the two says when each moves.
class Padlock {
 public:
  Padlock(Node& group, Picture& behind) : _group(group), _lock(*group.Find("Padlock")), _behind(behind) {
    group.SetVisible(true);
    Light(behind, 0.2f);
  }
  Animation Rise() const { return MoveTo(_lock, {0, 15}); }
  Animation TurnAway() const {
    return Count(1, -1, [&group = _group, &lock = _lock, scale = _lock.Scale()](float turned) {
      lock.SetScale({scale.x * turned, scale.y});
      if (turned <= -1) group.SetVisible(false);
    });
  }
  Animation Light() const {
    return Count(0.2f, 1, [&behind = _behind](float light) { Light(behind, light); });
  }

 private:
  static void Light(Picture& picture, float light) {
    const auto value = static_cast<std::uint8_t>(255 * light);
    picture.SetColor({value, value, value});
  }
  Node &_group, &_lock;
  Picture& _behind;
};

}  // namespace varnholt
