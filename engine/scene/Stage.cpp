#include "engine/scene/Stage.h"

#include <algorithm>
#include <cmath>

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
  PutInOrder(*_entries.back().canvas);
}

void Stage::PutInOrder(Canvas& canvas) {
  const auto behind = [](const Canvas* a, const Canvas* b) {
    return std::pair(a->Layer(), a->Order()) < std::pair(b->Layer(), b->Order());
  };
  _ordered.insert(std::upper_bound(_ordered.begin(), _ordered.end(), &canvas, behind), &canvas);
}

void Stage::BringToFront(Canvas& canvas) {
  std::erase(_ordered, &canvas);
  PutInOrder(canvas);
}

void Stage::MoveTo(SortingLayer layer, Canvas& canvas) {
  if (canvas.Layer() == layer) return;
  canvas.SetLayer(layer);
  BringToFront(canvas);
}

Canvas& Stage::AddCanvas(IDisposer& owner, std::string name, SortingLayer layer, std::int32_t order) {
  Canvas& canvas = AddCanvas(std::move(name), layer, order);
  OnDisposal(owner, [this, &canvas] { Remove(canvas); });
  return canvas;
}

Canvas& Stage::AddWorld(IDisposer& owner, std::string name, std::int32_t order) {
  Canvas& canvas = AddWorld(std::move(name), order);
  OnDisposal(owner, [this, &canvas] { Remove(canvas); });
  return canvas;
}

void Stage::Remove(Canvas& canvas) {
  const auto entry = std::find_if(_entries.begin(), _entries.end(),
                                  [&](const Entry& e) { return e.canvas.get() == &canvas; });
  if (entry == _entries.end()) return;
  // The frame that runs may be in the middle of it.
  _leaving.push_back(std::move(entry->canvas));
  _entries.erase(entry);
  canvas.Root().Destroy();
}

bool Stage::IsWorld(const Canvas& canvas) const {
  return std::any_of(_entries.begin(), _entries.end(),
                     [&](const Entry& entry) { return entry.world && entry.canvas.get() == &canvas; });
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
  if (entry.world) {
    entry.canvas->SetToScreen(CameraToScreen());
    return;
  }
  entry.canvas->SetToScreen(Affine::Placed(_pixels * 0.5f, 0, {PixelsPerUnit(), PixelsPerUnit()}));
  entry.canvas->Root().SetSize(_units);
}

Affine Stage::CameraToScreen() const {
  const float scale = _pixels.y / 2 / _halfHeight;
  // By whole pixels, so that the picture of what stands still can move along.
  const Vec2 middle = _pixels * 0.5f - _camera * scale;
  return Affine::Placed({std::round(middle.x), std::round(middle.y)}, 0, {scale, scale});
}
Vec2 Stage::ToWorld(Vec2 pixels) const { return CameraToScreen().Inverse()(pixels); }

Node* Stage::Find(std::string_view path) const {
  for (auto canvas = _ordered.rbegin(); canvas != _ordered.rend(); ++canvas) {
    Node& root = (*canvas)->Root();
    if (root.Destroyed()) continue;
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
  if (!_leaving.empty()) {
    const auto gone = std::exchange(_leaving, {});
    for (auto& canvas : gone) std::erase(_ordered, canvas.get());
  }
  for (Canvas* canvas : _ordered) canvas->EndFrame();
}
void Stage::DrawAnew() {
  for (Canvas* canvas : _ordered) canvas->Root().MarkChanged();
}

}  // namespace varnholt
