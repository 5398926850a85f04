#include "engine/ui/Toolkit.h"

#include "engine/loop/Engine.h"
#include "engine/text/Letters.h"

namespace varnholt {

Toolkit::Toolkit(Letters& letters, const Styles& styles, const Texts& texts, Engine& engine,
                 AudioPlayer& audio)
    : letters(letters),
      sprites(letters.sprites),
      styles(styles),
      texts(texts),
      tweens(engine.tweens),
      events(engine.events),
      scheduler(engine.scheduler),
      dispatcher(engine.dispatcher),
      stage(engine.stage),
      audio(audio) {}

}  // namespace varnholt
