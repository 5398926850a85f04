/*
 * Checks how JsonMigrationObject reads and edits a JSON document. The root owns the text, and what
 * indexing, Get or AsList return are views into it, so an edit through a view shows in the root. A
 * failed edit throws an error that carries the document as text and leaves the document as it was.
 */
#include <gtest/gtest.h>

#include "base/json/JsonMigrationObject.h"
#include "base/json/SerializableTimestamp.h"

namespace varnholt {
namespace {

enum class Where : std::int32_t { Docked = 1, Inventory = 30 };

// Strips blanks and line breaks inside string values too, which is why the value of D is expected
// without the blank that it was given.
std::string Compact(const JsonMigrationObject& json) {
  std::string text = json.ToString();
  std::erase_if(text, [](char c) { return c == ' ' || c == '\n'; });
  return text;
}

TEST(JsonMigrationObject, ChangesMembersInTheirPlace) {
  JsonMigrationObject root(R"({"A": 1, "B": null, "C": 2})");
  root.Add("A", 5);  // stays
  root.Set("A", 1.5);
  // B exists, with null, and keeps its second place; D does not exist yet and is appended. The
  // enum is written as its number, 30.
  root.SetOrAdd("B", Where::Inventory);
  root.SetOrAdd("D", "a \"text\"");
  root.Add("E", std::vector<std::string>(2));
  root.Add("F", JsonMigrationObject());
  root.Add("G", SerializableTimestamp(DateTime{864}));
  root.Add("H", DateTime::Parse("2026-03-01T09:00:00Z"));
  root.Add("I", 0.0);
  EXPECT_EQ(Compact(root), R"({"A":1.5,"B":30,"C":2,"D":"a\"text\"","E":["",""],"F":{},)"
                           R"("G":{"Serialized":864},"H":"2026-03-01T09:00:00Z","I":0.0})");
  EXPECT_EQ(root.Get<double>("A"), 1.5);
  EXPECT_EQ(root.Get<Where>("B"), Where::Inventory);
  EXPECT_EQ(root.Get<std::int64_t>("C"), 2);
  EXPECT_EQ(root.Get<std::vector<std::string>>("E").size(), 2u);
  EXPECT_EQ(root.Get<SerializableTimestamp>("G").Time().Ticks, 864);
  EXPECT_EQ(root.Get<DateTime>("H").ToIso(), "2026-03-01T09:00:00Z");

