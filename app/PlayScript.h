#pragma once
#include <functional>
#include <istream>
#include <ostream>
#include <sstream>
#include <string>

#include "app/Device.h"
#include "app/ScreenReader.h"

namespace varnholt {

// Plays the game by a text, one command a line:
//
//   wait 8s                       let time pass, frame by frame
//   away 2h                       into the background, let the clock pass, come back
//   clock 2026-03-02T00:00:01Z    set the device's clock, forwards or backwards
//   tap NAME, hold NAME 2s        a finger on an object
//   drag X Y X Y 0.5s             a finger from there to there, in pixels from the lower left corner
//   tree [NAME], text NAME        print what is visible
//   expect NAME "text", expect NAME, expect-gone NAME
//   savegame /Data/CashSavegame/Amount
//   view ShipPanelView            show one view alone
//   shot FILE.png                 a picture of the screen
//   restart [2h], kill [2h]       quit properly or crash; let the clock pass; start again on the same data
//
// Each command ends with one frame; what names an object waits up to 120 frames for it. Lines that start with
// # are for the reader.
class PlayScript {
 public:
  PlayScript(Device& device, std::ostream& out);
  // Somebody wants to see it: they let each frame pass instead.
  void ShowEachFrame(std::function<void(double seconds)> frame) { _frame = std::move(frame); }
  // False when a command failed; what it found instead has been printed.
  bool Play(std::istream& commands);

 private:
  void Run(const std::string& command, std::istringstream& words);
  void Wait(double seconds);
  void Tap(const std::string& name, double seconds);
  void Drag(std::istringstream& words);
  void Expect(const std::string& name, std::istringstream& words);
  void ExpectGone(const std::string& name);
  void Tree(std::istringstream& words);
  template <class F>
  auto WaitFor(F f);
  ScreenReader Screen() const { return ScreenReader(_device.Running().stage); }

  Device& _device;
  std::ostream& _out;
  std::function<void(double)> _frame;
};

}  // namespace varnholt
