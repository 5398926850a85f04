#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <utility>
#include <vector>

#include "engine/web/WebClient.h"

struct MHD_Daemon;

namespace varnholt {

struct HttpRequest {
  std::string Method, Path;
  std::map<std::string, std::string, HeaderOrder> Headers = {}, Query = {};
  std::string Body = {};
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
  // Whether the body is worth reading: the status that refuses the request, or 0.
  virtual unsigned Refuse(const HttpRequest& head) = 0;
  virtual HttpAnswer Answer(const HttpRequest& request) = 0;
};

// A web server with one thread. From a body that is too long, or comes too slowly, it hangs up.
class HttpServer {
 public:
  static constexpr std::size_t kLargestBody = 16 << 20;

  // With port 0 any free one. Throws when it can't listen there.
  HttpServer(const std::string& address, std::uint16_t port, IHttpHandler& handler);
  ~HttpServer();
  HttpServer(const HttpServer&) = delete;
  std::uint16_t Port() const { return _port; }

 private:
  MHD_Daemon* _daemon;
  std::uint16_t _port;
};

}  // namespace varnholt
