#pragma once

namespace varnholt {

class AudioPlayer;
class EventSystem;
class IDispatcher;
class ISprites;
class Scheduler;
class Stage;
class Styles;
class Texts;
class Tweens;
struct Engine;
struct Letters;

// What the parts of an interface work with.
struct Toolkit {
  Toolkit(Letters& letters, const Styles& styles, const Texts& words, Engine& engine, AudioPlayer& audio);

  Letters& letters;
  const ISprites& sprites;
  const Styles& styles;
  const Texts& words;
  Tweens& tweening;
  EventSystem& events;
  Scheduler& time;
  const IDispatcher& dispatcher;
  const Stage& stage;
  AudioPlayer& audio;
};

}  // namespace varnholt
