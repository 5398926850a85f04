#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

// Why cloud save failed. The player sees the number, and can tell it to whoever helps.
enum class CloudSaveError : std::int32_t {
  Unknown = 0,
  NoInternet = 1000,
  NoNubeloId = 1001,
  NoDevicePlatformAuth = 1002,
  NoAccountLinked = 1003,
  DownloadFailed = 1004,
  UploadFailed = 1005,
  LocalSavegameInvalid = 2000,
  LocalSavegameMetaDataInvalid = 2001,
  RemoteSavegameInvalid = 2002,
  RemoteSavegameMetaDataInvalid = 2003,
  ClientIncompatible = 3000  // the cloud's island was saved by a newer game
};

template <>
inline constexpr EnumName<CloudSaveError> enumNames<CloudSaveError>[] = {
    {CloudSaveError::Unknown, "Unknown"},
    {CloudSaveError::NoInternet, "NoInternet"},
    {CloudSaveError::NoNubeloId, "NoNubeloId"},
    {CloudSaveError::NoDevicePlatformAuth, "NoDevicePlatformAuth"},
    {CloudSaveError::NoAccountLinked, "NoAccountLinked"},
    {CloudSaveError::DownloadFailed, "DownloadFailed"},
    {CloudSaveError::UploadFailed, "UploadFailed"},
    {CloudSaveError::LocalSavegameInvalid, "LocalSavegameInvalid"},
    {CloudSaveError::LocalSavegameMetaDataInvalid, "LocalSavegameMetaDataInvalid"},
    {CloudSaveError::RemoteSavegameInvalid, "RemoteSavegameInvalid"},
    {CloudSaveError::RemoteSavegameMetaDataInvalid, "RemoteSavegameMetaDataInvalid"},
    {CloudSaveError::ClientIncompatible, "ClientIncompatible"}};

}  // namespace varnholt
