#pragma once

namespace varnholt {

class Context;

void InstallReviewSheet(Context& root);
void InstallOpinion(Context& game);

}  // namespace varnholt
