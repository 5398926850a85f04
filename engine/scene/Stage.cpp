#include "engine/scene/Stage.h"

#include <algorithm>

namespace varnholt {

Stage::Stage() = default;

Canvas& Stage::AddCanvas(std::string name, SortingLayer layer, std::int32_t order) {
  Add(std::make_unique<Canvas>(std::move(name), layer, order), false);
  return *_entries.back().canvas;
}

Canvas& Stage::AddWorld(std::string name, std::int32_t order) {
  Add(std::make_unique<Canvas>(std::move(name), SortingLayer::Default, order), true);
  return *_entries.back().canvas;
}

void Stage::Add(std::unique_ptr<Canvas> canvas, bool world) {
  _entries.push_back({std::move(canvas), world});
  Fit(_entries.back());
  Canvas* added = _entries.back().canvas.get();
  const auto behind = [](const Canvas* a, const Canvas* b) {
    return std::pair(a->Layer(), a->Order()) < std::pair(b->Layer(), b->Order());
  };
  _ordered.insert(std::upper_bound(_ordered.begin(), _ordered.end(), added, behind), added);
}

void Stage::Remove(Canvas& canvas) {
  std::erase(_ordered, &canvas);
  std::erase_if(_entries, [&](const Entry& entry) { return entry.canvas.get() == &canvas; });
}

void Stage::Resize(Vec2 pixels) {
  _pixels = pixels;
  const float narrower = std::max(1.f, kReference.x / kReference.y / (pixels.x / pixels.y));
  _units.y = kReference.y * narrower;
  _units.x = _units.y * pixels.x / pixels.y;
  for (const Entry& entry : _entries) Fit(entry);
}

void Stage::Look(Vec2 at, float halfHeight) {
  _camera = at;
  _halfHeight = halfHeight;
  for (const Entry& entry : _entries)
    if (entry.world) Fit(entry);
}

void Stage::Fit(const Entry& entry) {
  const float scale = entry.world ? _pixels.y / 2 / _halfHeight : PixelsPerUnit();
  const Vec2 middle = entry.world ? _camera : Vec2{};
  entry.canvas->SetToScreen(Affine::Placed(_pixels * 0.5f - middle * scale, 0, {scale, scale}));
  if (!entry.world) entry.canvas->Root().SetSize(_units);
}

Node* Stage::Find(std::string_view path) const {
  for (auto canvas = _ordered.rbegin(); canvas != _ordered.rend(); ++canvas) {
    Node& root = (*canvas)->Root();
    if (root.Name() == path) return &root;
    if (Node* found = root.Find(path)) return found;
  }
  return nullptr;
}

void Stage::Update(float seconds) {
  for (std::size_t i = 0; i < _ordered.size(); ++i) _ordered[i]->Update(seconds);
}
void Stage::LateUpdate(float seconds) {
  for (std::size_t i = 0; i < _ordered.size(); ++i) _ordered[i]->LateUpdate(seconds);
}
void Stage::EndFrame() {
  for (Canvas* canvas : _ordered) canvas->EndFrame();
}
void Stage::DrawAnew() {
  for (Canvas* canvas : _ordered) canvas->Root().MarkChanged();
}

}  // namespace varnholt
