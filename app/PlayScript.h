#pragma once
#include <functional>
#include <istream>
#include <mutex>
#include <ostream>
#include <sstream>
#include <string>
#include <vector>

#include "app/Device.h"
#include "app/ScreenReader.h"

namespace varnholt {

// Plays the game by a text, one command a line. Each command ends with one frame; what names an object waits
// up to 120 frames for it. docs/play-script.md lists the commands.
class PlayScript {
 public:
  PlayScript(Device& device, std::ostream& out);
  ~PlayScript();
  // For somebody who looks on: this lets each frame pass instead, and shows it.
  void ShowEachFrame(std::function<void(double seconds)> frame) { _frame = std::move(frame); }
  // False when a command failed; what it found instead has been printed.
  bool Play(std::istream& commands);

 private:
  void Run(const std::string& command, std::istringstream& words);
  void Wait(double seconds);
  void Tap(const std::string& name, double seconds);
  void Type(const std::string& name, std::istringstream& words);
  void Drag(std::istringstream& words);
  void Wheel(std::istringstream& words);
  void Expect(const std::string& name, std::istringstream& words);
  void ExpectGone(const std::string& name);
  void ExpectReminder(std::istringstream& words);
  void ExpectNoError();
  void Tree(std::istringstream& words);
  template <class F>
  auto WaitFor(F f);
  ScreenReader Screen() const { return ScreenReader(_device.Running().stage); }

  Device& _device;
  std::ostream& _out;
  std::function<void(double)> _frame;
  std::function<void(const std::string&)> _listener;  // who heard of errors before
  std::mutex _errorsMutex;                            // workers log, too
  std::vector<std::string> _errors, _allowed;
};

}  // namespace varnholt
