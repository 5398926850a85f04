#pragma once

namespace varnholt {

class IDisposer;
class Node;

// Makes views of one kind. Each goes when its owner ends, or before.
template <class T>
class IViewFactory {
 public:
  virtual ~IViewFactory() = default;
  virtual T& Instantiate(IDisposer& owner) = 0;
  virtual T& Instantiate(IDisposer& owner, bool visible) = 0;
  virtual T& Instantiate(IDisposer& owner, Node& parent) = 0;
  virtual T& Instantiate(IDisposer& owner, Node& parent, bool visible) = 0;
};

}  // namespace varnholt
