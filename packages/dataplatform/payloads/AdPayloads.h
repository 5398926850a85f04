/*
 * Describes the events of a rewarded video for the data platform. A payload carries plain values,
 * GetEventName says which event it is, and Tell hands its members to Fields under their names.
 * Request, failed load, start, watched and crash carry an AdFunnelId, by which the steps of one
 * video can be put together. The structs do not check that it is set or that the steps come in
 * order.
 */
#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

// The steps of a rewarded video, from the wish for one to its end.

struct AdRequestedPayload {
  std::string AdPlacement;
  DateTime EventTriggeredTimestamp;
  std::string AdFunnelId;
  // Optional: left alone it is missing, which differs from an empty map.
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::AdRequested; }
  void Tell(Fields& f) {
    f("AdPlacement", AdPlacement);
    // A member without a line in Tell would be filled in but not told, so a new one must be added
    // here as well.
    f("EventTriggeredTimestamp", EventTriggeredTimestamp);
    f("AdFunnelId", AdFunnelId);
    f("Context", Context);
  }
};

struct AdLoadFailedPayload {
  std::string AdPlacement, ErrorCode, ErrorMessage;
  DateTime EventTriggeredTimestamp;
  std::string AdFunnelId;
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::AdLoadFailed; }
  void Tell(Fields& f) {
    f("AdPlacement", AdPlacement);
    f("ErrorCode", ErrorCode);
    f("ErrorMessage", ErrorMessage);
    f("EventTriggeredTimestamp", EventTriggeredTimestamp);
    f("AdFunnelId", AdFunnelId);
    f("Context", Context);
  }
};

struct AdStartedPayload {
  std::string AdPlacement, AdUnitIdentifier, AdNetwork, CreativeIdentifier;
  DateTime EventTriggeredTimestamp;
  std::string AdFunnelId;
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::AdStarted; }
  void Tell(Fields& f) {
    f("AdPlacement", AdPlacement);
    f("AdUnitIdentifier", AdUnitIdentifier);
    f("AdNetwork", AdNetwork);
    f("CreativeIdentifier", CreativeIdentifier);
    f("EventTriggeredTimestamp", EventTriggeredTimestamp);
    f("AdFunnelId", AdFunnelId);
    f("Context", Context);
  }
};

struct AdWatchedPayload {
  std::string AdUnitIdentifier, AdNetwork, AdPlacement, CreativeIdentifier;
  // Defaults to 0, so an unset revenue can't be told from a video that earned nothing.
  double Revenue = 0;
  DateTime EventTriggeredTimestamp;
  std::string AdFunnelId;
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::AdWatched; }
  void Tell(Fields& f) {
    f("AdUnitIdentifier", AdUnitIdentifier);
    f("AdNetwork", AdNetwork);
    f("AdPlacement", AdPlacement);
    f("CreativeIdentifier", CreativeIdentifier);
    f("Revenue", Revenue);
    f("EventTriggeredTimestamp", EventTriggeredTimestamp);
    f("AdFunnelId", AdFunnelId);
    f("Context", Context);
  }
};

struct AdSkippedPayload {
  // Has neither funnel id nor time of its own, so a skip can't be matched to a request by
  // AdFunnelId.
  std::string AdPlacement, ReasonForSkip;
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::AdSkipped; }
  void Tell(Fields& f) {
    f("AdPlacement", AdPlacement);
    f("ReasonForSkip", ReasonForSkip);
    f("Context", Context);
  }
};

struct AdCrashPayload {
  std::string AdUnitIdentifier, AdNetwork, AdPlacement, CreativeIdentifier, ReasonForCrash, AdFunnelId;
  // Missing when nobody set it, where AdWatchedPayload would say 0.
  std::optional<double> Revenue;
  EventContext Context;
  DateTime EventTriggeredTimestamp;

  static auto GetEventName() { return DataPlatformEventName::AdCrash; }
  void Tell(Fields& f) {
    f("AdUnitIdentifier", AdUnitIdentifier);
    f("AdNetwork", AdNetwork);
    f("AdPlacement", AdPlacement);
    f("CreativeIdentifier", CreativeIdentifier);
    f("ReasonForCrash", ReasonForCrash);
    f("AdFunnelId", AdFunnelId);
    f("Revenue", Revenue);
    // Told before Context although declared after it; the order of calls in Tell counts, not the
    // declaration.
    f("EventTriggeredTimestamp", EventTriggeredTimestamp);
    f("Context", Context);
  }
};

}  // namespace varnholt
