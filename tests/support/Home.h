#pragma once
#include <cstdlib>
#include <ctime>

namespace varnholt {

// Where the player lives; after the test everybody is back in Greenwich.
class Home {
 public:
  explicit Home(const char* zone = "UTC") { MoveTo(zone); }
  ~Home() { MoveTo("UTC"); }
  Home(const Home&) = delete;
  void MoveTo(const char* zone) {
    setenv("TZ", zone, 1);
    tzset();
  }
};

}  // namespace varnholt
