#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "game/player/cloudsave/UiInteractionPayloadFactory.h"
#include "tests/support/Logs.h"

namespace varnholt {
namespace {

TEST(UiInteractions, SayWhereWhatAndWhy) {
  LogLines log;
  const UiInteractionPayloadFactory factory(log);
  using Parent = UiInteractionParentElementType;
  using Element = UiInteractionElementType;
  const auto sure = factory.CreateConfirmButtonPayload(Parent::CloudSave, Element::ConfirmButton,
                                                       UiInteractionConfirmReason::UploadSavegame);
  ASSERT_TRUE(sure);
  EXPECT_EQ(ToJson(*sure), R"({"ParentElement":"CloudSave","UserInteractionElement":"ConfirmButton",)"
                           R"("Context":{"Reason":"UploadSavegame"}})");
  EXPECT_FALSE(factory.CreateInteractionPayload(Parent::Settings, Element::None));
  EXPECT_THAT(log.lines,
              testing::ElementsAre("Should never publish UiInteractionPayload with None or None."));
}

}  // namespace
}  // namespace varnholt
