#pragma once
#include "engine/web/WebClient.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// A request to a server, as a promise. It always resolves: a failure is an answer, too.
inline IPromise<WebAnswer> Ask(WebClient& web, WebRequest request) {
  return Promise::Create<WebAnswer>([&](const IResolver<WebAnswer>& resolver) {
    web.Send(std::move(request), [resolver](const WebAnswer& answer) { resolver.Resolve(answer); });
  });
}

}  // namespace varnholt
