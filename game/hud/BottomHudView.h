#pragma once
#include <array>

#include "base/reactive/SerialDisposable.h"
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/screen/panels/HudState.h"

namespace varnholt {

// The way to everything: one button for each context, and a golden tab behind that of the current one.
class BottomHudView final : public View {
 public:
  BottomHudView(IDisposer& life, Stage& stage, const ViewLoader& loader);

  const IReadOnlyButton& Button(BottomHudContext context) const { return At(context).button; }
  void SetUnlocked(BottomHudContext context, bool unlocked);
  void SetNoveltyReminder(BottomHudContext context, bool isNew);
  void SetProminent(BottomHudContext context, bool prominent);
  void SetStatus(BottomHudContext context, const std::string& text);  // in place of its name
  void SetProgress(BottomHudContext context, float progress);
  void SetCurrentContext(BottomHudContext context);
  void PunchShipyardIcon();
  Node& CameraRestrictionArea() const { return Part("Bar"); }

 private:
  struct Entry {
    ReactiveButton& button;
    Node &icon, &label, &lock, &glow, &reminder;
    Text& status;
    ProgressBar& progress;
  };
  Entry EntryOf(const char* name) const;
  const Entry& At(BottomHudContext context) const { return _entries.at(static_cast<std::size_t>(context)); }

  IDisposer& _life;
  Tweens& _tweening;
  Node& _highlighter;
  const std::array<Entry, 5> _entries;
  SerialDisposable _sliding, _punch;
};

}  // namespace varnholt
