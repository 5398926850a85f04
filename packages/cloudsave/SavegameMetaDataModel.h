#pragma once
#include "packages/cloudsave/ISavegameMetaDataProvider.h"
#include "packages/cloudsave/SavegameMetaDataDto.h"

namespace varnholt {

class SavegameMetaDataModel final : public ISavegameMetaDataProvider {
 public:
  SavegameMetaDataModel() = default;  // of no island
  explicit SavegameMetaDataModel(const CloudSaveHeadDto& head) { Update(head); }
  SavegameMetaDataModel(const SavegameMetaDataDto& dto, std::int32_t cloudVersion) {
    Update(dto, true, cloudVersion);
  }

  void Update(const CloudSaveHeadDto& head) {
    Update(SavegameMetaDataDto::Of(head), head.SavegameExists, head.MetaDataDto.SavegameVersion);
  }
  void Update(const std::optional<SavegameMetaDataDto>& dto, bool exists, std::int32_t cloudVersion) {
    _dto = dto.value_or(SavegameMetaDataDto{});
    _isValid = dto.has_value();
    _exists = exists;
    _cloudSaveVersion = cloudVersion;
  }

  bool IsValid() const override { return _isValid; }
  bool Exists() const override { return _exists; }
  std::int32_t CloudSaveVersion() const override { return _cloudSaveVersion; }
  const std::string& Id() const override { return _dto.Id; }
  std::int32_t Version() const override { return _dto.Version; }
  DateTime CreatedAt() const override { return _dto.CreatedAt; }
  DateTime UpdatedAt() const override { return _dto.UpdatedAt; }
  std::int64_t PlayTimeTicks() const override { return _dto.PlayTimeTicks; }
  double PlayTimeSeconds() const override { return TimeSpan{_dto.PlayTimeTicks}.TotalSeconds(); }
  const IslandContents& Contents() const override { return _dto.Contents; }
  std::string ToString() const override { return _isValid ? ToJson(_dto) : "DTO is NULL"; }

 private:
  SavegameMetaDataDto _dto;
  bool _isValid = false, _exists = false;
  std::int32_t _cloudSaveVersion = 0;
};

}  // namespace varnholt
