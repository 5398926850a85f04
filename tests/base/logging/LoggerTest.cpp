/*
 * Checks which messages reach which listener. The console lines are caught through
 * LogConsole::Listener, and Logger also tells a crash reporter if one is set, while DefaultLogger
 * tells the log providers of its context as well. A listener that throws becomes another console
 * line instead of an exception for whoever logs.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "base/logging/DefaultLogger.h"
#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"

namespace varnholt {
namespace {

class LoggerTest : public testing::Test {
 protected:
  LoggerTest() {
    LogConsole::Listener = [this](const std::string& line) { _lines.push_back(line); };
  }
  // Both hooks are static and outlive the test. Left in place, the listener would write into a
  // destroyed fixture, and the crash reporter would point to a local variable of a finished test.
  ~LoggerTest() override {
    LogConsole::Listener = {};
    Logger::CrashReporter = nullptr;
  }
  std::vector<std::string> _lines;
  Logger _log;
};

// Info and warning leave no line. A critical message gets a prefix and the text of its exception
// on a line of its own.
TEST_F(LoggerTest, PassesOnErrorsOnly) {
  _log.Info("a");
  _log.Warning("b");
  _log.Error("Dock {0} of {1} is {2} full: {3}", 3, "Varnholt", 0.5, true);
  _log.Critical(Exception::Make<std::runtime_error>("no sea"), "Aground");
  EXPECT_THAT(_lines,
              testing::ElementsAre("Dock 3 of Varnholt is 0.5 full: True", "[FATAL] Aground\nno sea"));
}

// A placeholder without an argument stays as it is written: with 5 as the only argument {0} is
// replaced, while {1} and the lone brace remain.
TEST_F(LoggerTest, NeverFailsOverItsOwnMessage) {
  _log.Error("{\"json\":{0}}");
  _log.Error("{\"json\":{0}} {1} {", 5);
  EXPECT_THAT(_lines, testing::ElementsAre("{\"json\":{0}}", "{\"json\":5} {1} {"));
}

TEST_F(LoggerTest, TellsTheCrashReporterOnceThereIsOne) {
  struct Reporter : ICrashReporter {
    void Log(const std::string& line) override { lines.push_back(line); }
    void RecordException(const Exception& error) override { errors.push_back(error); }
    std::vector<std::string> lines;
    std::vector<Exception> errors;
  } reporter;
  // Logged before there is a reporter and not handed in later, so two errors are expected below
  // rather than three.
  _log.Error("early");
  Logger::CrashReporter = &reporter;
  std::string umlauts;
  // Each of these letters takes two bytes in UTF-8, which makes 300 bytes. The report keeps the
  // first 200, that is 100 whole letters.
  for (int i = 0; i < 150; ++i) umlauts += "ö";
  _log.Error(umlauts);
  const auto aground = Exception::Make<std::runtime_error>("no sea");
  _log.Error(aground, "late");
  ASSERT_EQ(reporter.errors.size(), 2u);
  EXPECT_EQ(reporter.errors[0].As<CrashReportUnspecifiedException>()->what(), umlauts.substr(0, 200));
  // An exception that is passed along reaches the reporter as the same object, not wrapped in
  // another.
  EXPECT_EQ(reporter.errors[1], aground);
  EXPECT_THAT(reporter.lines[1],
              testing::MatchesRegex("Error! Message: late\nException: no sea\nStackTrace: \n.*\\[0x.*"));
}

TEST_F(LoggerTest, SurvivesACrashReporterThatFails) {
  struct Broken : ICrashReporter {
    void Log(const std::string&) override { throw std::runtime_error("no line"); }
    void RecordException(const Exception&) override {}
  } reporter;
  Logger::CrashReporter = &reporter;
  _log.Error("Aground");
  // The message itself is on the console before the reporter's failure is.
  EXPECT_THAT(_lines, testing::ElementsAre("Aground", "The crash reporter failed\nno line"));
}

struct LogBook final : ILogProvider {
  using Interfaces = Serves<ILogProvider>;
  void Trace(const std::string& message) override { lines.push_back("trace " + message); }
  // Notes the line before it throws, so the test sees both that the provider was told and that it
  // failed.
  void Error(const std::string& message, const Exception&) override {
    lines.push_back("error " + message);
    throw std::runtime_error("the book is full");
  }
  void Critical(const std::string& message, const Exception&) override {
    lines.push_back("critical " + message);
  }
  std::vector<std::string> lines;
};

TEST_F(LoggerTest, PackagesAlsoTellTheProviders) {
  LogBook first, second;
  Context context("Project");
  context.Single<DefaultLogger>().AtOnce();
  context.Instance(first);
  context.Instance(second);
  context.Start();
  auto& log = context.Get<ILogger>();
  log.Trace("a");
  log.Info("b");
  log.Critical("c");
  // One critical message reaches a provider twice, first as an error with the prefix and then as
  // critical, even though the first call throws. The info message does not arrive at all.
  EXPECT_THAT(first.lines, testing::ElementsAre("trace a", "error [FATAL] c", "critical c"));
  EXPECT_EQ(second.lines, first.lines);
  const std::string failed = "A log provider failed\nthe book is full";
  // Each of the two books throws once, hence two lines of failure. The first book's failure does
  // not keep the message from the second.
  EXPECT_THAT(_lines, testing::ElementsAre("[FATAL] c", failed, failed));
}

TEST(LogConsole, ColoursWholeWordsOnly) {
  EXPECT_EQ(LogConsole::Colorize("untrue TRUE"), "untrue \x1b[38;5;40mTRUE\x1b[0m");
  // These 1003 characters end in a whole word that could be coloured, but a line this long comes
  // back unchanged.
  const std::string longLine = std::string(999, ' ') + "true";
  EXPECT_EQ(LogConsole::Colorize(longLine), longLine);
}

}  // namespace
}  // namespace varnholt
