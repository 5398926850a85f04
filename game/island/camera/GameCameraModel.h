#pragma once
#include <functional>
#include <set>

#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/input/EventSystem.h"
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"
#include "game/island/camera/GameCameraTouchModel.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Where the player looks at the island from, or at a battle. Fingers move it, unless a panel lies over the
// island; features ask it to look at something. It never leaves the bounds of the place.
class GameCameraModel final : public IInitializable {
 public:
  GameCameraModel(IDisposer& life, Stage& stage, Tweens& tweening, Scheduler& time,
                  const IDispatcher& dispatcher, const EventSystem& events,
                  const PanelManagementService& panels, const TutorialPersistence& tutorial);
  void Initialize() override;

  Vec2 Position() const { return _stage.CameraPosition(); }
  // Half the height that can be seen, in units of the island.
  const IReadOnlyReactiveProperty<float>& Zoom() const { return _zoom; }
  // What stands on the island and is scaled by it looks as large as the interface. It stays the same on a
  // screen that was resized; ZoomFor makes a zoom of it again.
  float InterfaceScale() const { return _zoom.Value() / ZoomFor(1); }
  float ZoomFor(float interfaceScale) const { return interfaceScale * _stage.Units().y / 2; }

  void SetBounds(const Rect& bounds);  // of the place where the player is
  // True counts only if all open panels leave part of the island free.
  void SetIsUserInputEnabled(bool enabled);
  void SetStaticMode(bool enabled) { _staticMode = enabled; }  // it takes no notice of fingers

  // Whether the player has it in view: nothing of the interface lies over the island there.
  IReadOnlyReactiveProperty<bool> Shows(const Node& place, IDisposer& life) const;
  // Brings it to the middle of what lies free above the restricted areas.
  void LookAt(const Node& place) { MoveTo(place.ToCanvas().at); }
  // Moves there if the player touches a restricted area: what was chosen on a panel should be seen beside it.
  void MakeSureIsVisible(Vec2 position);
  // Parts of the interface over which fingers don't mean the island, while they can be seen.
  void AddRestrictArea(const Node& area) { _restrictedAreas.insert(&area); }
  void RemoveRestrictArea(const Node& area) { _restrictedAreas.erase(&area); }

  void SetPositionAndZoom(Vec2 position, float zoom);
  void GoHome();  // to where each game begins
  void TweenTo(Vec2 position, float zoom, float seconds, Ease ease, bool clampToIsland);

 private:
  CameraPosition Home() const;
  void Update();
  void Fit();
  void MoveTo(Vec2 place);
  void Travel(std::function<Vec2()> target, float zoom, float seconds, Ease ease, bool clamp);
  bool IsRestricted(Vec2 pixels) const;
  float RestrictedShare() const;
  GameCameraTouchModel::Zooms Zooms() const;
  CameraPosition Now() const { return {_stage.CameraPosition(), _stage.CameraSize()}; }
  void Look(const CameraPosition& camera, bool clamp);
  void Show(const CameraPosition& camera, bool clamp);

  IDisposer& _life;
  Stage& _stage;
  Tweens& _tweening;
  Scheduler& _time;
  const IDispatcher& _dispatcher;
  const EventSystem& _events;
  const PanelManagementService& _panels;
  const TutorialPersistence& _tutorial;
  GameCameraTouchModel _fingers;
  SerialDisposable _way;
  ReactiveProperty<float> _zoom;
  std::set<const Node*> _restrictedAreas;
  Rect _bounds;
  Vec2 _screen;           // that it was fitted to
  Vec2 _chosen;           // what the player looked at: a screen may be too large to show it in the middle
  float _chosenZoom = 1;  // an InterfaceScale
  TimeSpan _lastFrame;
  float _wheel = 0;  // steps that are still to come
  bool _userInput = true, _staticMode = false;
};

}  // namespace varnholt
