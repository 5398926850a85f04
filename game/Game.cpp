#include "game/Game.h"

#include "game/morning/MorningInstaller.h"

namespace varnholt {
namespace {

constexpr const char* kTypeface = "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf";

}  // namespace

Game::Game(Engine& engine, Hardware& hardware, const Assets& assets, const Atlas& pictures)
    : _engine(engine),
      _letters(kTypeface, pictures),
      _texts(assets.Folder("texts")),
      _styles(assets.Folder("views") / "styles.xml"),
      _toolkit{_letters,         _styles,           _texts,       engine.tweens, engine.events,
               engine.scheduler, engine.dispatcher, engine.stage, hardware.audio},
      _views(assets.Folder("views"), _toolkit) {
  _views.CheckAll();
  _context = std::make_unique<Context>("Game");
  _context->Instance<Scheduler>(engine.scheduler);
  _context->Instance<IDispatcher>(engine.dispatcher);
  _context->Instance<Stage>(engine.stage);
  _context->Instance<Tweens>(engine.tweens);
  _context->Instance<ViewLoader>(_views);
  _context->Instance<AudioPlayer>(hardware.audio);
  _context->Instance<AddressOpener>(hardware.addresses);
  _context->Instance<PreferenceStore>(hardware.preferences);
  InstallMorning(*_context);
  _context->Start();
}

Game::~Game() { _context->End(); }

std::string Game::SavegameValue(const std::string& path) const {
  throw std::runtime_error("there is no savegame yet that could hold " + path);
}

void Game::ShowAlone(const std::string& view) {
  for (Canvas* canvas : _engine.stage.Canvases()) canvas->Root().SetVisible(false);
  _views.LoadSample(view, _engine.stage.AddCanvas("Alone", SortingLayer::Overlay).Root());
}

void Game::DrawFor(float pixelsPerUnit) {
  _letters.page.SetPixelsPerUnit(pixelsPerUnit);
  // A full page of letters begins anew, and what was drawn with the old one must be drawn again.
  for (std::int32_t epoch = -1; epoch != _letters.page.Epoch();) {
    epoch = _letters.page.Epoch();
    if (_drawnEpoch != epoch) _engine.stage.DrawAnew();
    _drawnEpoch = epoch;
    for (Canvas* canvas : _engine.stage.Canvases()) canvas->Drawn();
  }
}

}  // namespace varnholt
