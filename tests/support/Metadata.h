/*
 * Lets a test decide what users of the metadata see, and records what they ask for. The test sets
 * complete, incomplete and country, and reads calls and checks afterwards.
 */
#pragma once
#include "packages/dataplatform/metadata/IMetadataModel.h"

namespace varnholt {

// Knows what the test says, and notes what may be known.
struct Metadata final : IMetadataModel {
  const IReadOnlyReactiveProperty<bool>& Complete() const override { return complete; }
  const IReadOnlyReactiveProperty<std::vector<std::string>>& IncompleteProperties() const override {
    return incomplete;
  }
  // Each call adds a word and a blank, so permission followed by a geo call reads "any locate ".
  void SetAllowIncompleteMetadata(bool allow) override { calls += allow ? "any " : "complete "; }
  void AddOrReplaceProvider(const IMetadata&) override {}
  void Populate(EventDto& event) override { event.AppId = "varnholt"; }
  void UpdateEssential(EventDto& event) override {
    // A country the event already has is kept.
    if (!event.CountryCode) event.CountryCode = country;
  }
  void Withhold(EventDto& event) override { event.MobileAdvertiserId = {}; }
  void AllowGeoClientCall() override { calls += "locate "; }
  void CheckComplete() override { ++checks; }
  // Complete from the start; a test that wants events to lack something sets it to false.
  ReactiveProperty<bool> complete{true};
  ReactiveProperty<std::vector<std::string>> incomplete;
  Known country;
  int checks = 0;
  std::string calls;
};

}  // namespace varnholt
