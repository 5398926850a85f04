#pragma once
#include <string>
#include <vector>

namespace varnholt {

// Shows a web page or a mail draft in the program that the player uses for it.
class AddressOpener {
 public:
  // The command gets the address as its last argument. Without one nothing is started.
  explicit AddressOpener(std::vector<std::string> command = {"xdg-open"}) : _command(std::move(command)) {}
  // False for anything but a web, mail or store address, and when no program here opens it.
  bool Open(const std::string& address);
  const std::string& Last() const { return _last; }

 private:
  std::vector<std::string> _command;
  std::string _last;
};

}  // namespace varnholt
