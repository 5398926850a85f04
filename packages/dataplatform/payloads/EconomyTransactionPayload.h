#pragma once
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

// Details by name; some may be unknown.
using TransactionContext = std::map<std::string, std::optional<std::string>>;

// So much of something. Two are equal when they are about the same thing, however much of it.
struct TransactionData {
  double Amount = 0;
  std::string Type;
  std::optional<TransactionContext> Context;

  void ReplaceContext(std::optional<TransactionContext> newContext) { Context = std::move(newContext); }
  bool operator==(const TransactionData& other) const {
    return Type == other.Type && Context == other.Context;
  }
  void Tell(Fields& f) {
    f("Amount", Amount);
    f("Type", Type);
    f("Context", Context);
  }
};

// What the player got, what was paid for it, and what brought it about.
struct EconomyTransactionPayload {
  std::vector<TransactionData> Received, Spent;
  std::string Source;
  std::optional<TransactionContext> SourceContext;

  static auto GetEventName() { return DataPlatformEventName::EconomyTransaction; }
  void Tell(Fields& f) {
    f("Received", Received);
    f("Spent", Spent);
    f("Source", Source);
    f("SourceContext", SourceContext);
  }
};

// Both as one, with the source of the first. Where both know a detail, the first one's holds.
EconomyTransactionPayload operator+(const EconomyTransactionPayload& a, const EconomyTransactionPayload& b);

}  // namespace varnholt

template <>
struct std::hash<varnholt::TransactionData> {
  std::size_t operator()(const varnholt::TransactionData& data) const {
    return std::hash<std::string>()(data.Type);
  }
};
