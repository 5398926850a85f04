#pragma once

namespace varnholt {

class Context;

void InstallNews(Context& game);

}  // namespace varnholt
