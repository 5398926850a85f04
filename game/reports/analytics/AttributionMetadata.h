#pragma once
#include "base/container/Serves.h"
#include "base/text/StringExtensions.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/shell/BuildKind.h"
#include "packages/dataplatform/metadata/IMetadata.h"
#include "platform/attribution/AttributionSdk.h"

namespace varnholt {

class AttributionMetadata final : public IAttributionMetadata {
 public:
  using Interfaces = Serves<IAttributionMetadata>;
  AttributionMetadata(const IPlayerPrefs& prefs, const BuildKind& build, const AttributionSdk& sdk)
      : _prefs(prefs), _build(build), _sdk(sdk) {}

  std::optional<bool> Organic() const override {
    const std::string organic = _prefs.Organic().value_or("");
    return organic.empty() ? std::optional<bool>() : organic == "Organic";
  }
  Known MediaSource() const override {
    const std::string source = _prefs.MediaSource();
    return IsBlank(source) ? "" : source;
  }
  Known Id() const override {
    if (_build.IsEditor) return "Editor Attribution Id";
    return _sdk.IsAnonymous() ? "Anonymous" : _sdk.GetAttributionId();
  }

 private:
  const IPlayerPrefs& _prefs;
  const BuildKind& _build;
  const AttributionSdk& _sdk;
};

}  // namespace varnholt
