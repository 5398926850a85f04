#pragma once
#include <atomic>
#include <cstddef>
#include <cstdint>

// The sanitizer tells every allocation; without it none is counted.
extern "C" [[gnu::weak]] int __sanitizer_install_malloc_and_free_hooks(void (*)(const volatile void*,
                                                                                std::size_t),
                                                                       void (*)(const volatile void*));

namespace varnholt {

// How often memory was taken so far, by all threads.
inline std::atomic<std::int64_t> allocations = 0;
inline const bool allocationsCounted =
    __sanitizer_install_malloc_and_free_hooks &&
    __sanitizer_install_malloc_and_free_hooks([](const volatile void*, std::size_t) { ++allocations; },
                                              [](const volatile void*) {}) != 0;

}  // namespace varnholt
