#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <random>
#include <set>
#include <sstream>

#include "app/PlayScript.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Files.h"
#include "packages/dataplatform/events/EventDto.h"
#include "packages/harbourserver/Database.h"
#include "tests/app/GameOnPhone.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// What the game's own server has written down, by the events' ids. No two have the same number.
std::map<std::string, std::string> Arrived(const std::filesystem::path& folder) {
  std::map<std::string, std::string> arrived;
  std::set<std::int32_t> numbers;
  const Database database(folder / "harbour.sqlite");
  for (Query row(database, "SELECT event FROM events"); row.Next();) {
    const auto event = FromJson<EventDto>(row.Text(0));
    EXPECT_TRUE(arrived.emplace(event.EventId, event.EventName + " " + event.Payload.Text).second)
        << event.EventName << " stands there twice";
    EXPECT_TRUE(numbers.insert(event.SequenceNumber.value()).second) << *event.SequenceNumber;
  }
  return arrived;
}

std::vector<std::string> Sorted(std::vector<std::string> events) {
  std::ranges::sort(events);
  return events;
}

// A day of play on a phone that is killed fifty times, often without a network: what the diary has noted is
// what the server has in the end, each event once.
TEST(Reports, ArriveAsTheDiaryHasThem) {
  const TestFolder folder;
  GameOnPhone phone(folder);

  // Whoever is killed before the game was saved buys the same dock again, and that is reported again.
  std::mt19937 luck(7);
  std::stringstream script, diary;
  for (int kills = 0; kills < 50; ++kills) {
    script << "network " << (luck() % 3 == 0 ? "off\n" : "on\n")
           << "cheat CurrenciesCheatsContainer/Cash 1e9\n";
    if (luck() % 2 == 0) script << "tap Dock2/BuyButton\n";
    // What is told in the very frame in which the game is killed, nobody could note.
    script << "wait " << luck() % 3 << ".3s\ndiary\nkill 28m\n";
  }
  script << "network on\nwait 40s\ndiary\n";
  ASSERT_TRUE(PlayScript(phone.device, diary).Play(script)) << diary.str();

  std::vector<std::string> noted, arrived;
  for (std::string event; std::getline(diary, event);) noted.push_back(event);
  for (const auto& [id, event] : Arrived(folder)) arrived.push_back(event);
  EXPECT_GT(noted.size(), 90u);
  EXPECT_EQ(Sorted(arrived), Sorted(noted));
}

}  // namespace
}  // namespace varnholt
