#pragma once
#include "game/player/cloudsave/UiInteractionEventBus.h"
#include "game/player/cloudsave/UiInteractionPayloadFactory.h"

namespace varnholt {

// Tells which of cloud save's buttons the player presses.
class CloudSaveAnalyticsModel {
 public:
  using Element = UiInteractionElementType;
  CloudSaveAnalyticsModel(const UiInteractionEventBus& interactions,
                          const UiInteractionPayloadFactory& factory)
      : _interactions(interactions), _factory(factory) {}

  void PublishEvent(Element element) const {
    _interactions.Publish(_factory.CreateInteractionPayload(kParent, element));
  }
  void PublishGoBackButtonEvent(UiInteractionGoBackReason reason) const {
    _interactions.Publish(_factory.CreateGoBackButtonPayload(kParent, Element::GoBackButton, reason));
  }
  void PublishConfirmButtonEvent(UiInteractionConfirmReason reason) const {
    _interactions.Publish(_factory.CreateConfirmButtonPayload(kParent, Element::ConfirmButton, reason));
  }
  // This button stands in the settings.
  void PublishOpenEvent() const {
    _interactions.Publish(_factory.CreateInteractionPayload(UiInteractionParentElementType::Settings,
                                                            Element::OpenCloudSaveButton));
  }

 private:
  static constexpr auto kParent = UiInteractionParentElementType::CloudSave;
  const UiInteractionEventBus& _interactions;
  const UiInteractionPayloadFactory& _factory;
};

}  // namespace varnholt
