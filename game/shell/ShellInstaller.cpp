#include "game/shell/ShellInstaller.h"

#include "base/app/ReactiveEventBus.h"
#include "base/container/Context.h"
#include "base/logging/DefaultLogger.h"
#include "base/logging/Logger.h"
#include "base/network/NetworkConnectionService.h"
#include "base/performance/AppPausedCounter.h"
#include "base/performance/FPSService.h"
#include "base/performance/LoadingTimeMeasurementService.h"
#include "base/random/RandomGeneratorFactory.h"
#include "base/time/EngineTime.h"
#include "base/time/WallClock.h"
#include "engine/storage/PlayerPrefsService.h"
#include "engine/views/ActivityIndicatorService.h"
#include "game/shell/AudioService.h"
#include "game/shell/BuildInfoProvider.h"
#include "game/shell/ClientVersionService.h"
#include "game/shell/FpsCounter.h"
#include "game/shell/NativeDeviceId.h"
#include "game/shell/PauseService.h"
#include "game/shell/SceneManagementService.h"
#include "game/shell/ScreenTransitionService.h"
#include "game/shell/TimeService.h"
#include "game/shell/UserInfoService.h"
#include "platform/network/PhoneNetwork.h"

namespace varnholt {
namespace {

// What any feature may ask for, whether or not one does today.
void InstallOffered(Context& root) {
  root.Single<ReactiveEventBus>();
  root.Single<RandomGeneratorFactory>();
  root.Single<EngineTime>().AtOnce();  // it compares each frame with the one before
}

void InstallPerformance(Context& root) {
  root.Single<PerformanceMetricProvider>().AtOnce();  // its clock begins with the game
  root.Single<FPSService>();
  root.Single<AppPausedCounter>().AtOnce();  // it counts from the start
  root.Single<FpsCounterView>();
  root.Single<FpsCounter>();
  root.From([](const PerformanceMetricProvider& clock, const SceneManagementService& scenes,
               const IDispatcher& dispatcher, IDisposer& life) {
    return std::make_unique<LoadingTimeMeasurementService>(
        [&clock] { return clock.GetMillisecondsSinceStart(); }, scenes.CanBePlayed(), dispatcher, life);
  });
}

}  // namespace

void InstallShell(Context& root, Hardware& hardware, void (*installFeatures)(Context&, Context&)) {
  root.Instance<AudioPlayer>(hardware.audio);
  root.Instance<AddressOpener>(hardware.addresses);
  root.Instance<PreferenceStore>(hardware.preferences);
  root.Single<Logger>().As<IMVPLogger>();
  root.Single<DefaultLogger>();
  root.From([](const PhoneNetwork& network) {
    return std::make_unique<NetworkConnectionService>(
        [&network] { return network.Reachability() != NetworkReachability::NotReachable; });
  });
  root.Single<PlayerPrefsService>().As<IPlayerPrefs>();

  root.Single<BuildKind>();
  root.Single<BuildInfoProvider>();
  root.Single<ClientVersionService>();
  root.Single<UserInfoService>();
  root.Single<NativeDeviceId>();

  root.Single<AudioService>();
  root.Single<ActivityIndicatorView>();
  root.Single<ActivityIndicatorService>();
  root.Single<ScreenTransitionView>();
  root.Single<ScreenTransitionService>();
  root.Single<PauseService>();
  root.Single<WallClock>().AtOnce();  // it has to notice a changed clock before all that goes by it
  root.Single<TimeService>();
  root.Single<SavegameStore>(hardware.data);
  root.Single<SessionService>();
  root.Single<LoadingScreenView>();
  root.Single<LoadingScreen>();
  root.Single<SceneManagementService>(installFeatures);
  InstallPerformance(root);
  InstallOffered(root);
}

}  // namespace varnholt
