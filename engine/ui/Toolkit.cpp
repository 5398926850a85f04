#include "engine/ui/Toolkit.h"

#include "engine/loop/Engine.h"
#include "engine/text/Letters.h"

namespace varnholt {

Toolkit::Toolkit(Letters& letters, const Styles& styles, const Texts& words, Engine& engine,
                 AudioPlayer& audio)
    : letters(letters),
      sprites(letters.sprites),
      styles(styles),
      words(words),
      tweening(engine.tweens),
      events(engine.events),
      time(engine.scheduler),
      dispatcher(engine.dispatcher),
      stage(engine.stage),
      audio(audio) {}

}  // namespace varnholt
