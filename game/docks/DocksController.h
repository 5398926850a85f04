#pragma once
#include "base/container/IInitializable.h"
#include "engine/tween/Tweens.h"
#include "game/docks/DocksModelPool.h"
#include "game/island/IslandView.h"

namespace varnholt {

// The piers of the island: the next one that can be bought has a sign with its price.
class DocksController final : public IInitializable {
 public:
  DocksController(IDisposer& life, IslandView& view, DocksModelPool& docks, const DocksData& data,
                  Tweens& tweens)
      : _life(life), _view(view), _docks(docks), _data(data), _tweens(tweens) {}
  void Initialize() override;

 private:
  void Buy(std::int32_t dock);

  IDisposer& _life;
  IslandView& _view;
  DocksModelPool& _docks;
  const DocksData& _data;
  Tweens& _tweens;
};

}  // namespace varnholt
