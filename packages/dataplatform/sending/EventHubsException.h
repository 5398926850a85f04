#pragma once
#include <stdexcept>
#include <string>

namespace varnholt {

// A batch of events didn't arrive. A transient error may pass by itself.
class EventHubsException : public std::runtime_error {
 public:
  EventHubsException(bool isTransient, const std::string& message)
      : std::runtime_error(message), IsTransient(isTransient) {}
  const bool IsTransient;
};

class EventHubsCommunicationException : public EventHubsException {  // nobody answered
 public:
  explicit EventHubsCommunicationException(const std::string& message) : EventHubsException(true, message) {}
};

}  // namespace varnholt
