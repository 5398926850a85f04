#pragma once
#include "base/text/EnumHelper.h"

namespace varnholt {

// What the panel about the cloud shows. Each state is a part of its layout with the same name.
enum class CloudSavePanelStatus : std::int32_t {
  None = 0,
  Cancel = 1,      // leave both harbours as they are?
  Conflict = 2,    // two harbours: which one shall stay?
  Download = 3,    // really the one from the cloud?
  GameCenter = 4,  // the player has to sign in
  GenericError = 5,
  GooglePlay = 6,  // the player has to sign in
  NoInternet = 7,
  Synchronized = 8,
  Update = 9,  // the cloud's harbour needs a newer game
  Upload = 10  // really the one on this device?
};

template <>
inline constexpr EnumName<CloudSavePanelStatus> enumNames<CloudSavePanelStatus>[] = {
    {CloudSavePanelStatus::None, "None"},
    {CloudSavePanelStatus::Cancel, "Cancel"},
    {CloudSavePanelStatus::Conflict, "Conflict"},
    {CloudSavePanelStatus::Download, "Download"},
    {CloudSavePanelStatus::GameCenter, "GameCenter"},
    {CloudSavePanelStatus::GenericError, "GenericError"},
    {CloudSavePanelStatus::GooglePlay, "GooglePlay"},
    {CloudSavePanelStatus::NoInternet, "NoInternet"},
    {CloudSavePanelStatus::Synchronized, "Synchronized"},
    {CloudSavePanelStatus::Update, "Update"},
    {CloudSavePanelStatus::Upload, "Upload"}};

}  // namespace varnholt
