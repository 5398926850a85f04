#pragma once
#include "packages/cloudsave/ISavegameMetaDataProvider.h"
#include "packages/dataplatform/IDataPlatformSdk.h"
#include "packages/dataplatform/payloads/CloudSaveSyncPayload.h"

namespace varnholt {

enum class CloudSaveDecision : std::int32_t { Upload = 0, Download = 1 };

// Reports which island the player has kept, and whether that went well.
class CloudSaveDataEventSender {
 public:
  explicit CloudSaveDataEventSender(IDataPlatformSdk& dataPlatform) : _dataPlatform(dataPlatform) {}
  void OnSuccess(CloudSaveDecision decision, const ISavegameMetaDataProvider& kept) {
    Send(true, decision, kept);
  }
  void OnFailure(CloudSaveDecision decision, const ISavegameMetaDataProvider& kept) {
    Send(false, decision, kept);
  }

 private:
  void Send(bool isSuccess, CloudSaveDecision decision, const ISavegameMetaDataProvider& kept) {
    _dataPlatform.Publish(CloudSaveSyncPayload(
        isSuccess,
        std::map<std::string, JsonText>{{"Type", AsJson(decision)},
                                        {"CreatedOn", AsJson(kept.CreatedAt())},
                                        {"LastModified", AsJson(kept.UpdatedAt())},
                                        {"TotalPlayTimeSeconds", AsJson(kept.PlayTimeSeconds())}}));
  }
  IDataPlatformSdk& _dataPlatform;
};

}  // namespace varnholt
