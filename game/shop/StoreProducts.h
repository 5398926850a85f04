#pragma once
#include <string>

#include "base/reactive/Observable.h"

namespace varnholt {

// Of all purchases those of one store product. TProduct points to one.
template <class TProduct>
Observable<Unit> ForStoreStringAsUnitObservable(const Observable<TProduct>& products,
                                                std::string storeString) {
  return products
      .Where([storeString = std::move(storeString)](const TProduct& product) {
        return product->Definition().StoreSpecificId() == storeString;
      })
      .AsUnit();
}

}  // namespace varnholt
