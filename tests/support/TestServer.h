#pragma once
#include <arpa/inet.h>
#include <functional>
#include <netinet/in.h>
#include <stdexcept>
#include <string>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

namespace varnholt {

// A web server on this computer that answers as the test says, byte for byte, and hangs up. An empty answer
// is none.
class TestServer {
 public:
  using Answer = std::function<std::string(const std::string& request)>;  // in the server's thread
  explicit TestServer(Answer answer) : _answer(std::move(answer)), _socket(socket(AF_INET, SOCK_STREAM, 0)) {
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof address;
    auto* const any = reinterpret_cast<sockaddr*>(&address);
    if (bind(_socket, any, size) != 0 || listen(_socket, 64) != 0 || getsockname(_socket, any, &size) != 0)
      throw std::runtime_error("The test has no port");
    _port = ntohs(address.sin_port);
    _thread = std::thread([this] { Serve(); });
  }
  ~TestServer() {
    shutdown(_socket, SHUT_RDWR);
    _thread.join();
    close(_socket);
  }
  TestServer(const TestServer&) = delete;
  std::string Url() const { return "http://127.0.0.1:" + std::to_string(_port); }

 private:
  void Serve() {
    for (int caller = 0; (caller = accept(_socket, nullptr, nullptr)) >= 0; close(caller)) {
      const std::string answer = _answer(Read(caller));
      [[maybe_unused]] const ssize_t sent = send(caller, answer.data(), answer.size(), MSG_NOSIGNAL);
    }
  }
  static std::string Read(int caller) {
    std::string request;
    char part[4096];
    while (!IsWhole(request)) {
      const ssize_t count = recv(caller, part, sizeof part, 0);
      if (count <= 0) break;
      request.append(part, static_cast<std::size_t>(count));
    }
    return request;
  }
  static bool IsWhole(const std::string& request) {
    const std::size_t head = request.find("\r\n\r\n"), length = request.find("Content-Length: ");
    if (head == std::string::npos) return false;
    return length > head || request.size() >= head + 4 + std::stoul(request.substr(length + 16));
  }

  Answer _answer;
  int _socket, _port = 0;
  std::thread _thread;
};

}  // namespace varnholt
