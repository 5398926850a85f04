#include "packages/harbourserver/HttpServer.h"

#include <arpa/inet.h>
#include <cerrno>
#include <cstring>
#include <microhttpd.h>
#include <netinet/in.h>
#include <stdexcept>

#include "base/logging/LogConsole.h"

namespace varnholt {
namespace {

constexpr unsigned kPatience = 30, kMostConnections = 500;
constexpr std::size_t kLongestHead = 32 << 10;

template <class Map>
void Collect(MHD_Connection* connection, MHD_ValueKind kind, Map& values) {
  const auto take = [](void* map, MHD_ValueKind, const char* name, const char* value) {
    (*static_cast<Map*>(map))[name] = value ? value : "";
    return MHD_YES;
  };
  MHD_get_connection_values(connection, kind, take, &values);
}

MHD_Result Send(MHD_Connection* connection, const HttpAnswer& answer) {
  MHD_Response* const response = MHD_create_response_from_buffer(
      answer.Body.size(), const_cast<char*>(answer.Body.data()), MHD_RESPMEM_MUST_COPY);
  for (const auto& [name, value] : answer.Headers)
    MHD_add_response_header(response, name.c_str(), value.c_str());
  const MHD_Result sent = MHD_queue_response(connection, answer.Status, response);
  MHD_destroy_response(response);
  return sent;
}

// The first time there is only the head, then pieces of the body, at last none.
MHD_Result Take(void* self, MHD_Connection* connection, const char* url, const char* method, const char*,
                const char* piece, std::size_t* size, void** known) {
  auto& handler = *static_cast<IHttpHandler*>(self);
  try {
    auto* request = static_cast<HttpRequest*>(*known);
    if (!request) {
      *known = request = new HttpRequest{method, url};
      Collect(connection, MHD_HEADER_KIND, request->Headers);
      Collect(connection, MHD_GET_ARGUMENT_KIND, request->Query);
      const unsigned refusal = handler.Refuse(*request);
      return refusal ? Send(connection, {refusal}) : MHD_YES;
    }
    if (*size == 0) return Send(connection, handler.Answer(*request));
    if (request->Body.size() + *size > HttpServer::kLargestBody) return MHD_NO;
    request->Body.append(piece, *size);
    *size = 0;
    return MHD_YES;
  } catch (...) {
    LogConsole::WriteError(std::string("The harbour server has no answer to ") + method + " " + url,
                           Exception::Current());
    return Send(connection, {503, "ServiceUnavailable"});
  }
}

void Forget(void*, MHD_Connection*, void** known, MHD_RequestTerminationCode) {
  delete static_cast<HttpRequest*>(*known);
}

}  // namespace

std::string HttpRequest::Header(const char* name) const {
  const auto found = Headers.find(name);
  return found == Headers.end() ? "" : found->second;
}

HttpServer::HttpServer(const std::string& address, std::uint16_t port, IHttpHandler& handler) {
  sockaddr_in place{};
  place.sin_family = AF_INET;
  place.sin_port = htons(port);
  if (inet_pton(AF_INET, address.c_str(), &place.sin_addr) != 1)
    throw std::runtime_error("\"" + address + "\" is no address of this computer, such as 127.0.0.1");
  _daemon =
      MHD_start_daemon(MHD_USE_AUTO | MHD_USE_INTERNAL_POLLING_THREAD, port, nullptr, nullptr, &Take,
                       &handler, MHD_OPTION_SOCK_ADDR, &place, MHD_OPTION_NOTIFY_COMPLETED, &Forget, this,
                       MHD_OPTION_CONNECTION_TIMEOUT, kPatience, MHD_OPTION_CONNECTION_LIMIT,
                       kMostConnections, MHD_OPTION_CONNECTION_MEMORY_LIMIT, kLongestHead, MHD_OPTION_END);
  if (!_daemon)
    throw std::runtime_error("No server can listen on " + address + ":" + std::to_string(port) + ": " +
                             std::strerror(errno));
  _port = MHD_get_daemon_info(_daemon, MHD_DAEMON_INFO_BIND_PORT)->port;
}

HttpServer::~HttpServer() { MHD_stop_daemon(_daemon); }

}  // namespace varnholt
