#pragma once
#include "game/player/cloudsave/UiInteractionEventBus.h"
#include "game/player/cloudsave/UiInteractionPayloadFactory.h"

namespace varnholt {

// Tells which of cloud save's buttons the player presses.
class CloudSaveAnalyticsModel {
 public:
  using Element = UiInteractionElementType;
  CloudSaveAnalyticsModel(const UiInteractionEventBus& bus, const UiInteractionPayloadFactory& factory)
      : _bus(bus), _factory(factory) {}

  void PublishEvent(Element element) const {
    _bus.Publish(_factory.CreateInteractionPayload(kParent, element));
  }
  void PublishGoBackButtonEvent(UiInteractionGoBackReason reason) const {
    _bus.Publish(_factory.CreateGoBackButtonPayload(kParent, Element::GoBackButton, reason));
  }
  void PublishConfirmButtonEvent(UiInteractionConfirmReason reason) const {
    _bus.Publish(_factory.CreateConfirmButtonPayload(kParent, Element::ConfirmButton, reason));
  }
  // This button stands in the settings.
  void PublishOpenEvent() const {
    _bus.Publish(_factory.CreateInteractionPayload(UiInteractionParentElementType::Settings,
                                                   Element::OpenCloudSaveButton));
  }

 private:
  static constexpr auto kParent = UiInteractionParentElementType::CloudSave;
  const UiInteractionEventBus& _bus;
  const UiInteractionPayloadFactory& _factory;
};

}  // namespace varnholt
