#pragma once
#include <string>
#include <vector>

namespace varnholt {

// Starts another program beside the game, without a shell: each word arrives as it is. False when there is no
// such program.
bool StartProgram(std::vector<std::string> words);

}  // namespace varnholt
