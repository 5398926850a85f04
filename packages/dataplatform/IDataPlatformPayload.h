#pragma once
#include <string>

#include "base/container/Type.h"
#include "base/records/JsonRecord.h"
#include "packages/dataplatform/DataPlatformEventName.h"

namespace varnholt {

// What an event tells. Payloads are plain records that name their event, and become this where they are
// published:
//
//   struct ShopOpenedPayload {
//     static auto GetEventName() { return DataPlatformEventName::ShopOpened; }
//     void Tell(Fields&) {}
//   };
//   _bus.Publish(ShopOpenedPayload());
class IDataPlatformPayload {
 public:
  template <Record P>
  requires requires(const P& payload) { payload.GetEventName(); }
  IDataPlatformPayload(const P& payload)  // NOLINT: every payload is one
      : _eventName(Text(payload.GetEventName())), _json(AsJson(payload)), _type(&typeOf<P>) {}

  const std::string& GetEventName() const { return _eventName; }
  const JsonText& Json() const { return _json; }
  const Type& PayloadType() const { return *_type; }

 private:
  static std::string Text(DataPlatformEventName name) {
    return EnumHelper<DataPlatformEventName>::NameOf(name);
  }
  static std::string Text(std::string name) { return name; }

  std::string _eventName;
  JsonText _json;
  const Type* _type;
};

}  // namespace varnholt
