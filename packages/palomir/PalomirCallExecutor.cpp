#include "packages/palomir/PalomirCallExecutor.h"

namespace varnholt {

void PalomirCallExecutorFactory::Send(const char* verb,
                                      const std::shared_ptr<PalomirServerCallRequest>& request,
                                      std::function<void(const WebAnswer&)> answer) const {
  _health.StartRemoteCall(*request);
  _log.Info("Sending Request: {0}\n", request->Url);
  WebRequest web{verb, request->Url, {{"Authorization", request->ApiKey}}, request->Json};
  if (web.method == "POST") web.headers.emplace_back("Content-Type", "application/json");
  web.headers.insert(web.headers.end(), request->Headers.begin(), request->Headers.end());
  _web.Send(std::move(web), [&health = _health, request, answer = std::move(answer)](const WebAnswer& heard) {
    health.StopRemoteCall(*request);
    answer(heard);
  });
}

}  // namespace varnholt
