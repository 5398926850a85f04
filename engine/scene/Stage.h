#pragma once
#include <memory>
#include <string>
#include <string_view>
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
  // The same for a canvas that leaves with its owner. The stage must outlive it.
  Canvas& AddCanvas(IDisposer& owner, std::string name, SortingLayer layer, std::int32_t order = 0);
  Canvas& AddWorld(IDisposer& owner, std::string name, std::int32_t order = 0);
  void BringToFront(Canvas& canvas);  // of its layer
  void MoveTo(SortingLayer layer, Canvas& canvas);
  void Remove(Canvas& canvas);  // silent at once; memory goes at the end of the frame
  bool IsWorld(const Canvas& canvas) const;
  const std::vector<Canvas*>& Canvases() const { return _ordered; }

  void Resize(Vec2 pixels);
  Vec2 Pixels() const { return _pixels; }
  Vec2 Units() const { return _units; }  // of an interface that fills the screen
  float PixelsPerUnit() const { return _pixels.y / _units.y; }

  // What notches, cameras and round corners leave free, in pixels from each side of the screen.
  struct Insets {
    float left = 0, bottom = 0, right = 0, top = 0;
    bool operator==(const Insets&) const = default;
  };
  const Insets& Unsafe() const { return _unsafe; }
  void SetUnsafe(const Insets& pixels) { _unsafe = pixels; }

  // The camera's place in the world, and half the height that it sees.
  void Look(Vec2 at, float halfHeight);
  Vec2 CameraPosition() const { return _camera; }
  float CameraSize() const { return _halfHeight; }
  Vec2 ToWorld(Vec2 pixels) const;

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
  void PutInOrder(Canvas& canvas);
  void Fit(const Entry& entry);

  Affine CameraToScreen() const;

  std::vector<Entry> _entries;
  std::vector<std::unique_ptr<Canvas>> _leaving;
  std::vector<Canvas*> _ordered;
  Vec2 _pixels = kReference, _units = kReference, _camera;
  Insets _unsafe;
  float _halfHeight = kReference.y / 2;
};

}  // namespace varnholt
