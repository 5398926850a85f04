/*
 * Describes events about the run of the app: start timings, attribution, level switches, health
 * alerts, predictions and milestones. They are plain values that callers fill in, with
 * GetEventName for the kind and Tell for the fields. Details of varying shape travel as JsonText,
 * so their structure is not checked here.
 */
#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

// How a run of the app begins and goes.

struct AppStartPayload {
  // The times default to 0, so an unset one looks like a step that took no time.
  float SplashScreenTimeMs = 0;
  float CMPPanelTimeMs = 0;  // spent on the question of consent
  float LoadingScreenTimeMs = 0;
  bool MusicEnabled = false, SoundsEnabled = false, IsNotificationEnabled = false,
       StartedFromNotification = false;

  static auto GetEventName() { return DataPlatformEventName::AppStartMetrics; }
  void Tell(Fields& f) {
    f("SplashScreenTimeMs", SplashScreenTimeMs);
    f("CMPPanelTimeMs", CMPPanelTimeMs);
    f("LoadingScreenTimeMs", LoadingScreenTimeMs);
    f("MusicEnabled", MusicEnabled);
    f("SoundsEnabled", SoundsEnabled);
    f("IsNotificationEnabled", IsNotificationEnabled);
    f("StartedFromNotification", StartedFromNotification);
  }
};

struct AttributionPayload {
  // One piece of text passed on as it is; no part of it is looked at here.
  std::string AttributionData;

  static auto GetEventName() { return DataPlatformEventName::Attribution; }
  void Tell(Fields& f) { f("AttributionData", AttributionData); }
};

struct LevelSwitchedPayload {
  std::int32_t AppPausesSinceAppStart = 0, LevelSwitchesSinceAppStart = 0;
  JsonText FromContext, ToContext;

  // A plain string where the others return a DataPlatformEventName, so code that calls
  // GetEventName on any payload must take both types.
  static std::string GetEventName() { return "LevelSwitched"; }
  void Tell(Fields& f) {
    f("AppPausesSinceAppStart", AppPausesSinceAppStart);
    f("LevelSwitchesSinceAppStart", LevelSwitchesSinceAppStart);
    f("FromContext", FromContext);
    f("ToContext", ToContext);
  }
};

struct TechnicalHealthAlertPayload {
  std::string Trigger;
  JsonText TriggerContext;

  static auto GetEventName() { return DataPlatformEventName::TechnicalHealthAlert; }
  void Tell(Fields& f) {
    f("Trigger", Trigger);
    f("TriggerContext", TriggerContext);
  }
};

// What a server guessed about the player.
struct PredictionReceivedPayload {
  std::string PredictionId;
  std::int32_t PredictionVersion = 0;
  // An unset value and an unset status both tell 0, so a 0 here doesn't prove that this was the
  // prediction.
  double PredictionValue = 0;
  DateTime RequestClientTimeUtc;
  std::int64_t ResponseStatusCode = 0;
  JsonText PredictionVector;

  static auto GetEventName() { return DataPlatformEventName::PredictionReceived; }
  void Tell(Fields& f) {
    f("PredictionId", PredictionId);
    f("PredictionVersion", PredictionVersion);
    f("PredictionValue", PredictionValue);
    f("RequestClientTimeUtc", RequestClientTimeUtc);
    f("ResponseStatusCode", ResponseStatusCode);
    f("PredictionVector", PredictionVector);
  }
};

}  // namespace varnholt

namespace varnholt::dataplatform {

// For games whose milestones have details of any kind; this one has its own.
struct ProgressionMilestonePayload {
  // The nested namespace lets a payload of the same name exist in varnholt.
  std::string ProgressionMilestone;
  // Not optional, unlike EventContext: without details it is an empty map instead of missing.
  std::map<std::string, JsonText> Context;

  static auto GetEventName() { return DataPlatformEventName::ProgressionMilestone; }
  void Tell(Fields& f) {
    f("ProgressionMilestone", ProgressionMilestone);
    f("Context", Context);
  }
};

}  // namespace varnholt::dataplatform
