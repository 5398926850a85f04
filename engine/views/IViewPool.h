#pragma once

namespace varnholt {

class IDisposer;

// Hands out views of one kind and takes them back when their owner ends, or before. `Kind` tells two pools of
// one class apart.
template <class T, auto Kind = 0>
class IViewPool {
 public:
  virtual ~IViewPool() = default;
  virtual bool IsSpawned(const T& view) const = 0;
  virtual void DespawnIfSpawned(T& view) = 0;
  virtual T& Spawn(IDisposer& owner) = 0;
};

// A view that must forget its last use each time it is handed out.
class IPooledView {
 public:
  virtual ~IPooledView() = default;
  virtual void ResetView() = 0;
};

}  // namespace varnholt
