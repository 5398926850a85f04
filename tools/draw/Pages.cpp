#include "tools/draw/Pages.h"

#include <algorithm>
#include <atomic>
#include <exception>
#include <fmt/format.h>
#include <fstream>
#include <memory>
#include <mutex>
#include <numeric>
#include <set>
#include <thread>

#include "tools/draw/Drawing.h"

namespace varnholt::draw {
namespace {

namespace fs = std::filesystem;

constexpr int kPage = 2048, kGap = 2, kAlone = 1400;

struct Page {
  int width = 0, height = 0;
  std::vector<std::size_t> pictures;
  std::string marks, file;
  Pixels pixels = {};
  std::atomic<std::size_t> missing = 0;
};

// All cores do the work, in this order. The first failure ends it.
template <class Work>
void ForAll(const std::vector<std::size_t>& order, const Work& work) {
  std::atomic<std::size_t> next = 0;
  std::exception_ptr error;
  std::mutex lock;
  {
    std::vector<std::jthread> workers;
    for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
      workers.emplace_back([&] {
        for (std::size_t at; (at = next++) < order.size();) try {
            work(order[at]);
          } catch (...) {
            next = order.size();
            const std::lock_guard guard(lock);
            if (!error) error = std::current_exception();
          }
      });
  }
  if (error) std::rethrow_exception(error);
}

std::vector<std::size_t> UpTo(std::size_t count) {
  std::vector<std::size_t> order(count);
  std::iota(order.begin(), order.end(), 0);
  return order;
}

std::string Listed(const std::vector<Picture>& pictures, const std::vector<Drawing>& drawings,
                   const std::vector<Place>& places, const std::vector<Page>& pages) {
  std::string text = "{\"pages\": [";
  for (const Page& page : pages)
    text += fmt::format("{}\"{}\"", &page == &pages.front() ? "" : ", ", page.file);
  text += "],\n\"sprites\": {";
  for (std::size_t i = 0; i < pictures.size(); ++i) {
    const Picture& p = pictures[i];
    const Picture::Border& b = p.border;
    text += fmt::format(
        "{}\n  \"{}\": {{\"page\": {}, \"x\": {}, \"y\": {}, \"w\": {}, \"h\": {}, \"scale\": {}, "
        "\"pivot\": [{:.5}, {:.5}], \"border\": [{}, {}, {}, {}]}}",
        i ? "," : "", p.name, places[i].page, places[i].x, places[i].y, drawings[i].width, drawings[i].height,
        p.scale, -p.left / p.width, 1 + p.top / p.height, b.left, b.bottom, b.right, b.top);
  }
  return text + "\n}}\n";
}

void RemoveOthers(const fs::path& folder, const std::set<std::string>& kept) {
  std::vector<fs::path> old;
  for (const auto& file : fs::directory_iterator(folder))
    if (file.path().extension() == ".png" && !kept.contains(file.path().filename())) old.push_back(file);
  for (const fs::path& file : old) fs::remove(file);
}

}  // namespace

std::vector<Place> Pack(const std::vector<Size>& pictures) {
  std::vector<std::size_t> order = UpTo(pictures.size());
  std::stable_sort(order.begin(), order.end(),
                   [&](std::size_t a, std::size_t b) { return pictures[a].height > pictures[b].height; });
  std::vector<Place> places(pictures.size());
  int x = 0, y = 0, row = 0, page = -1, pages = 0;
  for (const std::size_t i : order) {
    const auto [width, height] = pictures[i];
    if (width > kAlone || height > kPage) {
      places[i] = {pages++, 0, 0};
      continue;
    }
    if (page >= 0 && x + width > kPage) {
      x = 0;
      y += row + kGap;
      row = 0;
    }
    if (page < 0 || y + height > kPage) {
      page = pages++;
      x = y = row = 0;
    }
    places[i] = {page, x, y};
    x += width + kGap;
    row = std::max(row, height);
  }
  return places;
}

void WritePages(const std::vector<Picture>& pictures, const fs::path& folder) {
  const fs::path painted = folder / "painted";
  fs::create_directories(painted);
  std::vector<std::unique_ptr<Drawing>> made(pictures.size());
  ForAll(UpTo(pictures.size()), [&](std::size_t i) { made[i] = std::make_unique<Drawing>(pictures[i]); });
  std::vector<Drawing> drawings;
  std::vector<Size> sizes;
  for (auto& drawing : made) {
    sizes.push_back({drawing->width, drawing->height});
    drawings.push_back(std::move(*drawing));
  }

  const std::vector<Place> places = Pack(sizes);
  int count = 0;
  for (const Place& place : places) count = std::max(count, place.page + 1);
  std::vector<Page> pages(static_cast<std::size_t>(count));
  for (std::size_t i = 0; i < pictures.size(); ++i) {
    Page& page = pages[std::size_t(places[i].page)];
    page.width = std::max(page.width, places[i].x + sizes[i].width);
    page.height = std::max(page.height, places[i].y + sizes[i].height);
    page.pictures.push_back(i);
    page.marks += fmt::format("{} {} {} ", places[i].x, places[i].y, drawings[i].mark);
  }

  std::vector<std::size_t> order;
  std::set<std::string> kept, keptPainted;
  for (Page& page : pages) {
    page.file = "page-" + Mark(page.marks) + ".png";
    kept.insert(page.file);
    if (page.pictures.size() > 1)
      for (const std::size_t i : page.pictures) keptPainted.insert(drawings[i].mark + ".png");
    if (fs::exists(folder / page.file)) continue;
    page.pixels = Pixels(page.width, page.height);
    page.missing = page.pictures.size();
    order.insert(order.end(), page.pictures.begin(), page.pictures.end());
  }
  std::stable_sort(order.begin(), order.end(), [&](std::size_t a, std::size_t b) {
    return sizes[a].width * sizes[a].height > sizes[b].width * sizes[b].height;
  });
  ForAll(order, [&](std::size_t i) {
    Page& page = pages[std::size_t(places[i].page)];
    const fs::path file = painted / (drawings[i].mark + ".png");
    const bool before = fs::exists(file);
    const Pixels pixels = before ? Pixels::Load(file) : drawings[i].Paint();
    if (!before && page.pictures.size() > 1) pixels.Save(file);
    page.pixels.Put(pixels, places[i].x, places[i].y);
    if (--page.missing == 0) page.pixels.Save(folder / page.file);
  });

  const std::string list = Listed(pictures, drawings, places, pages);
  std::ofstream(folder / "sprites.json", std::ios::binary) << list;
  RemoveOthers(folder, kept);
  RemoveOthers(painted, keptPainted);
}

}  // namespace varnholt::draw
