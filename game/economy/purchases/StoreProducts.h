#pragma once
#include <string>

#include "base/reactive/Observable.h"
#include "platform/store/IStore.h"

namespace varnholt {

// Of all purchases those of one store product.
inline Observable<Unit> ForStoreStringAsUnitObservable(const Observable<StoreProduct>& products,
                                                       std::string storeString) {
  return products
      .Where([storeString = std::move(storeString)](const StoreProduct& product) {
        return product.StoreSpecificId == storeString;
      })
      .AsUnit();
}

}  // namespace varnholt
