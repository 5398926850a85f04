#pragma once
#include <deque>

#include "game/shop/offers/OfferModel.h"

namespace varnholt {

// Everything that is offered, in the order of the catalogue.
class OfferPool {
 public:
  OfferPool(IDisposer& life, const IapDataConfig& products, const OfferModel::Surroundings& around) {
    for (const IapData& product : products.IapDataList)
      if (product.Enabled && product.IapType != IapType::SuperCashBundle &&
          product.IapType != IapType::EnergyBundle)  // the shop's shelves have these
        _offers.emplace_back(product, life, around);
  }
  const std::deque<OfferModel>& AllOffers() const { return _offers; }
  const OfferModel& GetOffer(IapType type) const {  // throws when there is none
    for (const OfferModel& offer : _offers)
      if (offer.Product().IapType == type) return offer;
    throw std::out_of_range("The catalogue has no offer of type " +
                            std::to_string(static_cast<std::int32_t>(type)));
  }

 private:
  std::deque<OfferModel> _offers;
};

}  // namespace varnholt
