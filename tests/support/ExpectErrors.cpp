/*
 * Installs one handler for errors in callbacks, for the whole test program. At each error it looks
 * at expecting, which an ExpectErrors sets while it lives, and either adds the text there or fails
 * the running test.
 */
#include "tests/support/ExpectErrors.h"

#include <gtest/gtest.h>

#include "base/reactive/CallbackScope.h"

namespace varnholt {
namespace {

// Holds a single collector, so two must not overlap: the end of either clears it.
ExpectErrors* expecting = nullptr;

std::string TextOf(std::exception_ptr error) {
  try {
    std::rethrow_exception(error);
  } catch (const std::exception& e) {
    return e.what();
  } catch (...) {
    return "an unknown error";
  }
}

}  // namespace

ExpectErrors::ExpectErrors() { expecting = this; }
ExpectErrors::~ExpectErrors() { expecting = nullptr; }

struct FailOnErrors : testing::Environment {
  void SetUp() override {
    CallbackScope::onError = [](std::exception_ptr error) {
      if (expecting) {
        expecting->_texts.push_back(TextOf(error));
      } else {
        ADD_FAILURE() << "An error in a callback: " << TextOf(error);
      }
    };
  }
};

// Runs before main, so the handler is set up before the first test. GoogleTest owns the
// environment and deletes it.
static const auto* const environment = testing::AddGlobalTestEnvironment(new FailOnErrors());

}  // namespace varnholt
