#pragma once
#include "engine/storage/Assets.h"
#include "engine/text/Letters.h"
#include "engine/text/Texts.h"
#include "engine/views/Styles.h"
#include "engine/views/ViewLoader.h"

namespace varnholt {

// All it takes to make views of what lies in assets/texts and assets/views.
struct Workshop {
  Workshop(const Assets& assets, const ISprites& sprites, Engine& engine, AudioPlayer& audio)
      : letters(sprites),
        texts(assets.Folder("texts")),
        styles(assets.Folder("views") / "styles.xml"),
        tools(letters, styles, texts, engine, audio),
        views(assets.Folder("views"), tools) {}

  Letters letters;
  Texts texts;
  const Styles styles;
  const Toolkit tools;
  ViewLoader views;
};

}  // namespace varnholt
