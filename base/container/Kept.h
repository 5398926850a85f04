#pragma once
#include <memory>
#include <string>
#include <type_traits>

namespace varnholt {

// How a given argument is kept until the constructor runs: the installer's variables are gone by then.
template <class T>
inline constexpr bool isCopied = std::is_scalar_v<T> || std::is_same_v<T, std::string>;
template <class T>
inline constexpr bool isCopied<std::shared_ptr<T>> = true;
template <class G>
using Kept =
    std::conditional_t<std::is_lvalue_reference_v<G> && isCopied<std::decay_t<G>>, const std::decay_t<G>, G>;

}  // namespace varnholt
