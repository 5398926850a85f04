#include "game/daily/treasures/BoostCardModel.h"

#include "base/reactive/Merge.h"
#include "game/balance/RewardItem.h"
#include "game/balance/RewardType.h"
#include "game/reports/analytics/AnalyticsKeys.h"

namespace varnholt {
namespace {

IReadOnlyReactiveProperty<bool> CanPay(const BoostCardsMapping& card, IDisposer& life,
                                       const BoostCardModel::Surroundings& around) {
  const auto enough = [&](const CurrencyPersistence& purse) {
    return ToProperty(purse.Amount().Select([cost = card.Cost](double amount) { return amount >= cost; }),
                      life);
  };
  switch (card.BoostCardUnlockType) {
    case BoostCardsUnlockType::Cash:
      return enough(around.Cash);
    case BoostCardsUnlockType::SuperCash:
      return enough(around.SuperCash);
    default:
      return ReactiveProperty(true);  // it is paid with a video
  }
}

}  // namespace

BoostCardModel::BoostCardModel(const BoostCardsMapping& card, IDisposer& life, const Surroundings& around)
    : _card(card),
      _life(life),
      _around(around),
      _canBuy(CanPay(card, life, around)),
      _timer(around.Time, around.Dispatcher, life),
      _untilNext(life) {
  const auto& owned = around.OwnCards.AcquiredBoostCards();
  owned.ObserveCountChanged(true)
      .Where([&owned, id = card.Id](std::int32_t) { return owned.Contains(id); })
      .First()
      .Subscribe(life, [this] { Follow(); });
}

void BoostCardModel::Follow() {
  MergeAsUnit(_around.OwnCards.GetLastActivatedTime(_card.Id), _around.Dispatcher.OnApplicationPauseLeave())
      .Subscribe(_life, [this] { Update(); });
}

// Whatever the state, it follows from when the treasure was last played.
void BoostCardModel::Update() {
  const DateTime now = _around.Time.UtcNow();
  const DateTime begin = _around.OwnCards.GetLastActivatedTime(_card.Id).Value();
  const DateTime asleep = begin + TimeSpan::FromSeconds(_card.BoostDuration);
  const DateTime awake = asleep + TimeSpan::FromSeconds(_card.CooldownDuration);
  _untilNext.Reset();
  if (now >= awake) return _state.Set(BoostCardStateType::Ready);
  _timer.StartFromNow(now < asleep ? asleep : awake);
  _state.Set(now < asleep ? BoostCardStateType::Active : BoostCardStateType::OnCoolDown);
  _timer.IsExpired().IfTrue().First().Subscribe(_untilNext, [this] { Update(); });
}

void BoostCardModel::Acquire() {
  if (_state.Value() != BoostCardStateType::NotAcquired)
    return _around.Log.Error("Trying to acquire already acquired BoostCard");
  if (!Pay()) return _around.Log.Error("Trying to Acquire BoostCard without funds");
  _around.OwnCards.AcquireBoostCard(_card.Id);
  _acquired.OnNext();
}

bool BoostCardModel::Pay() {
  if (!_canBuy.Value()) return false;
  if (_card.BoostCardUnlockType == BoostCardsUnlockType::Cash) {
    _around.Cash.Deduct(_card.Cost);
  } else if (_card.BoostCardUnlockType == BoostCardsUnlockType::SuperCash) {
    _around.SuperCash.Deduct(_card.Cost);
    _around.Diary.LogSupercashSpent({RewardType::Artifact, _card.Id, 1}, _card.Cost,
                                    AnalyticsKeys::ArtifactsBought);
  }
  return true;
}

void BoostCardModel::Activate() {
  if (_state.Value() != BoostCardStateType::Ready)
    return _around.Log.Error("Trying to activate BoostCard not ready funds");
  _around.TimedBoosts.AddBoostTime(_card.BoostDuration, _card.BoostMultiplier);
  _around.OwnCards.SetBoostCardActivatedNow(_card.Id);
}

}  // namespace varnholt
