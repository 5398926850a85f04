#pragma once
#include <algorithm>
#include <type_traits>
#include <vector>

#include "base/container/IInitializable.h"
#include "base/reactive/Disposer.h"
#include "base/text/EnumHelper.h"
#include "game/cheats/CheatOption.h"

namespace varnholt {

class CheatConsole;

// What testers can do with one feature. Its constructor reads like a list:
//
//   Category("Boost");
//   Number("Factor", _factor, {.least = 1});
//   Key("AddBoost", [this] { _boosts.AddBoostTime(60, _factor); });
//
// It needs a line in CheatsInstaller.cpp, and is in the console for as long as its savegame is played.
class AbstractCheatContainer : public IInitializable {
 public:
  AbstractCheatContainer(IDisposer& life, CheatConsole& console) : _life(life), _console(console) {}
  AbstractCheatContainer(const AbstractCheatContainer&) = delete;
  void Initialize() final;

  const std::vector<CheatOption>& Options() const { return _options; }

 protected:
  using Range = CheatOption::Range;

  void Category(std::string category) { _category = std::move(category); }  // of all that follow

  // A value is either a member, or what reads and what writes it.
  template <class Read, class Write>
  void Number(const char* name, Read read, Write write, Range range = {}) {
    using T = std::invoke_result_t<Read>;
    CheatOption& option = Add(CheatOption::Kind::Number, name);
    option.read = [read] { return CheatOption::TextOf(static_cast<double>(read())); };
    option.write = [write](const std::string& text) { write(static_cast<T>(CheatOption::NumberOf(text))); };
    option.whole = std::is_integral_v<T>;
    range.least = std::max(range.least, static_cast<double>(std::numeric_limits<T>::lowest()));
    range.most = std::min(range.most, static_cast<double>(std::numeric_limits<T>::max()));
    option.range = range;
  }
  template <class T>
  requires std::is_arithmetic_v<T>
  void Number(const char* name, T& value, const Range& range = {}) {
    Number(
        name, [&value] { return value; }, [&value](T changed) { value = changed; }, range);
  }
  template <class E>
  void Choice(const char* name, E& value) {
    CheatOption& option = Add(CheatOption::Kind::Choice, name);
    for (const auto& entry : EnumHelper<E>::Iterator) option.choices.emplace_back(entry.name);
    option.read = [&value] { return EnumHelper<E>::NameOf(value); };
    option.write = [&value](const std::string& chosen) { value = *EnumHelper<E>::Parse(chosen); };
  }
  // The number of something that there is, such as a type of ship.
  void Id(const char* name, std::int32_t& value, const std::vector<std::int32_t>& known);
  void Switch(const char* name, Fn<bool()> read, Fn<void(bool on)> write);
  void Text(const char* name, std::string& value);
  void Value(const char* name, Fn<std::string()> read);  // only to read
  void Key(const char* name, Fn<void()> press) { Key(name, "", std::move(press)); }
  void Key(const char* name, const char* label, Fn<void()> press);

 private:
  CheatOption& Add(CheatOption::Kind kind, const char* name);

  IDisposer& _life;
  CheatConsole& _console;
  std::string _category;
  std::vector<CheatOption> _options;
};

}  // namespace varnholt
