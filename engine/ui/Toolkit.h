#pragma once

namespace varnholt {

class EventSystem;
class IDispatcher;
class Scheduler;
class Styles;
class Texts;
class Tweens;
struct Letters;

// What the parts of an interface work with.
struct Toolkit {
  Letters& letters;
  const Styles& styles;
  const Texts& texts;
  Tweens& tweens;
  EventSystem& events;
  Scheduler& scheduler;
  const IDispatcher& dispatcher;
};

}  // namespace varnholt
