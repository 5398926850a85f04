#pragma once
#include <fstream>

#include "base/app/TickWith.h"
#include "game/Game.h"
#include "game/balance/RewardItem.h"
#include "game/economy/purchases/PurchasesInstaller.h"
#include "game/player/cloudsave/CloudSaveInstaller.h"
#include "game/player/cloudsave/CloudSaveStatusModel.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/shell/SavegameStorageModel.h"
#include "game/shell/savegame/SavegameInstaller.h"
#include "tests/support/TestHarbour.h"

namespace varnholt {

// What all phones have in common: what the game shows, and time.
struct PhoneWorld {
  static PhoneWorld& Get() {
    static PhoneWorld world;
    return world;
  }
  // Frame by frame, a tenth of a second each.
  void Play(double seconds) {
    for (double left = seconds; left > 0.05; left -= 0.1) {
      engine.scheduler.AwaitErrands();
      if (isOver && isOver()) return;
      now = now + TimeSpan::FromMilliseconds(100);
      engine.Frame(0.1);
    }
  }

  std::function<bool()> isOver;  // stops it before what came in the meantime is heard
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  const Assets assets;
  const Atlas pictures{assets.Folder("art")};
  Engine engine{[this] { return now; }};
  AudioPlayer audio{{}, true};
  Workshop workshop{assets, pictures, engine, audio};
};

// A phone with the real game, but for its features: on its island one can only buy gems. Each start finds
// what the last run has left on the disk.
class CloudPhone {
 public:
  static constexpr double kCursed = 666;  // an island with so much gold can be read, but not played
  CloudPhone(const std::filesystem::path& folder, const std::string& server, const std::string& account)
      : _folder(folder), _server(server) {
    create_directories(folder);
    std::ofstream(folder / "platform.json") << R"({"Backend": {"ApiKey": ")" << TestHarbour::kKey
                                            << R"("}, "SignIn": {"Account": ")" << account << R"("}})";
  }
  ~CloudPhone() { End(); }

  void Start() {
    PhoneWorld& world = PhoneWorld::Get();
    _hardware = std::make_unique<Hardware>(Hardware::Kind{_folder, {}, true, 7, true, {}, _server});
    _root = std::make_unique<Context>("GameRoot");
    _root->Instance(*this);
    Game::InstallRoot(*_root, world.engine, *_hardware, world.assets, world.workshop.views,
                      world.workshop.texts, &InstallIsland);
    _root->Start();
    TickWith(world.engine.dispatcher, *_root);
    world.Play(3);
  }
  // What wasn't on the disk by now never will be.
  void Kill() {
    const std::filesystem::path found = _folder.string() + ".found";
    CopyFolder(_folder, found);
    End();
    CopyFolder(found, _folder);
  }
  void End() {
    if (!_root) return;
    Scenes().EndSavegame();
    _root->End();
    _hardware->preferences.Flush();
    _root.reset();
    _hardware.reset();
  }
  template <class T>
  T& Get() {
    return _root->Get<T>();
  }
  SceneManagementService& Scenes() { return Get<SceneManagementService>(); }
  GameSavegame& Island() { return Scenes().Savegame().Get<GameSavegame>(); }
  double& Gold() { return Island().Data.CashSavegame.Amount; }
  void Upload() {  // as it does by itself every two minutes
    Get<ICloudSaveSaver>().Upload(Scenes().Savegame().Get<SavegameScheduler>().UpToDate());
  }
  void SetNetwork(bool on) { _hardware->network = on; }
  ICloudSaveStatusModifier& Cloud() { return *_cloud; }
  const std::filesystem::path& Folder() const { return _folder; }

  static void CopyFolder(const std::filesystem::path& from, const std::filesystem::path& to) {
    std::error_code failed;
    do {  // files come and go while the game still writes
      remove_all(to);
      copy(from, to, std::filesystem::copy_options::recursive, failed);
    } while (failed);
  }

 private:
  // Only what is bound in the game sees its models. Like the real game it saves at once.
  struct Visitor : IInitializable {
    Visitor(CloudPhone& phone, ICloudSaveStatusModifier& cloudSave, const GameSavegame& island,
            ISavegameScheduler& saving)
        : _saving(saving) {
      if (island.Data.CashSavegame.Amount == kCursed) throw std::runtime_error("the gold is cursed");
      phone._cloud = &cloudSave;
    }
    void Initialize() override { _saving.SaveAll(); }
    ISavegameScheduler& _saving;
  };
  struct Purse final : IRewardProcessor {
    using Interfaces = Serves<IRewardProcessor>;
    explicit Purse(SuperCashSavegame& gems) : _gems(gems) {}
    void ProcessReward(const RewardItem& item, bool) override { _gems.Amount += item.Amount; }
    SuperCashSavegame& _gems;
  };
  static void InstallIsland(Context& savegame, Context& game) {
    InstallSavegame(savegame);
    InstallPurchases(savegame);
    game.Single<Purse>();
    InstallPurchaseGrants(game);
    InstallCloudSaveStatus(game);
    game.Single<Visitor>();
  }

  const std::filesystem::path _folder;
  const std::string _server;
  std::unique_ptr<Hardware> _hardware;
  std::unique_ptr<Context> _root;
  ICloudSaveStatusModifier* _cloud = nullptr;  // of the running game
};

}  // namespace varnholt
