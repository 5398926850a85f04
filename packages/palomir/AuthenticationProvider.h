#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

// Where a player has signed in. Servers know them by their names.
enum class AuthenticationProvider : std::int32_t { google = 0, testing = 1, gameCenter = 2, appleTeams = 3 };

template <>
inline constexpr EnumName<AuthenticationProvider> enumNames<AuthenticationProvider>[] = {
    {AuthenticationProvider::google, "google"},
    {AuthenticationProvider::testing, "testing"},
    {AuthenticationProvider::gameCenter, "gameCenter"},
    {AuthenticationProvider::appleTeams, "appleTeams"}};

}  // namespace varnholt
