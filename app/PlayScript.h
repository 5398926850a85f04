#pragma once
#include <istream>
#include <ostream>
#include <string>

#include "app/Device.h"

namespace varnholt {

// Plays the game by a text, one command a line. Each command ends with one frame; what names an object waits
// up to 120 frames for it. docs/play-script.md lists the commands.
class PlayScript {
 public:
  PlayScript(Device& device, std::ostream& out) : _device(device), _out(out) {}
  // False when a command failed; what it found instead has been printed.
  bool Play(std::istream& commands);

 private:
  void Run(const std::string& command, std::istringstream& words);
  void Wait(double seconds);
  void Tap(const std::string& name, double seconds);
  void Drag(std::istringstream& words);
  void Expect(const std::string& name, std::istringstream& words);
  Node& Find(const std::string& name) const;  // throws unless it is there and visible
  template <class F>
  auto WaitFor(F f);

  Device& _device;
  std::ostream& _out;
};

}  // namespace varnholt
