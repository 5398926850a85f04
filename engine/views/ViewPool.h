#pragma once
#include <algorithm>
#include <string>
#include <vector>

#include "base/container/ClassInfo.h"
#include "engine/views/IViewPool.h"
#include "engine/views/Inhabited.h"

namespace varnholt {

template <class T, auto Kind = 0>
class ViewPool final : public IViewPool<T, Kind> {
 public:
  using Interfaces = Serves<IViewPool<T, Kind>>;
  // The views rest below a node of their own on `ground`: ShipViewPool.
  ViewPool(Node& ground, const std::string& layout, int initialSize, const ViewLoader& loader)
      : _group(ground.AddChild(typeOf<T>.Name() + "Pool")),
        _farewell(Farewell::Of(_group)),
        _layout(layout),
        _loader(loader) {
    for (int i = 0; i < initialSize; ++i) _resting.push_back(&Make());
  }
  ~ViewPool() override {
    while (!_spawned.empty()) DespawnIfSpawned(*_spawned.back().view);
    _farewell->Dispose();
  }

  bool IsSpawned(const T& view) const override {
    return std::any_of(_spawned.begin(), _spawned.end(), [&](const Spawned& s) { return s.view == &view; });
  }
  void DespawnIfSpawned(T& view) override {
    // The owner has no more to do with it, even if another one gets it next.
    if (const Disposable stay = Forget(view)) {
      stay->Dispose();
      Rest(view);
    }
  }
  T& Spawn(IDisposer& owner) override {
    if (_resting.empty()) _resting.push_back(&Make());
    T& view = *_resting.back();
    _resting.pop_back();
    if (auto* pooled = dynamic_cast<IPooledView*>(&view)) pooled->ResetView();
    view.SetVisible(true);
    const Ref<Stay> stay(new Stay(*this, view));
    _spawned.push_back({&view, stay});
    owner.Add(*stay);
    return view;
  }

 private:
  struct Stay final : Ending {
    Stay(ViewPool& pool, T& view) : pool(pool), view(view) {}
    void OnEnd() override { pool.DespawnIfSpawned(view); }
    ViewPool& pool;
    T& view;
  };
  struct Spawned {
    T* view;
    Disposable stay;
  };
  T& Make() {
    T& view = Inhabited::Make<T>(_loader, _layout, _group);
    view.SetVisible(false);
    OnDisposal(view.Root().Life(), [this, &view] {  // somebody may destroy it
      std::erase(_resting, &view);
      if (const Disposable stay = Forget(view)) stay->Dispose();
    });
    return view;
  }
  Disposable Forget(const T& view) {
    const auto spawned =
        std::find_if(_spawned.begin(), _spawned.end(), [&](const Spawned& s) { return s.view == &view; });
    if (spawned == _spawned.end()) return {};
    const Disposable stay = spawned->stay;
    _spawned.erase(spawned);
    return stay;
  }
  void Rest(T& view) {
    if (_farewell->Gone()) {
      view.Root().Destroy();
      return;
    }
    view.SetVisible(false);
    view.Root().MoveTo(_group);
    _resting.push_back(&view);
  }

  Node& _group;
  Ref<Farewell> _farewell;
  const std::string _layout;
  const ViewLoader& _loader;
  std::vector<T*> _resting;
  std::vector<Spawned> _spawned;
};

}  // namespace varnholt
