#include "packages/dataprivacy/DataPrivacyStorage.h"

#include "base/records/JsonRecord.h"
#include "base/records/RecordError.h"
#include "base/text/StringExtensions.h"

namespace varnholt {

DataPrivacyStorage::DataPrivacyStorage(PreferenceStore& preferences, ILogger& log)
    : _preferences(preferences) {
  try {
    Consents();
  } catch (const RecordError& error) {
    log.Error("[DATA PRIVACY] The stored consents can't be read: {0}", std::string(error.what()));
    _preferences.Delete(DataPrivacyKeys::Consents);
  }
}

DataPrivacyStorage::ConsentList DataPrivacyStorage::Consents() const {
  ConsentList consents;
  const std::string text = _preferences.Text(DataPrivacyKeys::Consents);
  if (!IsBlank(text))
    ReadJson(text, JsonRules::Lenient, &consents,
             [](void* list, Fields& f) { f.Value(*static_cast<ConsentList*>(list)); });
  return consents;
}

void DataPrivacyStorage::SetConsents(const ConsentList& consents) {
  _preferences.Set(DataPrivacyKeys::Consents, AsJson(consents).Text);
}

}  // namespace varnholt
