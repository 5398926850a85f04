#pragma once
#include <optional>
#include <vector>

#include "packages/promises/IPromise.h"
#include "platform/consent/ConsentSettings.h"

namespace varnholt {

enum class ConsentInteraction : std::int32_t { AcceptAll = 0, DenyAll = 1, Granular = 2, NoInteraction = 3 };

struct ServiceConsent {
  std::string TemplateId;  // DataPrivacyConfig has the same for each service
  bool Status = false;
  bool IsEssential = false;  // the game can't do without it
  void Tell(Fields& f) {
    f("TemplateId", TemplateId);
    f("Status", Status);
    f("IsEssential", IsEssential);
  }
};

struct ConsentResponse {
  ConsentInteraction UserInteraction{};
  std::vector<ServiceConsent> Consents;
};

// One purpose for which data may be used, with its number in the advertisers' own agreement.
struct TcfPurpose {
  std::int32_t Id = 0;
  std::optional<bool> Consent;
};

// Knows the law of each country, whether the player has to be asked, and how.
class IConsentPlatform {
 public:
  virtual ~IConsentPlatform() = default;
  virtual IPromise<bool> Initialize(const std::string& rulesetId) = 0;  // whether it must ask the player
  virtual bool IsInitialized() const = 0;
  // Its own question, drawn by itself. Settled when the player has answered or left it.
  virtual IPromise<ConsentResponse> ShowFirstLayer() = 0;
  virtual ConsentVariant ActiveVariant() const = 0;
  virtual IPromise<std::vector<TcfPurpose>> GetTcfData() = 0;
};

}  // namespace varnholt
