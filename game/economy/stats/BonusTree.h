#pragma once
#include <map>
#include <stdexcept>
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "game/economy/stats/StatType.h"

namespace varnholt {

// All bonuses for one thing, multiplied.
class BonusNode {
 public:
  explicit BonusNode(std::string name) : _name(std::move(name)) {}

  const std::string& Name() const { return _name; }
  const IReadOnlyReactiveProperty<double>& CompleteBonusFactor() const { return _factor; }
  // Until its owner or the handle ends.
  Disposable AddBonus(IDisposer& owner, double bonus) {
    if (bonus == 0) throw std::invalid_argument("A bonus of nothing could never be taken back");
    _factor.Set(_factor.Value() * bonus);
    return OnDisposal(owner, [factor = _factor, bonus] { factor.Set(factor.Value() / bonus); });
  }

 private:
  const std::string _name;
  const ReactiveProperty<double> _factor{1};
};

// Finds bonuses by the name of what they are for. Each type of value has its node from the beginning.
class BonusTree {
 public:
  BonusTree() {
    for (const auto& type : EnumHelper<StatType>::Iterator) AddNode(std::string(type.name));
  }

  BonusNode* GetNode(const std::string& name) {  // null when there is none
    const auto node = _nodes.find(name);
    return node == _nodes.end() ? nullptr : &node->second;
  }
  const std::map<std::string, BonusNode>& GetAllNodes() const { return _nodes; }
  BonusNode& AddNode(const std::string& name) {
    const auto [node, isNew] = _nodes.try_emplace(name, name);
    if (!isNew) throw std::invalid_argument("There are bonuses for " + name + " already");
    return node->second;
  }

 private:
  std::map<std::string, BonusNode> _nodes;
};

}  // namespace varnholt
