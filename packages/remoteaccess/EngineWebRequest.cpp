/*
 * Translates a request into what the web client sends, and its answer into the process's result or
 * error. The handler holds a copy of the process, so the call isn't cancelled while the answer is
 * awaited.
 */
#include "packages/remoteaccess/EngineWebRequest.h"

#include "base/text/EmailUtility.h"

namespace varnholt {
namespace {

WebRequest ToWeb(const EngineWebRequestData& data) {
  // Indexed by the enum's number, so both must keep the same order: Delete is 4 and finds
  // "DELETE".
  constexpr const char* kMethods[] = {"GET", "HEAD", "POST", "PUT", "DELETE"};
  WebRequest request{kMethods[static_cast<std::size_t>(data.Type)], data.Url, {}, data.BodyData};
  if (data.Type == EngineWebRequestType::Post && !data.BodyData.empty()) {
    request.body = EmailUtility::EscapeUrl(data.BodyData);
    request.headers.emplace_back("Content-Type", "application/x-www-form-urlencoded");
  }
  return request;
}

}  // namespace

void EngineWebRequestCallExecutor::ExecuteServerCall(const std::shared_ptr<EngineWebRequestData>& requestData,
                                                     const IProcess<Result>& process) {
  // For these two, Response stays without a value, which differs from an empty body.
  const bool keepsBody =
      requestData->Type != EngineWebRequestType::Head && requestData->Type != EngineWebRequestType::Delete;
  process.OnStart();
  _web.Send(ToWeb(*requestData), [process, keepsBody](const WebAnswer& answer) {
    const auto execution = std::make_shared<const IWebRequestExecution>(answer, keepsBody);
    if (execution->Error)
      process.OnError(Exception::Make<EngineWebRequestException>(*execution));
    else
      process.OnSuccess(execution);
  });
}

}  // namespace varnholt
