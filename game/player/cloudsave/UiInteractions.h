#pragma once
#include "base/text/EnumHelper.h"

namespace varnholt {

// Where in the game something was touched, what it was, and why: the names are what is reported.
enum class UiInteractionParentElementType : std::int32_t { None = 0, CloudSave = 1, Settings = 2 };

enum class UiInteractionElementType : std::int32_t {
  None = 0,
  OpenCloudSaveButton = 1,
  GoBackButton = 2,
  ConnectButton = 3,
  UpdateButton = 4,
  AwesomeButton = 5,
  TakeLocalButton = 6,
  TakeRemoteButton = 7,
  ConfirmButton = 8,
  CancelButton = 9
};

enum class UiInteractionGoBackReason : std::int32_t {
  NoInternetConnection = 1,
  NoGooglePlayGamesConnection = 2,
  NoGameCenterConnection = 3,
  GameNeedsUpdate = 4,
  CancelDownloadSavegame = 5,
  CancelUploadSavegame = 6,
  CancelQuitCloudSave = 7
};

enum class UiInteractionConfirmReason : std::int32_t {
  DownloadSavegame = 1,
  UploadSavegame = 2,
  GenericError = 3,
  BackToSettings = 4
};

template <>
inline constexpr EnumName<UiInteractionParentElementType> enumNames<UiInteractionParentElementType>[] = {
    {UiInteractionParentElementType::None, "None"},
    {UiInteractionParentElementType::CloudSave, "CloudSave"},
    {UiInteractionParentElementType::Settings, "Settings"}};

template <>
inline constexpr EnumName<UiInteractionElementType> enumNames<UiInteractionElementType>[] = {
    {UiInteractionElementType::None, "None"},
    {UiInteractionElementType::OpenCloudSaveButton, "OpenCloudSaveButton"},
    {UiInteractionElementType::GoBackButton, "GoBackButton"},
    {UiInteractionElementType::ConnectButton, "ConnectButton"},
    {UiInteractionElementType::UpdateButton, "UpdateButton"},
    {UiInteractionElementType::AwesomeButton, "AwesomeButton"},
    {UiInteractionElementType::TakeLocalButton, "TakeLocalButton"},
    {UiInteractionElementType::TakeRemoteButton, "TakeRemoteButton"},
    {UiInteractionElementType::ConfirmButton, "ConfirmButton"},
    {UiInteractionElementType::CancelButton, "CancelButton"}};

template <>
inline constexpr EnumName<UiInteractionGoBackReason> enumNames<UiInteractionGoBackReason>[] = {
    {UiInteractionGoBackReason::NoInternetConnection, "NoInternetConnection"},
    {UiInteractionGoBackReason::NoGooglePlayGamesConnection, "NoGooglePlayGamesConnection"},
    {UiInteractionGoBackReason::NoGameCenterConnection, "NoGameCenterConnection"},
    {UiInteractionGoBackReason::GameNeedsUpdate, "GameNeedsUpdate"},
    {UiInteractionGoBackReason::CancelDownloadSavegame, "CancelDownloadSavegame"},
    {UiInteractionGoBackReason::CancelUploadSavegame, "CancelUploadSavegame"},
    {UiInteractionGoBackReason::CancelQuitCloudSave, "CancelQuitCloudSave"}};

template <>
inline constexpr EnumName<UiInteractionConfirmReason> enumNames<UiInteractionConfirmReason>[] = {
    {UiInteractionConfirmReason::DownloadSavegame, "DownloadSavegame"},
    {UiInteractionConfirmReason::UploadSavegame, "UploadSavegame"},
    {UiInteractionConfirmReason::GenericError, "GenericError"},
    {UiInteractionConfirmReason::BackToSettings, "BackToSettings"}};

}  // namespace varnholt
