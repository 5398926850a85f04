#pragma once
#include <SDL.h>
#include <array>

namespace varnholt {

// Draws a turned picture without a graphics card, in as many parts as SDL can bear: it counts in 32 bits, and
// where a large picture lies far out on its page it would read beside it.
void DrawTurned(SDL_Renderer& sdl, SDL_Texture* page, const std::array<SDL_Vertex, 4>& corners);

}  // namespace varnholt
