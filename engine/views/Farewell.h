#pragma once
#include <utility>

#include "engine/scene/Node.h"

namespace varnholt {

// Destroys a node when its owner ends, unless somebody has destroyed it before.
class Farewell final : public Ending {
 public:
  static Ref<Farewell> Of(Node& node) {
    Ref<Farewell> farewell(new Farewell(node));
    OnDisposal(node.Life(), [farewell] {
      farewell->_node = nullptr;
      farewell->Dispose();
    });
    return farewell;
  }
  bool Gone() const { return !_node; }

 private:
  explicit Farewell(Node& node) : _node(&node) {}
  void OnEnd() override {
    if (Node* node = std::exchange(_node, nullptr)) node->Destroy();
  }
  Node* _node;
};

}  // namespace varnholt
