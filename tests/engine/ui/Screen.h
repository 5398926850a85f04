#pragma once
#include <filesystem>
#include <gtest/gtest.h>
#include <map>

#include "engine/audio/AudioPlayer.h"
#include "engine/loop/Engine.h"
#include "engine/storage/Files.h"
#include "engine/text/Letters.h"
#include "engine/text/Texts.h"
#include "engine/ui/Toolkit.h"
#include "engine/views/Styles.h"
#include "tests/support/TestFolder.h"

namespace varnholt {

// A screen to put an interface on, and fingers to touch it with. One unit is one pixel. Its one picture is
// "wood".
class Screen : public testing::Test, private ISprites {
 protected:
  std::filesystem::path Write(const std::string& name, const std::string& text) {
    const auto file = _files / name;
    create_directories(file.parent_path());
    WriteFile(file, text);
    // A layout is read again when it is younger, and a disk's clock may tick only every few milliseconds.
    last_write_time(file, last_write_time(file) + std::chrono::seconds(++_written));
    return file;
  }

  // A rectangle with its middle at a point, counted from the middle of the screen.
  template <class T, class... A>
  T& Put(Node& parent, const std::string& name, Vec2 at, Vec2 size, A&&... a) {
    Node& node = parent.AddChild(name);
    node.SetPosition(at);
    node.SetSize(size);
    return node.Add<T>(std::forward<A>(a)...);
  }

  void Frames(int count) {
    for (int i = 0; i < count; ++i) _engine.Frame(1.0 / 60);
  }
  static Vec2 Pixel(Vec2 fromMiddle) { return Stage::kReference * 0.5f + fromMiddle; }
  void Down(Vec2 at, int finger = 0) { _engine.events.Down(finger, Pixel(at)); }
  void Move(Vec2 at, int finger = 0) { _engine.events.Move(finger, Pixel(at), 1.0 / 60); }
  void Up(Vec2 at, int finger = 0) { _engine.events.Up(finger, Pixel(at)); }
  void Tap(Vec2 at) {
    Down(at);
    Up(at);
    Frames(1);
  }

  const Sprite& Find(std::string_view) const override { return _wood; }
  bool Has(std::string_view name) const override { return name == "wood"; }

  const TestFolder _files;
  int _written = 0;
  Engine _engine{[] { return DateTime(); }};
  Canvas& _canvas = _engine.stage.AddCanvas("Panels", SortingLayer::Panels);
  Node& _root = _canvas.Root();
  Sprite _wood{"wood", 0, {{0, 0}, {100, 60}}, {100, 60}, {0.5f, 0.5f}, {}};
  Letters _letters{*this};
  Styles _styles{Write("views/styles.xml", R"(<Styles>
    <Text name="label" size="30"/>
    <Color name="gain" value="#2A6E1C"/>
    <Button name="buy" sprite="wood" size="416 160"/></Styles>)")};
  Texts _texts{(Write("texts/en.csv", "Term,Text\nGreeting,Ahoy\n"),
                Write("texts/de.csv", "Term,Text\nGreeting,Moin\n"))
                   .parent_path()};
  AudioPlayer _audio;
  Toolkit _toolkit{_letters, _styles, _texts, _engine, _audio};
};

}  // namespace varnholt
