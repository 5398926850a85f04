#pragma once
#include <map>
#include <stdexcept>
#include <string>
#include <typeindex>

#include "base/container/Type.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// Who wants a panel names the class of its view, and needs to know nothing else of it.
class OpenPanelService {
 public:
  template <class TView>
  void OpenPanel() {
    const auto controller = _controllers.find(typeid(TView));
    if (controller == _controllers.end())
      throw std::out_of_range("No controller opens the panel " + typeOf<TView>.Name());
    controller->second.OnNext();
  }
  // For the panel's controller, which hears of every wish. Each panel has one.
  template <class TView>
  const Observable<Unit>& ObservePanelOpen() {
    const auto [controller, isNew] = _controllers.try_emplace(typeid(TView));
    if (!isNew) throw std::logic_error("Two controllers open the panel " + typeOf<TView>.Name());
    return controller->second;
  }

 private:
  std::map<std::type_index, Subject<Unit>> _controllers;
};

// The same to close one. A panel that was never open has nobody who would listen.
class ClosePanelService {
 public:
  template <class TView>
  void ClosePanel() {
    _closing[typeid(TView)].OnNext();
  }
  template <class TView>
  const Observable<Unit>& ObservePanelClose() {
    return _closing[typeid(TView)];
  }

 private:
  std::map<std::type_index, Subject<Unit>> _closing;
};

}  // namespace varnholt
