#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "base/reactive/Scheduler.h"

namespace varnholt {

struct WebRequest {
  std::string method = "GET", url;
  std::vector<std::pair<std::string, std::string>> headers = {};
  std::string body = {};
};

struct HeaderOrder {  // "Content-Type" is "content-type"
  bool operator()(const std::string& a, const std::string& b) const;
};

struct WebAnswer {
  std::int64_t status = 0;  // 0: none came
  std::string error;        // what went wrong; it doesn't name the address, which may hold a key
  std::string body;
  std::map<std::string, std::string, HeaderOrder> headers;
  // A redirect isn't followed, and so is no answer either.
  bool Failed() const { return status < 200 || status >= 300; }
};

// Speaks with servers, any number at once. What is on the wire goes on while the game is minimised, hence a
// thread of its own; answers come on the main thread, one frame later at the earliest. At its end it hangs
// up.
class WebClient {
 public:
  explicit WebClient(Scheduler& time);
  ~WebClient();
  WebClient(const WebClient&) = delete;

  void Send(WebRequest request, std::function<void(const WebAnswer&)> answer);

 private:
  class Line;
  std::shared_ptr<Line> _line;
};

}  // namespace varnholt
