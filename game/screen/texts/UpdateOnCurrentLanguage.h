#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Tells its value again whenever the player chooses another language: what was written with it is then
// written anew.
template <class S>
Observable<typename S::Element> UpdateOnCurrentLanguage(const S& source, const LocalizationKeys& texts) {
  using T = typename S::Element;
  return CombineLatest(source, texts.Language(), [](const T& value, const std::string&) { return value; });
}

}  // namespace varnholt
