#include "packages/dataplatform/sending/EndpointFetcher.h"

#include "base/records/JsonRecord.h"
#include "packages/dataplatform/sending/Ask.h"

namespace varnholt {
namespace {

constexpr std::int64_t kCheckPeriod = 30'000;  // milliseconds
constexpr TimeSpan kRefreshBuffer = TimeSpan::FromSeconds(3600), kUsageBuffer = TimeSpan::FromSeconds(300);

}  // namespace

EndpointFetcher::EndpointFetcher(const std::string& endpointUrl, IDisposer& life, Scheduler& time,
                                 WebClient& web, const INetworkConnectionProvider& network)
    : _endpointUrl(endpointUrl),
      _life(life),
      _time(time),
      _web(web),
      _network(network),
      _isEndpointValid(ToProperty(_endpoint.Select([this](const std::shared_ptr<const EndpointModel>& e) {
        return TimeUntilExpiry(e) > kUsageBuffer;
      }),
                                  life)) {
  network.IsConnected().Subscribe(life, [this] { Check(); });
  time.Every(life, kCheckPeriod, kCheckPeriod, [this] { Check(); });
}

TimeSpan EndpointFetcher::TimeUntilExpiry(const std::shared_ptr<const EndpointModel>& endpoint) const {
  return endpoint ? endpoint->ValidUntilUtc - _time.UtcNow() : TimeSpan();
}

void EndpointFetcher::Check() {
  if (_network.IsConnected().Value() && TimeUntilExpiry(_endpoint.Value()) <= kRefreshBuffer) Fetch();
}

void EndpointFetcher::Fetch() {
  Ask(_web, {"GET", _endpointUrl}).Then(_life, [this](const WebAnswer& answer) {
    if (answer.Failed()) return;  // the next check tries again
    try {
      _endpoint.Set(std::make_shared<const EndpointModel>(FromJson<EndpointModel>(answer.body)));
    } catch (const std::exception&) {  // no answer that can be used: the next check tries again
    }
  });
}

}  // namespace varnholt
