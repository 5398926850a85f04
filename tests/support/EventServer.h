/*
 * Answers the game's requests in one process with the test, and can be told to fail. TestServer
 * hands each request to Hear, which notes its first line, picks an answer by method and path, and
 * passes posted events on to Keep. The test reads the outcome through Events, Repeated and
 * Requests. One mutex guards the events and requests, while fault and the count of repeats are
 * atomic.
 */
#pragma once
#include <mutex>

#include "base/records/JsonRecord.h"
#include "packages/dataplatform/events/EventDto.h"
#include "tests/support/TestServer.h"

namespace varnholt {

// Says that events go to itself, and keeps each of them once. Players get a number, and all that was ever
// asked is written down.
class EventServer {
 public:
  // Concerns only posted events. Refuses answers 503 and HangsUp sends nothing; neither keeps the
  // events. KeepsAndHangsUp stores them but doesn't say so, so a client that sends them again
  // raises Repeated.
  enum class Fault : std::int32_t { None, Refuses, HangsUp, KeepsAndHangsUp };
  std::atomic<Fault> fault = Fault::None;

  std::string Url() const { return _server.Url(); }
  // Returns a copy made under the lock, so the test can look at it while requests still come in.
  std::map<std::string, EventDto> Events() const {  // by their ids
    const std::lock_guard lock(_mutex);
    return _events;
  }
  int Repeated() const { return _repeated; }
  std::vector<std::string> Requests() const {
    const std::lock_guard lock(_mutex);
    return _requests;
  }

 private:
  struct Body {
    std::string Text;
    void Tell(Fields& f) { f("Body", Text); }
  };
  struct Batch {
    std::vector<Body> Events;
    void Tell(Fields& f) { f("Events", Events); }
  };
  static std::string Answer(const char* status, const std::string& body) {
    return std::string("HTTP/1.1 ") + status + "\r\nContent-Length: " + std::to_string(body.size()) +
           "\r\n\r\n" + body;
  }
  std::string Hear(const std::string& request) {
    {
      const std::lock_guard lock(_mutex);
      // Noted before any fault applies, so refused requests are listed too.
      _requests.push_back(request.substr(0, request.find('\r')));
    }
    if (request.starts_with("GET /events/config"))
      return Answer("200 OK",
                    R"({"Url":")" + Url() + R"(/events/hub","ValidUntilUtc":"2099-01-01T00:00:00Z"})");
    if (request.starts_with("GET /geo/check")) return Answer("200 OK", R"({"country_code":"DE"})");
    // The path must follow a method of at most four letters: in a POST the blank is at 4. Where
    // nothing is found, npos is far above 5.
    if (request.find(" /v1/") < 5)
      return "HTTP/1.1 200 OK\r\nX-Savegame-Version: 0\r\nContent-Length: 0\r\n\r\n";
    if (request.starts_with("POST /v2/")) return Answer("200 OK", R"({"nubeloId":"4711"})");
    if (!request.starts_with("POST /events/hub/messages")) return Answer("404 Not Found", "");
    if (fault == Fault::Refuses) return Answer("503 Service Unavailable", "");
    if (fault == Fault::HangsUp) return "";
    // The body is a bare array, which is wrapped into an object so that it can be read as a Batch.
    // The 4 skips the blank line after the headers.
    Keep(FromJson<Batch>("{\"Events\":" + request.substr(request.find("\r\n\r\n") + 4) + "}"));
    return fault == Fault::KeepsAndHangsUp ? "" : Answer("201 Created", "");
  }
  void Keep(const Batch& batch) {
    const std::lock_guard lock(_mutex);
    for (const Body& body : batch.Events) {
      // Body.Text is JSON inside a JSON string, so it is parsed a second time.
      EventDto event = FromJson<EventDto>(body.Text);
      // Copied before the event is moved away. For an id already known, emplace keeps the first
      // event and only the count goes up.
      const std::string id = event.EventId;
      if (!_events.emplace(id, std::move(event)).second) ++_repeated;
    }
  }

  mutable std::mutex _mutex;
  std::map<std::string, EventDto> _events;
  std::vector<std::string> _requests;
  std::atomic<int> _repeated = 0;
  // Must stay last: its callback uses all members above, so they have to exist before it starts
  // and until it is gone.
  TestServer _server{[this](const std::string& request) { return Hear(request); }};
};

}  // namespace varnholt
