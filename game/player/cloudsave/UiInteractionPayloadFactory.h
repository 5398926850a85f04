#pragma once
#include "base/logging/IMVPLogger.h"
#include "game/player/cloudsave/UiInteractions.h"
#include "packages/dataplatform/payloads/UiInteractionPayload.h"

namespace varnholt {

// Says what the player touched. None is no place and no button: then there is nothing to say.
class UiInteractionPayloadFactory {
 public:
  using Parent = UiInteractionParentElementType;
  using Element = UiInteractionElementType;
  static constexpr const char* K_reason = "Reason";
  explicit UiInteractionPayloadFactory(IMVPLogger& log) : _log(log) {}

  std::optional<UiInteractionPayload> CreateInteractionPayload(Parent parent, Element element,
                                                               EventContext context = {}) const {
    if (parent == Parent::None || element == Element::None) {
      _log.Error("Should never publish UiInteractionPayload with None or None.");
      return {};
    }
    return UiInteractionPayload{EnumHelper<Parent>::NameOf(parent), EnumHelper<Element>::NameOf(element),
                                std::move(context)};
  }
  auto CreateGoBackButtonPayload(Parent parent, Element element, UiInteractionGoBackReason reason) const {
    return CreateInteractionPayload(parent, element, Because(reason));
  }
  auto CreateConfirmButtonPayload(Parent parent, Element element, UiInteractionConfirmReason reason) const {
    return CreateInteractionPayload(parent, element, Because(reason));
  }

 private:
  template <class E>
  static EventContext Because(E reason) {
    return std::map<std::string, JsonText>{{K_reason, AsJson(EnumHelper<E>::NameOf(reason))}};
  }

  IMVPLogger& _log;
};

}  // namespace varnholt