  // Renaming does not keep the place: A stood first, and Z stands last with the same 1.5.
  root.RenameProperty("A", "Z");
  root.Remove("E");
  EXPECT_TRUE(Compact(root).starts_with(R"({"B":30,"C":2,"D")"));
  EXPECT_TRUE(Compact(root).ends_with(R"("I":0.0,"Z":1.5})"));
}

TEST(JsonMigrationObject, ViewsChangeTheDocumentWhateverComesAndGoesAround) {
  JsonMigrationObject root(R"({"Gone": 0, "Pool": {"Ships": [{"Type": 2}, {"Type": 16}, {"Type": 3}]}})");
  JsonMigrationObject pool = root["Pool"];
  const auto ships = pool.Get<std::vector<JsonMigrationObject>>("Ships");
  root.Remove("Gone");
  // The views in ships were taken before this. Removing one member and adding twenty moves things
  // around in the root, and the views must still find their ships afterwards.
  for (int i = 0; i < 20; ++i) root.Add("New" + std::to_string(i), i);
  for (JsonMigrationObject ship : ships) ship.Add("Docked", ship.Get<int>("Type") == 2);
  EXPECT_EQ(Compact(pool), R"({"Ships":[{"Type":2,"Docked":true},{"Type":16,"Docked":false},)"
                           R"({"Type":3,"Docked":false}]})");

  // The new list is made of views into the list that it replaces, so their content has to be read
  // before the old list goes. Types 2 and 3 remain.
  pool.Set("Ships", std::vector{ships[0], ships[2]});
  pool.Add("Flagship", ships[0]);  // a copy
  // Changes the document through a temporary view. The first ship keeps its type 2, since the
  // flagship is a copy.
  pool["Flagship"].Set("Type", 7);
  EXPECT_EQ(
      Compact(root["Pool"]),
      R"({"Ships":[{"Type":2,"Docked":true},{"Type":3,"Docked":false}],"Flagship":{"Type":7,"Docked":true}})");
}

TEST(JsonMigrationObject, AViewOfWhatIsGoneSaysSo) {
  JsonMigrationObject root(R"({"Ships": [{}, {}, {}, {}]})");
  const auto ships = root["Ships"].AsList();
  // One of four ships stays, so the views of the second and the fourth have nothing left to show
  // and throw when read.
  root.Set("Ships", std::vector{ships[0]});
  EXPECT_THROW(ships[1].ToString(), PropertyDoesNotExistMigrationException);
  EXPECT_THROW(ships[3].ToString(), PropertyDoesNotExistMigrationException);
}

TEST(JsonMigrationObject, KnowsNullFromNothing) {
  const JsonMigrationObject root(R"({"N": null, "O": {"x": 1}, "I": 5})");
  EXPECT_TRUE(root.Exists("N"));
  EXPECT_TRUE(root.IsNull("N"));
  EXPECT_FALSE(root.IsNull("Missing"));
  EXPECT_FALSE(root.GetObject("N"));
  EXPECT_EQ(root.GetObject("O")->Get<int>("x"), 1);
  // GetObject returns nothing for null, but throws for a number and for a missing name alike.
  for (const auto& [name, instance] : {std::pair("I", "5"), {"Missing", ""}}) {
    try {
      root.GetObject(name);
      ADD_FAILURE() << name;
    } catch (const InvalidJsonTypeException& e) {
      EXPECT_EQ(e.what(), "Not an object nor null at property: " + std::string(name) + "\ninstance:\n" +
                              instance + "\n\nparent:\n" + root.ToString());
    }
  }
}

TEST(JsonMigrationObject, SaysWhatIsWrongAndChangesNothing) {
  JsonMigrationObject root(R"({"A": 1, "C": 2})");
  // Runs one call that must throw, then compares the message, the document inside the error and
  // the document itself, which must still have both members.
  const auto fails = [&](auto f, const std::string& message) {
    try {
      f();
      ADD_FAILURE() << "should fail: " << message;
    } catch (const MigrationException& e) {
      EXPECT_EQ(e.ToString(), message + "\n" + root.ToString());
      EXPECT_EQ(e.FailingMigrationObject(), root.ToString());
    }
    EXPECT_EQ(Compact(root), R"({"A":1,"C":2})");
  };
  const std::string missing = "MigrationFailure: Can't find property \"B\".";
  fails([&] { root.Set("B", 1); }, missing);
  fails([&] { root.Get<int>("B"); }, missing);
  fails([&] { root["B"]; }, missing);
  fails([&] { root.Remove("B"); }, missing);
  fails([&] { root.RenameProperty("B", "D"); }, missing);
  // The new name is taken by C, and renaming refuses rather than overwrite it.
  fails([&] { root.RenameProperty("A", "C"); }, "MigrationFailure: Property already exists \"C\".");

  EXPECT_THROW(JsonMigrationObject("[1]"), InvalidJsonTypeException);
  EXPECT_ANY_THROW(JsonMigrationObject("{\"A\": "));
  // Indexing a number still gives a view; the error comes once that view is used as an object or a
  // list.
  EXPECT_THROW(root["A"].Exists("x"), InvalidJsonTypeException);
  EXPECT_THROW(root["A"].AsList(), InvalidJsonTypeException);
  EXPECT_THROW(JsonMigrationObject(R"({"A": "x"})").Get<int>("A"), std::runtime_error);
}

}  // namespace
}  // namespace varnholt
