#pragma once
#include <string>

#include "base/reactive/Subject.h"

namespace varnholt {

// A short word to the player: why something can't be done, or what has just happened.
class TextBannerService {
 public:
  void ShowBanner(const std::string& text) { _onNextBannerText.OnNext(text); }
  const Observable<std::string>& OnNextBannerText() const { return _onNextBannerText; }

 private:
  Subject<std::string> _onNextBannerText;
};

}  // namespace varnholt
