/*
 * Reports one attempt to save to the cloud, with its trigger as text, its outcome and optional
 * details.
 */
#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

enum class CloudSaveTrigger : std::int32_t {
  SystemAutomaticCloudUpload = 0,
  SettingsPanelManualUpload = 1,
  ConflictUserRequest = 2,
  Default = 3
};

// A new trigger needs a row here too, as NameOf takes its text from this table.
template <>
inline constexpr EnumName<CloudSaveTrigger> enumNames<CloudSaveTrigger>[] = {
    {CloudSaveTrigger::SystemAutomaticCloudUpload, "SystemAutomaticCloudUpload"},
    {CloudSaveTrigger::SettingsPanelManualUpload, "SettingsPanelManualUpload"},
    {CloudSaveTrigger::ConflictUserRequest, "ConflictUserRequest"},
    {CloudSaveTrigger::Default, "Default"}};

// An island went to the cloud, or should have.
struct CloudSaveSyncPayload {
  // Kept as the name, so renumbering the enum leaves what is told unchanged.
  std::string Trigger;
  // Needs no default, since both constructors set it.
  bool Succeeded;
  EventContext Context;

  CloudSaveSyncPayload(CloudSaveTrigger trigger, bool succeeded, EventContext context)
      : Trigger(EnumHelper<CloudSaveTrigger>::NameOf(trigger)),
        Succeeded(succeeded),
        Context(std::move(context)) {}
  // For callers that name no trigger: it is told as "Default".
  CloudSaveSyncPayload(bool succeeded, EventContext context)
      : CloudSaveSyncPayload(CloudSaveTrigger::Default, succeeded, std::move(context)) {}

  static auto GetEventName() { return DataPlatformEventName::CloudSaveSync; }
  void Tell(Fields& f) {
    f("Trigger", Trigger);
    f("Succeeded", Succeeded);
    f("Context", Context);
  }
};

}  // namespace varnholt
