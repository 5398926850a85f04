/*
 * Wraps the logbook's layout and hands out its two buttons and its frame. It doesn't hide itself
 * on a click; its owner must subscribe and do so.
 */
#pragma once
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// A page of the harbour master's logbook.
class LogbookPanelView final : public View {
 public:
  LogbookPanelView(const ViewLoader& loader, Node& parent)
      : View(loader, "LogbookPanelView", parent),
        _close(Part<ReactiveButton>("CloseButton")),
        _done(Part<ReactiveButton>("DoneButton")) {}
  const IReadOnlyButton& Close() const { return _close; }
  const IReadOnlyButton& Done() const { return _done; }
  Node& Frame() const { return Part("Frame"); }

 private:
  // Found once when built, so the layout needs both buttons.
  ReactiveButton &_close, &_done;
};

}  // namespace varnholt
