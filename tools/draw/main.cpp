// Draws all pictures of the game and packs them into pages:  draw FOLDER
// One alone, to look at it:                                  draw --show NAME FILE.png
#include <algorithm>
#include <atomic>
#include <cmath>
#include <exception>
#include <fmt/format.h>
#include <fstream>
#include <iostream>
#include <thread>

#include "tools/draw/Pictures.h"
#include "tools/draw/Pixels.h"

namespace varnholt::draw {
namespace {

Pixels Draw(const Picture& picture) {
  Sheet sheet;
  picture.draw(sheet);
  Pixels pixels =
      Render(sheet.Svg(picture.left, picture.top, picture.width, picture.height, picture.scale),
             int(std::ceil(picture.width * picture.scale)), int(std::ceil(picture.height * picture.scale)));
  pixels.SpreadEdges();
  return pixels;
}

std::vector<Pixels> DrawAll(const std::vector<Picture>& pictures) {
  std::vector<Pixels> drawn(pictures.size());
  std::atomic<std::size_t> next = 0;
  std::exception_ptr error;
  std::atomic<bool> failed = false;
  {
    std::vector<std::jthread> workers;
    for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
      workers.emplace_back([&] {
        for (std::size_t at; (at = next++) < pictures.size() && !failed;) try {
            drawn[at] = Draw(pictures[at]);
          } catch (const std::exception& e) {
            if (!failed.exchange(true))
              error = std::make_exception_ptr(std::runtime_error(pictures[at].name + ": " + e.what()));
          }
      });
  }
  if (error) std::rethrow_exception(error);
  return drawn;
}

struct Place {
  int page, x, y;
};

// Rows from the highest picture to the lowest. What fills most of a page gets one of its own.
std::vector<Place> Pack(const std::vector<Pixels>& drawn, std::vector<Pixels>& pages) {
  constexpr int kPage = 2048, kGap = 2;
  std::vector<std::size_t> order(drawn.size());
  for (std::size_t i = 0; i < order.size(); ++i) order[i] = i;
  std::stable_sort(order.begin(), order.end(),
                   [&](std::size_t a, std::size_t b) { return drawn[a].height > drawn[b].height; });
  std::vector<Place> places(drawn.size());
  int x = 0, y = 0, row = 0, page = -1;
  for (const std::size_t i : order) {
    const Pixels& picture = drawn[i];
    if (picture.width > 1400) {
      places[i] = {int(pages.size()), 0, 0};
      pages.push_back(picture);
      continue;
    }
    if (page >= 0 && x + picture.width > kPage) {
      x = 0;
      y += row + kGap;
      row = 0;
    }
    if (page < 0 || y + picture.height > kPage) {
      page = int(pages.size());
      pages.emplace_back(kPage, kPage);
      x = y = row = 0;
    }
    places[i] = {page, x, y};
    pages[std::size_t(page)].Put(picture, x, y);
    x += picture.width + kGap;
    row = std::max(row, picture.height);
  }
  return places;
}

void WriteAll(const std::filesystem::path& folder) {
  std::filesystem::create_directories(folder);
  const std::vector<Picture> pictures = AllPictures();
  const std::vector<Pixels> drawn = DrawAll(pictures);
  std::vector<Pixels> pages;
  const std::vector<Place> places = Pack(drawn, pages);
  {
    std::vector<std::jthread> workers;
    for (std::size_t i = 0; i < pages.size(); ++i)
      workers.emplace_back([&, i] { pages[i].Save(folder / fmt::format("page{}.png", i)); });
  }
  std::string pageNames, sprites;
  for (std::size_t i = 0; i < pages.size(); ++i)
    pageNames += fmt::format("{}\"page{}.png\"", i ? ", " : "", i);
  for (std::size_t i = 0; i < pictures.size(); ++i) {
    const Picture& p = pictures[i];
    const Picture::Border& b = p.border;
    sprites += fmt::format(
        "{}\n  \"{}\": {{\"page\": {}, \"x\": {}, \"y\": {}, \"w\": {}, \"h\": {}, \"scale\": {}, \"pivot\": "
        "[{:.5}, {:.5}], "
        "\"border\": [{}, {}, {}, {}]}}",
        i ? "," : "", p.name, places[i].page, places[i].x, places[i].y, drawn[i].width, drawn[i].height,
        p.scale, -p.left / p.width, 1 + p.top / p.height, b.left, b.bottom, b.right, b.top);
  }
  std::ofstream(folder / "sprites.json", std::ios::binary)
      << "{\"pages\": [" << pageNames << "],\n\"sprites\": {" << sprites << "\n}}\n";
}

void Show(const std::string& name, const std::filesystem::path& file) {
  for (const Picture& picture : AllPictures())
    if (picture.name == name) return Draw(picture).Save(file);
  throw std::runtime_error("there is no picture \"" + name + "\"");
}

}  // namespace
}  // namespace varnholt::draw

int main(int count, char** arguments) {
  const std::vector<std::string> words(arguments + 1, arguments + count);
  try {
    if (words.size() == 3 && words[0] == "--show") {
      varnholt::draw::Show(words[1], words[2]);
    } else if (words.size() == 1) {
      varnholt::draw::WriteAll(words[0]);
    } else {
      std::cerr << "Usage: draw FOLDER, or draw --show NAME FILE.png\n";
      return 2;
    }
  } catch (const std::exception& error) {
    std::cerr << "The pictures can't be drawn: " << error.what() << '\n';
    return 1;
  }
}
