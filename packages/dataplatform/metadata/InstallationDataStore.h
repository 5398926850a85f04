/*
 * Answers the installation questions from PlayerPrefsManager. Apart from the two first-install
 * answers, which are constantly missing, getters and setters pass straight through. No copy is
 * held here, so a value that MetadataModel writes goes to the store at once and there is no second
 * state to keep in step.
 */
#pragma once
#include "base/container/Serves.h"
#include "packages/dataplatform/PlayerPrefsManager.h"
#include "packages/dataplatform/metadata/IMetadata.h"

namespace varnholt {

// What is known of this installation, kept on the device. Nobody knows whether there was an earlier one.
class InstallationDataStore final : public IInstallationMetadata {
 public:
  using Interfaces = Serves<IInstallationMetadata>;
  using Time = std::optional<DateTime>;
  explicit InstallationDataStore(PlayerPrefsManager& store) : _store(store) {}

  std::optional<std::int32_t> CurrentSequenceNumber() const override { return _store.SequenceNumber(); }
  void SetCurrentSequenceNumber(std::optional<std::int32_t> number) override {
    _store.SetSequenceNumber(number);
  }
  Known CountryCode() const override { return _store.CountryCode(); }
  void SetCountryCode(const std::string& code) override { _store.SetCountryCode(code); }
  Known CurrentCountryCode() const override { return _store.CurrentCountryCode(); }
  void SetCurrentCountryCode(const std::string& code) override { _store.SetCurrentCountryCode(code); }
  bool IsCountryCodeLocal() const override { return _store.IsCountryCodeLocal(); }
  void SetIsCountryCodeLocal(bool local) override { _store.SetIsCountryCodeLocal(local); }
  Time LastCountryCodeUpdateTime() const override { return _store.LastCountryCodeUpdateTime(); }
  void SetLastCountryCodeUpdateTime(Time time) override { _store.SetLastCountryCodeUpdateTime(time); }
  // The store calls this InstallationTime; MetadataModel writes it only while it is missing, so
  // later starts keep the first value.
  Time InstallTime() const override { return _store.InstallationTime(); }
  void SetInstallTime(Time time) override { _store.SetInstallationTime(time); }
  // Kept as the store's build number at install, since MetadataModel fills it from AppBuildNumber.
  Known VersionAtInstall() const override { return _store.AppBuildNumberAtInstall(); }
  void SetVersionAtInstall(const std::string& version) override {
    _store.SetAppBuildNumberAtInstall(version);
  }
  Time FirstInstallTime() const override { return {}; }
  Known VersionAtFirstInstall() const override { return {}; }

 private:
  // Not owned; the manager must outlive this object.
  PlayerPrefsManager& _store;
};

}  // namespace varnholt
