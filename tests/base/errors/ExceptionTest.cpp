/*
 * Checks that an Exception refers to one thrown object: thrown on and caught again it equals the
 * original, and it can be asked for its type and message.
 */
#include <gtest/gtest.h>
#include <stdexcept>

#include "base/errors/Exception.h"

namespace varnholt {
namespace {

struct Storm : std::runtime_error {
  explicit Storm(int force) : std::runtime_error("storm"), force(force) {}
  int force;
};

TEST(Exception, StaysTheSameObjectWhenThrownOn) {
  const Exception storm = Exception::Make<Storm>(9);
  Exception caught;
  try {
    storm.Throw();
  } catch (...) {
    caught = Exception::Current();
  }
  EXPECT_EQ(caught, storm);
  // Equality means the same object, not the same content: another Storm of force 9 differs.
  EXPECT_NE(caught, Exception::Make<Storm>(9));
  ASSERT_NE(caught.As<Storm>(), nullptr);
  EXPECT_EQ(caught.As<Storm>(), storm.As<Storm>());
  EXPECT_EQ(caught.As<Storm>()->force, 9);
  EXPECT_NE(caught.As<std::exception>(), nullptr);
  EXPECT_EQ(caught.As<std::logic_error>(), nullptr);
}

TEST(Exception, AlwaysHasAMessage) {
  EXPECT_EQ(Exception::Make<Storm>(9).Message(), "storm");
  // An int has no what() to ask, so a fixed text takes its place.
  EXPECT_EQ(Exception::Make<int>(9).Message(), "an unknown error");
  EXPECT_EQ(Exception().Message(), "");
  EXPECT_EQ(Exception().As<std::exception>(), nullptr);
}

}  // namespace
}  // namespace varnholt
