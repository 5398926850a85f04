#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/scene/Canvas.h"

namespace varnholt {

// Everything that can be seen: the canvases, back to front, and how they fit the screen.
// Interfaces are made for 1080 × 1920 units. Taller screens show more of them, wider ones leave room at the
// sides.
class Stage {
 public:
  static constexpr Vec2 kReference{1080, 1920};

  Stage();
  Canvas& AddCanvas(std::string name, SortingLayer layer, std::int32_t order = 0);
  Canvas& AddWorld(std::string name, std::int32_t order = 0);  // seen through the camera
  void Remove(Canvas& canvas);
  const std::vector<Canvas*>& Canvases() const { return _ordered; }

  void Resize(Vec2 pixels);
  Vec2 Pixels() const { return _pixels; }
  Vec2 Units() const { return _units; }  // of an interface that fills the screen
  float PixelsPerUnit() const { return _pixels.y / _units.y; }

  // The camera's place in the world, and half the height that it sees.
  void Look(Vec2 at, float halfHeight);
  Vec2 CameraPosition() const { return _camera; }
  float CameraSize() const { return _halfHeight; }

  // The first with that name or path on any canvas, front to back; null when there is none.
  Node* Find(std::string_view path) const;

  void Update(float seconds);
  void LateUpdate(float seconds);
  void EndFrame();
  void DrawAnew();

 private:
  struct Entry {
    std::unique_ptr<Canvas> canvas;
    bool world;
  };
  void Add(std::unique_ptr<Canvas> canvas, bool world);
  void Fit(const Entry& entry);

  std::vector<Entry> _entries;
  std::vector<Canvas*> _ordered;
  Vec2 _pixels = kReference, _units = kReference, _camera;
  float _halfHeight = kReference.y / 2;
};

}  // namespace varnholt
