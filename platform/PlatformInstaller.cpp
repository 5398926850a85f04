#include "platform/PlatformInstaller.h"

#include "base/container/Context.h"
#include "platform/network/PhoneNetwork.h"

namespace varnholt {

void InstallPlatform(Context& root, Hardware& hardware) {
  root.Adopt(std::make_shared<PlatformSettings>(PlatformSettings::Read(hardware.data / "platform.json")));
  root.Single<PhoneNetwork>(hardware);
}

}  // namespace varnholt
