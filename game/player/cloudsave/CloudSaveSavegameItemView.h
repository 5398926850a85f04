#pragma once
#include "engine/text/Text.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// One of the two harbours to choose from.
class CloudSaveSavegameItemView final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  void SetFact(const std::string& name, const std::string& value, bool isMore) {
    const std::string fact = "Facts/" + name;
    Part(fact).SetVisible(true);
    Part<Text>(fact + "/Value").SetText(value);
    Part(fact + "/More").SetVisible(isMore);
  }
  void HideFact(const std::string& name) { Part("Facts/" + name).SetVisible(false); }
  void SetLastModified(const std::string& date) { Part<Text>("LastModifiedValueText").SetText(date); }
  void SetCreated(const std::string& date) { Part<Text>("CreatedValueText").SetText(date); }
};

}  // namespace varnholt
