#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

// The events that every game reports alike. A game may name others of its own.
enum class DataPlatformEventName : std::int32_t {
  AdRequested = 0,
  AdStarted = 1,
  AdWatched = 2,
  AdSkipped = 3,
  AdCrash = 4,
  AdLoadFailed = 5,
  Attribution = 6,
  IapInitiated = 7,
  IapSucceeded = 8,
  IapCancelled = 9,
  IapFailed = 10,
  PremiumCurrencyGained = 11,
  PremiumCurrencySpent = 12,
  AppStartMetrics = 13,
  SessionStart = 14,
  ShopOpened = 15,
  IapImpression = 16,
  SubscriptionPurchase = 18,
  EconomyTransaction = 19,
  PrivacyStateChanged = 20,
  PredictionReceived = 21,
  UiInteraction = 22,
  CloudSaveSync = 23,
  TechnicalHealthAlert = 24,
  GamePerformanceContext = 25,
  LoginRequested = 26,
  LoginResponseReceived = 27,
  ProgressionMilestone = 28
};

template <>
inline constexpr EnumName<DataPlatformEventName> enumNames<DataPlatformEventName>[] = {
    {DataPlatformEventName::AdRequested, "AdRequested"},
    {DataPlatformEventName::AdStarted, "AdStarted"},
    {DataPlatformEventName::AdWatched, "AdWatched"},
    {DataPlatformEventName::AdSkipped, "AdSkipped"},
    {DataPlatformEventName::AdCrash, "AdCrash"},
    {DataPlatformEventName::AdLoadFailed, "AdLoadFailed"},
    {DataPlatformEventName::Attribution, "Attribution"},
    {DataPlatformEventName::IapInitiated, "IapInitiated"},
    {DataPlatformEventName::IapSucceeded, "IapSucceeded"},
    {DataPlatformEventName::IapCancelled, "IapCancelled"},
    {DataPlatformEventName::IapFailed, "IapFailed"},
    {DataPlatformEventName::PremiumCurrencyGained, "PremiumCurrencyGained"},
    {DataPlatformEventName::PremiumCurrencySpent, "PremiumCurrencySpent"},
    {DataPlatformEventName::AppStartMetrics, "AppStartMetrics"},
    {DataPlatformEventName::SessionStart, "SessionStart"},
    {DataPlatformEventName::ShopOpened, "ShopOpened"},
    {DataPlatformEventName::IapImpression, "IapImpression"},
    {DataPlatformEventName::SubscriptionPurchase, "SubscriptionPurchase"},
    {DataPlatformEventName::EconomyTransaction, "EconomyTransaction"},
    {DataPlatformEventName::PrivacyStateChanged, "PrivacyStateChanged"},
    {DataPlatformEventName::PredictionReceived, "PredictionReceived"},
    {DataPlatformEventName::UiInteraction, "UiInteraction"},
    {DataPlatformEventName::CloudSaveSync, "CloudSaveSync"},
    {DataPlatformEventName::TechnicalHealthAlert, "TechnicalHealthAlert"},
    {DataPlatformEventName::GamePerformanceContext, "GamePerformanceContext"},
    {DataPlatformEventName::LoginRequested, "LoginRequested"},
    {DataPlatformEventName::LoginResponseReceived, "LoginResponseReceived"},
    {DataPlatformEventName::ProgressionMilestone, "ProgressionMilestone"}};

}  // namespace varnholt
