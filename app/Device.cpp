#include "app/Device.h"

#include <ctime>
#include <utility>

#include "app/Film.h"
#include "engine/storage/Files.h"

namespace varnholt {
namespace {

constexpr std::chrono::seconds kLastMoment{3};  // that a phone gives to a game that quits

// A simulated phone has a simulated network; others have that of the computer.
std::optional<bool> NetworkFor(const Options& options) {
  if (options.offline) return false;
  return options.headless ? std::optional(true) : std::nullopt;
}

}  // namespace

Device::Device(const Options& options, const Atlas& atlas, std::filesystem::path sounds, GameMaker make)
    : _kind{options.data, std::move(sounds), options.headless, options.seed, NetworkFor(options),
            {},           options.backend},
      _atlas(atlas),
      _make(std::move(make)),
      _simulated(options.clock),
      _pixels(options.size.value_or(Stage::kReference)),
      _notch(options.notch) {
  if (options.headless && !_simulated) _simulated = DateTime::Now();
  Start();
}

Device::~Device() {
  if (!_game) return;
  Quit();
  End();
}

void Device::Start() {
  ++_run;
  _hardware = std::make_unique<Hardware>(_kind);
  _hardware->notifications.DropMissed(Now());
  _engine = std::make_unique<Engine>([this] { return Now(); });
  _engine->stage.Resize(_pixels);
  _engine->stage.SetUnsafe(_notch);
  _game = _make(*_engine, *_hardware);
}

void Device::Quit() {
  // A game that is closed while minimised was saved when it was minimised, and its time away has begun.
  if (!_engine->InBackground()) _engine->dispatcher.Quit.OnNext();
  _engine->scheduler.FinishErrands(kLastMoment, [this] { return _game->IsUploading(); });
  _hardware->preferences.Flush();
}

void Device::End() {
  _film.reset();
  _pixels = _engine->stage.Pixels();
  _kind.network = _hardware->network;
  _kind.clockAhead = _hardware->clockAhead;
  _game.reset();
  _engine.reset();
  _hardware.reset();
}

void Device::Restart(TimeSpan off) {
  Quit();
  End();
  SetClock(Now() + off);
  Start();
}

void Device::Kill(TimeSpan off) {
  {
    const PowerCut cut;
    End();
  }
  SetClock(Now() + off);
  Start();
}

void Device::Frame(double seconds) {
  if (_simulated) _simulated = *_simulated + TimeSpan::FromSeconds(seconds);
  _hardware->audio.Advance(seconds);
  _hardware->notifications.ShowDue(Now());  // also while the game is minimised
  _engine->Frame(seconds);
}

void Device::SetInBackground(bool inBackground) {
  if (!inBackground) tzset();               // the computer may have travelled meanwhile
  _hardware->notifications.ShowDue(Now());  // before the game cancels what is due
  _hardware->audio.Pause(inBackground);
  _engine->SetInBackground(inBackground);
  if (inBackground) _hardware->preferences.Flush();
}

void Device::WakeUp(DateTime asleepSince) {
  const auto clock = std::exchange(_simulated, asleepSince - ClockAhead());
  SetInBackground(true);
  _simulated = clock;
  _hardware->notifications.DropMissed(Now());  // nobody needs a reminder of what is on the screen
  SetInBackground(false);
}

void Device::SavePicture(const std::filesystem::path& file) {
  const Vec2 pixels = _engine->stage.Pixels();
  if (!_film || _film->Pixels() != pixels) _film = std::make_unique<Film>(pixels, _atlas);
  _film->Save(file, _engine->stage, *_game);
}

}  // namespace varnholt
