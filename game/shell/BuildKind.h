#pragma once
#include <cstdint>

namespace varnholt {

enum class RuntimePlatform : std::int32_t { Other, Android, Ios };

// How the build presents itself: as the one for Android, and as a debug build where the tests run. Tests may
// pretend anything else.
struct BuildKind {
  static bool OfThisProgram();  // whether it was built for debugging

  bool IsDebug = OfThisProgram();
  RuntimePlatform Platform = RuntimePlatform::Android;
  bool IsEditor = false;
};

}  // namespace varnholt
