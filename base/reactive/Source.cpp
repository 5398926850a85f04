#include "base/reactive/Source.h"

namespace varnholt {

Source::~Source() {
  while (!_list.Alone()) {
    auto& l = At(_list.next);
    Drop(l);
    l.Dispose();
    l.Release();
  }
}

void Source::Keep(std::unique_ptr<AnyLater> value) {
  _untidy = true;
  _later.push_back(std::move(value));
}

void Source::Tidy() {
  _untidy = false;
  Settle();
  _later.clear();
  // First all of them leave, then their memory goes: a callback may own the lives of its neighbours.
  Link leaving;
  for (Link* i = _list.next; i != &_list;) {
    auto& l = At(i);
    i = i->next;
    if (!l.Ended()) continue;
    Drop(l);
    l.InSource::PutBefore(leaving);
  }
  while (!leaving.Alone()) {
    auto& l = At(leaving.next);
    l.InSource::Unlink();
    l.Release();
  }
}

}  // namespace varnholt
