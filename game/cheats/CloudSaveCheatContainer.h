#pragma once
#include <fmt/format.h>

#include "base/logging/LogConsole.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "game/cheats/CheatConsole.h"
#include "game/player/accounts/IDevicePlatformAuthService.h"
#include "game/player/cloudsave/CloudSavePanelMediatorModel.h"
#include "game/shell/savegame/ISavegameScheduler.h"
#include "packages/cloudsave/IDebugCloudSaveStatusModifier.h"
#include "packages/palomir/IPalomirAccountLinkService.h"
#include "packages/vessik/CloudSaveVersionStorage.h"

namespace varnholt {

// Who has signed in, and each state of cloud save's panel, whatever the cloud really says.
class CloudSaveCheatContainer final : public AbstractCheatContainer {
 public:
  struct Surroundings {
    IDevicePlatformAuthService& SignIn;
    IPalomirAccountLinkService& Links;
    CloudSavePanelMediatorModel& CloudSaveFlow;
    IDebugCloudSaveStatusModifier& Status;
    CloudSaveVersionStorage& Versions;
    ISavegameScheduler& Saving;
  };
  CloudSaveCheatContainer(IDisposer& life, CheatConsole& console, const Surroundings& around)
      : AbstractCheatContainer(life, console) {
    const auto ignore = [] {};  // the status says how it went
    Category("Device Platform Authentication");
    Value("Status", [&around] {
      const IDevicePlatformAuthService& signIn = around.SignIn;
      return (signIn.IsAuthenticated().Value() ? "Logged IN " : "Logged OUT") +
             (" | ID: " + signIn.AuthenticationId().Value());
    });
    Key("LoginSilent", [&around, ignore] { around.SignIn.Authenticate(true).Handle(ignore); });
    Key("LoginFull", [&around, ignore] { around.SignIn.Authenticate(false).Handle(ignore); });
    Key("Logout", [&around] { around.SignIn.Logout(); });
    Key("LinkWithPalomir", [&around, ignore] { around.Links.LinkAccounts().Handle(ignore); });

    Category("Cloud Save");
    Choice("Error", _error);
    Key("ForceError", "Open Error State", [this, &around, &console] {
      console.Close();
      around.CloudSaveFlow.ForceError(_error);
    });
    Key("ForceSynced", "Open Synced State", [&around, &console] {
      console.Close();
      around.Status.SetStatusSynced();
      around.CloudSaveFlow.ForceSynced();
    });
    Key("ForceConflict", "Open Conflict State", [&around, &console] {
      console.Close();
      around.Status.SetStatusConflict();
      around.CloudSaveFlow.ForceConflict();
    });
    Key("LogState", "Log Versions", [&around] {
      const CloudSaveVersionStorage& known = around.Versions;
      LogConsole::Write(
          fmt::format("[CloudSave] Version {} is known here, with {}", known.Get(), known.MetaData()));
    });
    Key("SaveNow", [&around] { around.Saving.SaveAll(); });
    Key("ResetLocalCloudSaveVersion", [&around] { around.Versions.Reset(); });
  }

 private:
  CloudSaveError _error = CloudSaveError::Unknown;
};

}  // namespace varnholt
