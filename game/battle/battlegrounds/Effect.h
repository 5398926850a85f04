#pragma once
#include <vector>

#include "engine/scene/Node.h"
#include "engine/scene/Particles.h"

namespace varnholt {

// All particles that stand in one node of a layout: a shot is fire, light and smoke.
class Effect {
 public:
  explicit Effect(Node& node) : _node(node) {
    for (auto& child : node.Children())
      if (auto* particles = child->Get<Particles>()) _particles.push_back(particles);
  }
  Node& Root() const { return _node; }
  void Burst(const Affine& from = {}) {
    for (Particles* particles : _particles) particles->Burst(from);
  }
  void Flow(float share) {
    for (Particles* particles : _particles) particles->Flow(share);
  }
  void Clear() {
    for (Particles* particles : _particles) particles->Clear();
  }

 private:
  Node& _node;
  std::vector<Particles*> _particles;
};

}  // namespace varnholt
