#pragma once
#include <string>
#include <string_view>

#include "engine/math/Affine.h"
#include "engine/scene/Component.h"
#include "engine/text/TextLayout.h"
#include "engine/text/TextStyle.h"

namespace varnholt {

struct Letters;

// Shows a marked-up text in its node. It is laid out once for each change.
class Text final : public Component {
 public:
  Text(Letters& letters, const TextStyle& style, Align align = Align::Center);

  const std::string& Shown() const { return _text; }
  void SetText(std::string_view text);
  // A wrapped text breaks its lines at the node's width. What is still wider than it becomes smaller.
  void SetWrapped(bool wrapped);

  Vec2 PreferredSize();
  // The address of the link at a point in the node's own coordinates; empty when there is none.
  std::string LinkAt(Vec2 point);

  void Draw(DrawList& list) override;

 private:
  void LayOut();
  Affine ToNode() const;  // from the layout's coordinates

  Letters& _letters;
  const TextStyle* _style;
  Align _align;
  std::string _text;
  bool _wrapped = false, _stale = true;
  float _laidOutFor = 0;
  TextLayout _layout;
};

}  // namespace varnholt
