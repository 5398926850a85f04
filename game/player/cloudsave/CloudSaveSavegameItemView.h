#pragma once
#include "engine/text/Text.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// One of the two harbours to choose from. What is ahead of the other one stands on gold.
class CloudSaveSavegameItemView final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  void SetLastModified(const std::string& date, bool newer) {
    Part<Text>("LastModifiedValueText").SetText(date);
    Part("Newer").SetVisible(newer);
  }
  void SetTotalPlayed(const std::string& time, bool longer) {
    Part<Text>("TotalPlayedValueText").SetText(time);
    Part("Longer").SetVisible(longer);
  }
  void SetCreated(const std::string& date) { Part<Text>("CreatedValueText").SetText(date); }
};

}  // namespace varnholt
