#pragma once
#include <deque>
#include <optional>
#include <string>
#include <vector>

#include "base/reactive/Subject.h"
#include "base/records/Fields.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// Where a device reminds its owner of its programs. It keeps what a program has asked for until its time,
// also while that is closed; but only a running one, minimised or not, is there to show it.
class NotificationTray {
 public:
  struct Notification {
    std::string Id, Title, Text;
    std::string IntentData;  // handed back to the program
    DateTime FireTime;
    void Tell(Fields& f) {
      f("Id", Id);
      f("Title", Title);
      f("Text", Text);
      f("IntentData", IntentData);
      f("FireTime", FireTime);
    }
  };
  // The command gets title and text as its last arguments. Without one nothing is started.
  NotificationTray(PreferenceStore& preferences, std::vector<std::string> command);

  void Schedule(Notification notification);  // in the place of one with the same id
  void Cancel(const std::string& id);
  void ShowDue(DateTime now);
  void DropMissed(DateTime now);  // while nothing ran: their player is here
  const Observable<Notification>& OnShown() const { return _onShown; }
  std::optional<Notification> TakeShown();  // one after the other

 private:
  std::vector<Notification> TakeDue(DateTime now);  // the oldest first
  void Remember();

  PreferenceStore& _preferences;
  const std::vector<std::string> _command;
  std::vector<Notification> _waiting;
  std::deque<Notification> _shown;
  Subject<Notification> _onShown;
};

}  // namespace varnholt
