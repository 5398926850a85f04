#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "game/player/cloudsave/UiInteractionPayloadFactory.h"

namespace varnholt {
namespace {

struct Notes final : IMVPLogger {
  void Log(LogLevel, const std::string& message, const Exception&) override { lines.push_back(message); }
  std::vector<std::string> lines;
};

TEST(UiInteractions, SayWhereWhatAndWhy) {
  Notes log;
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
