#include "game/player/cloudsave/CloudSaveTexts.h"

#include <fmt/format.h>

namespace varnholt {

std::string CloudSaveTexts::Reason(CloudSaveError error) const {
  switch (error) {
    case CloudSaveError::NoNubeloId:
    case CloudSaveError::NoAccountLinked:
      return Say("CloudSaveNoPlayer");
    case CloudSaveError::UploadFailed:
      return Say("CloudSaveNotUploaded");
    case CloudSaveError::DownloadFailed:
    case CloudSaveError::RemoteSavegameInvalid:
    case CloudSaveError::RemoteSavegameMetaDataInvalid:
      return Say("CloudSaveOutOfReach");
    default:
      return {};
  }
}

std::string CloudSaveTexts::ShortDate(DateTime moment) const {
  if (moment == DateTime()) return "?";
  const std::string iso = moment.LocalDate().ToIso();  // 2026-03-01T…
  const int year = std::stoi(iso.substr(0, 4)), month = std::stoi(iso.substr(5, 2)),
            day = std::stoi(iso.substr(8, 2));
  return Language().Value() == "de" ? fmt::format("{:02}.{:02}.{}", day, month, year)
                                    : fmt::format("{}/{}/{}", month, day, year);
}

std::string CloudSaveTexts::ShortDateAndTime(DateTime moment) const {
  return ShortDate(moment) + " " + moment.ToLocal().ToIso().substr(11, 5);
}

}  // namespace varnholt
