#include "platform/signin/GameServicesSignIn.h"

#include <algorithm>
#include <sstream>

#include "base/text/SameName.h"

namespace varnholt {
namespace {

constexpr const char *kPlayer = "GameServices.Player", *kNames = "GameServices.Names";

// Whoever writes the name with other capitals, or a blank too many, is still the same.
std::string IdOf(const std::string& name) {
  const std::size_t begin = name.find_first_not_of(' '), end = name.find_last_not_of(' ');
  if (begin == std::string::npos) return "";
  std::string id = name.substr(begin, end - begin + 1);
  std::ranges::transform(id, id.begin(),
                         [](char c) { return c >= 'A' && c <= 'Z' ? static_cast<char>(c - 'A' + 'a') : c; });
  return id + "@shore";
}

}  // namespace

void GameServicesSignIn::Authenticate(bool silent, const Answer& answer) {
  _time.NextFrame(_life, [this, silent, answer] {
    if (_settings.IsRefused) return answer("");
    if (!_settings.Account.empty()) return answer(_settings.Account);
    if (silent) return answer(IdOf(_preferences.Text(kPlayer)));
    Ask(answer);
  });
}

void GameServicesSignIn::SignOut() {
  _preferences.Delete(kPlayer);
  _preferences.Flush();
}

std::string GameServicesSignIn::PlayerName() const {
  return _settings.Account.empty() ? _preferences.Text(kPlayer) : _settings.Account;
}

void GameServicesSignIn::Ask(const Answer& answer) {
  _asking.Reset();
  std::vector<std::string> names = Names();
  names.resize(SignInView::kAccounts.size());
  for (std::size_t i = 0; i < names.size(); ++i) {
    const char* account = SignInView::kAccounts[i];
    _view->SetAccount(account, names[i]);
    _view->AccountButton(account).OnClickAsObservable().Subscribe(_asking, [this, name = names[i]] {
      _view->NewAccount.SetWritten("");
      Choose(name);
    });
  }
  _view->NewAccount.SetWritten("");
  Choose(names.front());
  _view->NewAccount.Written().Skip(1).Subscribe(_asking, [this](const std::string& name) { Choose(name); });
  _view->CancelButton().OnClickAsObservable().Subscribe(_asking, [this, answer] { Close(answer, ""); });
  _view->SignInButton().OnClickAsObservable().Subscribe(_asking, [this, answer] { Close(answer, _name); });
  _view->SetVisible(true);
  _view->StartWriting();
}

void GameServicesSignIn::Choose(const std::string& name) {
  _name = name;
  const std::string id = IdOf(name);
  const std::vector<std::string> names = Names();
  for (std::size_t i = 0; i < names.size(); ++i)
    _view->SetChosen(SignInView::kAccounts[i], IsSameName(IdOf(names[i]), id));
  _view->SetCanSignIn(!id.empty());
}

void GameServicesSignIn::Close(const Answer& answer, const std::string& name) {
  const Answer reply = answer;  // copies: the subscriptions that hold both end below
  const std::string chosen = name, id = IdOf(chosen);
  _asking.Reset();
  _view->SetVisible(false);
  if (!id.empty()) {
    std::string names = chosen;
    for (const std::string& other : Names())
      if (!IsSameName(IdOf(other), id)) names += "\n" + other;
    _preferences.Set(kNames, names);
    _preferences.Set(kPlayer, chosen);
    _preferences.Flush();
  }
  reply(id);
}

std::vector<std::string> GameServicesSignIn::Names() const {
  std::istringstream lines(_preferences.Text(kNames));
  std::vector<std::string> names;
  for (std::string name; names.size() < SignInView::kAccounts.size() && std::getline(lines, name);)
    names.push_back(name);
  return names;
}

}  // namespace varnholt
