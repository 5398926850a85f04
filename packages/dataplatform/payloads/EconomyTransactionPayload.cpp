/*
 * Joins two transactions by appending, without summing: 5 and 3 of one type stay two entries.
 */
#include "packages/dataplatform/payloads/EconomyTransactionPayload.h"

namespace varnholt {

EconomyTransactionPayload operator+(const EconomyTransactionPayload& a, const EconomyTransactionPayload& b) {
  EconomyTransactionPayload both = a;
  both.Received.insert(both.Received.end(), b.Received.begin(), b.Received.end());
  both.Spent.insert(both.Spent.end(), b.Spent.begin(), b.Spent.end());
  if (!both.SourceContext) {
    both.SourceContext = b.SourceContext;
  } else if (b.SourceContext) {
    // insert skips names already there, even where a's value is unknown.
    both.SourceContext->insert(b.SourceContext->begin(), b.SourceContext->end());
  }
  return both;
}

}  // namespace varnholt
