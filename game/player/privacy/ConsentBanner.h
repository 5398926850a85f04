#pragma once
#include "base/container/Lazy.h"
#include "base/container/Serves.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/storage/AddressOpener.h"
#include "game/player/privacy/ConsentBannerView.h"
#include "game/player/privacy/ConsentServicesView.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "platform/consent/IConsentBanner.h"

namespace varnholt {

// Asks the player with a yes and a no, or with a switch for each service.
class ConsentBanner final : public IConsentBanner {
 public:
  using Interfaces = Serves<IConsentBanner>;
  ConsentBanner(IDisposer& life, const Lazy<ConsentBannerView>& question,
                const Lazy<ConsentServicesView>& choice, const LocalizationKeys& terms,
                AddressOpener& addresses)
      : _asking(life),
        _choosing(life),
        _question(question),
        _choice(choice),
        _terms(terms),
        _addresses(addresses) {}

  IPromise<ConsentResponse> Ask(const std::vector<ServiceConsent>& services) override;
  IPromise<ConsentResponse> Review(const std::vector<ServiceConsent>& services) override;

 private:
  using Answer = std::function<void(ConsentInteraction how, const std::vector<ServiceConsent>& services)>;
  void Choose(const std::vector<ServiceConsent>& services, Answer answer);
  void Show(const ServiceConsent& service);

  CustomLifecycle _asking, _choosing;
  const Lazy<ConsentBannerView> _question;
  const Lazy<ConsentServicesView> _choice;
  const LocalizationKeys& _terms;
  AddressOpener& _addresses;
  std::vector<ServiceConsent> _chosen;
};

}  // namespace varnholt
