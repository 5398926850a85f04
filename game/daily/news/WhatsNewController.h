#pragma once
#include "game/daily/news/NewsTexts.h"
#include "game/daily/news/WhatsNewPanelView.h"
#include "game/daily/news/WhatsNewRepository.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

// Tells a returning player what is new. Whoever closes the panel has seen all of it.
class WhatsNewController final : public PanelController<WhatsNewPanelView> {
 public:
  WhatsNewController(IDisposer& life, const Lazy<WhatsNewPanelView>& view, const PanelFramework& framework,
                     WhatsNewRepository& news, const NewsTexts& texts, PanelQueue& queue)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _news(news),
        _texts(texts),
        _queue(queue) {}
  void Initialize() override {
    if (_news.NewUpdates().empty()) return;
    OnClosed().Subscribe(_life, [this] { _news.MarkAllUpdatesAsSeen(); });
    _queue.Add([this] { Open(); });
  }

 private:
  void InitializeView() override {
    for (const WhatsNewUpdateEntity& update : _news.NewUpdates()) {
      const Node& page = View().AddPage(update.Picture);
      _texts.Language().Subscribe(_life, [this, &update, &page] {
        WhatsNewPanelView::SetTexts(page, _texts.Version(update.Version), _texts.Get(update.Header),
                                    _texts.Lines(update.Lines));
      });
    }
    View().SetScrollButtonsActive(_news.NewUpdates().size() > 1);
    View().ScrollLeftButton().OnClickAsObservable().Subscribe(_life, [this] { View().TurnPage(-1); });
    View().ScrollRightButton().OnClickAsObservable().Subscribe(_life, [this] { View().TurnPage(1); });
    View().DoneButton().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }

  WhatsNewRepository& _news;
  const NewsTexts& _texts;
  PanelQueue& _queue;
};

}  // namespace varnholt
