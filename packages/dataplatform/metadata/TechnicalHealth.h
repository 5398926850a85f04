/*
 * Holds one reading of frame rate, memory and storage and hands it to Fields by name. HealthOf in
 * MetadataModel.cpp fills it for each populated event.
 */
#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// How the game does on this phone.
struct TechnicalHealth {
  // HealthOf names these members in designated initializers, which must follow the order of
  // declaration; moving one means moving it there too.
  float FramesPerSecond = 0;
  std::int64_t AllocatedRamMb = 0, TotalReservedMemoryMb = 0, TotalAllocatedMemoryMb = 0;
  float PersistentDataSizeMb = 0;
  bool ComputeShaderSupported = false;
  float AndroidAppSizeMb = 0, AndroidCacheSizeMb = 0, AndroidDataSizeMb = 0, AndroidExternalCacheSizeMb = 0;
  void Tell(Fields& f) {
    f("FramesPerSecond", FramesPerSecond);
    f("AllocatedRamMb", AllocatedRamMb);
    f("TotalReservedMemoryMb", TotalReservedMemoryMb);
    f("TotalAllocatedMemoryMb", TotalAllocatedMemoryMb);
    f("PersistentDataSizeMb", PersistentDataSizeMb);
    f("ComputeShaderSupported", ComputeShaderSupported);
    f("AndroidAppSizeMb", AndroidAppSizeMb);
    f("AndroidCacheSizeMb", AndroidCacheSizeMb);
    f("AndroidDataSizeMb", AndroidDataSizeMb);
    f("AndroidExternalCacheSizeMb", AndroidExternalCacheSizeMb);
  }
};

}  // namespace varnholt
