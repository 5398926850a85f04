#include "packages/vessik/VessikSavegameConnection.h"

#include "packages/vessik/HeaderConstants.h"

namespace varnholt {
namespace {

std::string PlaceOf(const std::string& nubeloId) {
  return "/players/" + PalomirServerCallRequest::Segment(nubeloId) + "/savegame";
}

}  // namespace

std::shared_ptr<PalomirServerCallRequest> VessikSavegameConnection::Ask(
    PalomirServerCallRequest::Content content) const {
  return std::make_shared<PalomirServerCallRequest>(_config, std::move(content));
}

VessikSavegameConnection::Call VessikSavegameConnection::GetMetaData(const std::string& nubeloId) {
  return _calls.Request(_executors.CreateHEAD<EmptyPayload>(), Ask({.Endpoint = PlaceOf(nubeloId)}));
}

VessikSavegameConnection::Call VessikSavegameConnection::GetSavegame(const std::string& nubeloId) {
  return _calls.Request(_executors.CreateGET<EmptyPayload>(), Ask({.Endpoint = PlaceOf(nubeloId)}));
}

VessikSavegameConnection::Call VessikSavegameConnection::UploadSavegame(const std::string& nubeloId,
                                                                        std::string savegame,
                                                                        const std::string& metaData,
                                                                        std::int32_t version) {
  const auto request = Ask({.Endpoint = PlaceOf(nubeloId) + "/" + std::to_string(version),
                            .Json = std::move(savegame),
                            .Headers = {{HeaderConstants::HeaderMetaData, metaData}}});
  const auto end = [this, identifier = request->Identifier()] { _tracker.OnEndCall(identifier); };
  const Call call = _calls.Request(_executors.CreatePUT<EmptyPayload>(), request);
  call.OnSent(_life, [this, identifier = request->Identifier()] { _tracker.OnStartCall(identifier); })
      .OnCancel(_life, end)
      .OnSuccess(_life, [end](const auto&) { end(); })
      .OnError(_life, [end](const Exception&) { end(); });
  return call;
}

}  // namespace varnholt
