#pragma once
#include <chrono>
#include <cstdint>
#include <list>
#include <map>
#include <optional>
#include <string>
#include <thread>
#include <utility>
#include <vector>

#include "engine/web/WebClient.h"

struct MHD_Connection;
struct MHD_Daemon;

namespace varnholt {

struct HttpRequest {
  std::string Method, Path;
  std::map<std::string, std::string, HeaderOrder> Headers = {}, Query = {};
  std::string Body = {};
  std::string Sender = {};                     // the address that it came from
  std::string Header(const char* name) const;  // empty when there is none
};

struct HttpAnswer {
  unsigned Status = 200;
  std::string Body = {};
  std::vector<std::pair<std::string, std::string>> Headers = {};
};

// Both are called in the server's thread, one request after the other. What they throw is answered with 503.
class IHttpHandler {
 public:
  virtual ~IHttpHandler() = default;
  struct Welcome {
    unsigned Refusal = 0;  // the status that sends the request away before its body is read
    std::size_t LongestBody = 0;
  };
  virtual Welcome Receive(const HttpRequest& head) = 0;
  virtual HttpAnswer Answer(const HttpRequest& request) = 0;
};

// A web server with one thread, for friends and strangers. Those who want something take turns, address by
// address; when there is no room left, whoever takes up most of it is hung up on, and of equals, such as all
// with only a few connections, the most silent. So a flood makes way for others, and what is unfinished for
// what is new. Nobody may take longer than a minute.
class HttpServer {
 public:
  // With port 0 any free one. Throws when it can't listen there.
  HttpServer(const std::string& address, std::uint16_t port, IHttpHandler& handler);
  ~HttpServer();
  HttpServer(const HttpServer&) = delete;
  std::uint16_t Port() const { return _port; }

 private:
  struct Visit;      // a connection with the request that it brings
  struct Callbacks;  // the library's
  void Serve();
  void LetIn();
  void AnswerNext();
  void MakeRoom();
  void HangUp(Visit& visit);
  void Resume(Visit& visit);

  IHttpHandler& _handler;
  std::list<Visit> _visits;
  // Whole requests by their senders. Of one sender the shortest comes first, as it keeps the others least.
  std::map<std::string, std::multimap<std::size_t, Visit*>> _waiting;
  std::string _lastSender;  // whose turn it was
  MHD_Daemon* _daemon;
  std::uint16_t _port;
  int _door;  // where newcomers wait
  int _bell;  // rings when the server shall end
  std::thread _thread;
};

}  // namespace varnholt
