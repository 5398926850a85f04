#pragma once
#include <map>
#include <stdexcept>
#include <string>

#include "base/container/Type.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// Who wants a panel names the class of its view, and needs to know nothing else of it.
class OpenPanelService {
 public:
  using Controllers = std::map<std::string, Subject<Unit>>;  // by the names of their views

  template <class TView>
  void OpenPanel() {
    const auto controller = _controllers.find(typeOf<TView>.Name());
    if (controller == _controllers.end())
      throw std::out_of_range("No controller opens the panel " + typeOf<TView>.Name());
    controller->second.OnNext();
  }
  // For the panel's controller, which hears of every wish. Each panel has one.
  template <class TView>
  const Observable<Unit>& ObservePanelOpen() {
    const auto [controller, isNew] = _controllers.try_emplace(typeOf<TView>.Name());
    if (!isNew) throw std::logic_error("Two controllers open the panel " + typeOf<TView>.Name());
    return controller->second;
  }
  const Controllers& All() const { return _controllers; }

 private:
  Controllers _controllers;
};

// The same to close one. Nothing happens to a panel that was never open.
class ClosePanelService {
 public:
  template <class TView>
  void ClosePanel() {
    _closing[typeOf<TView>.Name()].OnNext();
  }
  template <class TView>
  const Observable<Unit>& ObservePanelClose() {
    return _closing[typeOf<TView>.Name()];
  }

 private:
  std::map<std::string, Subject<Unit>> _closing;
};

}  // namespace varnholt
