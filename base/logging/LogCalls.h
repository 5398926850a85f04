#pragma once
#include <concepts>
#include <cstdint>
#include <initializer_list>
#include <string>
#include <string_view>
#include <type_traits>

#include "base/errors/Exception.h"

namespace varnholt {

enum class LogLevel : std::int32_t {
  Trace = 0,
  Debug = 1,
  Information = 2,
  Warning = 3,
  Error = 4,
  Critical = 5,
  None = 6
};

// Fills {0}, {1}, … in. Without values braces stay as they are, and so does a place that no value fits: an
// error on the way to the log would hide the one that is to be told.
std::string FormatMessage(std::string_view message, std::initializer_list<std::string> values);

// How a value reads in the log, whatever the machine's language.
inline std::string LogText(std::string_view text) { return std::string(text); }
std::string LogText(std::same_as<bool> auto value) { return value ? "True" : "False"; }
std::string LogNumber(std::int64_t value);
std::string LogNumber(std::uint64_t value);
std::string LogNumber(double value);
template <class T>
requires((std::integral<T> && !std::same_as<T, bool>) || std::floating_point<T> ||
         std::is_enum_v<T>) std::string LogText(T value) {
  if constexpr (std::is_floating_point_v<T>) {
    return LogNumber(static_cast<double>(value));
  } else if constexpr (std::is_unsigned_v<T>) {
    return LogNumber(static_cast<std::uint64_t>(value));
  } else {
    return LogNumber(static_cast<std::int64_t>(value));
  }
}

// What one logs with: log.Error("Dock {0} holds no ship", index), log.Error(exception, "The backup was not
// written")
class LogCalls {
 public:
  virtual ~LogCalls() = default;
  virtual void Log(LogLevel level, const std::string& message, const Exception& error) = 0;

  template <class... V>
  void Trace(std::string_view message, const V&... values) {
    Log(LogLevel::Trace, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Debug(std::string_view message, const V&... values) {
    Log(LogLevel::Debug, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Info(std::string_view message, const V&... values) {
    Log(LogLevel::Information, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Warning(std::string_view message, const V&... values) {
    Log(LogLevel::Warning, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Error(std::string_view message, const V&... values) {
    Log(LogLevel::Error, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Error(const Exception& error, std::string_view message, const V&... values) {
    Log(LogLevel::Error, FormatMessage(message, {LogText(values)...}), error);
  }
  template <class... V>
  void Critical(std::string_view message, const V&... values) {
    Log(LogLevel::Critical, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Critical(const Exception& error, std::string_view message, const V&... values) {
    Log(LogLevel::Critical, FormatMessage(message, {LogText(values)...}), error);
  }
};

}  // namespace varnholt
