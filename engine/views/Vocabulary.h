#pragma once
#include <string_view>

#include "engine/views/Element.h"

namespace varnholt {

// Fails at a word that layouts don't have: misspelt, it would silently do nothing.
void CheckWords(const Element& element);
// Whether the word places an element, which each can do.
bool SaysWhere(std::string_view word);

}  // namespace varnholt
