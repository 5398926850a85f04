#pragma once
#include <string>

#include "engine/audio/AudioPlayer.h"
#include "engine/scene/Node.h"
#include "engine/ui/ReactiveButton.h"

namespace varnholt {

// Lets a button be heard; a locked one sounds duller.
class ButtonSound final : public Component {
 public:
  ButtonSound(const Toolkit& tools, std::string name) : _audio(tools.audio), _name(std::move(name)) {}
  void OnAdded() override {  // the node has its ReactiveButton by then
    Owner().Get<ReactiveButton>()->OnClickInteractable().Subscribe(
        Owner().Life(), [this](bool can) { _audio.PlaySfx(can ? _name : "locked"); });
  }

 private:
  AudioPlayer& _audio;
  const std::string _name;
};

}  // namespace varnholt
