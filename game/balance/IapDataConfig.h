#pragma once
#include <cstdint>
#include <iterator>
#include <string>
#include <vector>

#include "base/records/Fields.h"
#include "game/balance/IapType.h"
#include "game/balance/RewardItem.h"
#include "game/balance/RowOf.h"

namespace varnholt {

// Something that is sold for money.
struct IapData {
  std::string IapName;  // its term
  std::int32_t IapId = 0;
  std::string PlaystoreId;
  std::string AppleStoreId;
  std::int32_t ProductType = 0;  // as stores count them: 0 is used up, 1 stays
  varnholt::IapType IapType{};
  bool Enabled = false;
  std::vector<RewardItem> OfferContents;
  void Tell(Fields& f) {
    f("IapName", IapName);
    f("IapId", IapId);
    f("PlaystoreId", PlaystoreId);
    f("AppleStoreId", AppleStoreId);
    f("ProductType", ProductType);
    f("IapType", IapType);
    f("Enabled", Enabled);
    f("OfferContents", OfferContents);
  }
};

// All that is sold for money.
struct IapDataConfig {
  static constexpr const char* kConfig = "IapDataConfig";
  std::vector<IapData> IapDataList;
  void Tell(Fields& f) { f("IapDataList", IapDataList); }

  std::vector<IapData> GetAllIaps() const {  // that are sold now
    std::vector<IapData> enabled;
    std::ranges::copy_if(IapDataList, std::back_inserter(enabled), &IapData::Enabled);
    return enabled;
  }
  // Of the first of its kind
  std::int32_t GetIapId(varnholt::IapType type) const {
    return RowOf(IapDataList, &IapData::IapType, type, kConfig).IapId;
  }
  const IapData& GetIapProductData(std::int32_t iapId) const {
    return RowOf(IapDataList, &IapData::IapId, iapId, kConfig);
  }
  const IapData& GetIapProductData(const std::string& storeId) const {  // of either store
    const auto product = std::ranges::find_if(IapDataList, [&](const IapData& data) {
      return data.PlaystoreId == storeId || data.AppleStoreId == storeId;
    });
    if (product == IapDataList.end()) throw std::out_of_range("The game doesn't sell " + storeId);
    return *product;
  }
};

}  // namespace varnholt
