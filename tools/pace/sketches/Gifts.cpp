/*
 * Hands the player income that doesn't come from trips, on a clock of seconds passed in as now.
 * BeginSession must come first in each session: it credits the energy grown during the absence,
 * restarts the piles, then takes the calendar gift and pays finished missions. During play
 * GrowEnergy, PlayBoostCard and CollectPile are asked again and again, and the last two do at most
 * one thing per call. The number of docks decides when the calendar and the boost cards open.
 */
#include "tools/pace/sketches/Gifts.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>

#include "base/random/IRandomRangeProvider.h"
#include "game/boosts/BoostPersistence.h"
#include "game/chests/ShipPartsChestModel.h"
#include "game/docks/DocksPoolPersistence.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/EnergyPersistence.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/fleet/FleetProductionModel.h"

namespace varnholt::pace::sketches {
namespace {

constexpr std::int32_t kSmallChest = 3000, kChest = 3001;
constexpr double kEnergyCap = 30, kEnergyGrowsIn = 300;

// Bought for gold, each doubles what ships bring home for a while.
struct BoostCard {
  double price, seconds, rest;
};
constexpr BoostCard kBoostCards[] = {
    {2e4, 120, 7200}, {2e7, 120, 7200}, {2e10, 180, 7200}, {2e13, 180, 7200}, {2e16, 240, 7200}};

// Worth so many seconds of the fleet's work, and back after some time.
struct Pile {
  double worth, rest;
};
constexpr Pile kPiles[] = {{15, 90}, {45, 420}};

}  // namespace

std::size_t Gifts::Docks() {
  return static_cast<std::size_t>(_world.Get<DocksPoolPersistence>().DocksCount().Value());
}
void Gifts::OpenChest(std::int32_t chest) { _world.Get<ShipPartsChestModel>().GiveChest(chest); }

// After 1000 seconds away floor(1000 / 300) = 3 energy is added, or less if the cap is nearer; the
// remaining 100 seconds are dropped. Energy already above the cap is left alone, since room is
// then 0. Piles count from now, so the first can be collected after 90 seconds.
void Gifts::BeginSession(double now, const Battles& battles) {
  auto& energy = _world.Get<EnergyPersistence>();
  const double room = std::max(0., kEnergyCap - energy.Amount().Value());
  energy.Add(std::min(room, std::floor((now - _grown) / kEnergyGrowsIn)));
  _grown = now;
  _piles.fill(now);
  TakeFromCalendar(now);
  FinishMissions(battles);
}

// Adds one at most per call. The clock restarts even when energy is full, so time spent at the cap
// isn't saved up for later.
void Gifts::GrowEnergy(double now) {
  if (now < _grown + kEnergyGrowsIn) return;
  _grown = now;
  auto& energy = _world.Get<EnergyPersistence>();
  if (!energy.CanBuy(kEnergyCap)) energy.Add(1);
}

void Gifts::TakeFromCalendar(double now) {
  // Time 0 is nine in the morning, so nine hours are added to let the day change at midnight:
  // 54000 seconds, 15 hours in, give exactly day 1.
  const auto day = static_cast<std::int32_t>((now + 9 * 3600) / 86400);
  // The docks are checked first, so that _day stays untouched before the third dock and the gift
  // can still be taken on the day it is bought.
  if (Docks() < 3 || std::exchange(_day, day) == day) return;
  switch (_gifts++ % 7) {
    case 0:
    case 4:
      return OpenChest(kSmallChest);
    case 1:
      return _world.Get<EnergyPersistence>().Add(10);
    case 2:
      return _world.Get<CashPersistence>().Add(360 *
                                               _world.Get<FleetProductionModel>().BaseProduction().Value());
    case 3:
      return _world.Get<SuperCashPersistence>().Add(15);
    case 5:
      return _world.Get<EnergyPersistence>().Add(15);
    default:
      return OpenChest(kChest);
  }
}

void Gifts::FinishMissions(const Battles& battles) {
  if (battles.Won() == 0) return;
  // Pays every step reached since the last call, not just one, up to 20 in each line. The goals
  // start at 10000 gold, 5 docks, saga level 5 and 10 battles; the battles go on with 30 and 60.
  const auto advance = [this](std::size_t line, double reached, auto goal, auto reward) {
    while (_missions[line] < 20 && reached >= goal(_missions[line] + 1)) {
      ++_missions[line];
      reward();
    }
  };
  advance(
      0, _world.Get<StatisticsPersistence>().GoldEarnedLifetime().Value(),
      [](int step) { return std::pow(10., step + 3); },
      [this] { _world.Get<SuperCashPersistence>().Add(10); });
  advance(
      1, static_cast<double>(Docks()), [](int step) { return step + 4.; },
      [this] { OpenChest(kSmallChest); });
  advance(
      2, battles.Won(), [](int step) { return 5. * step; },
      [this] { _world.Get<CaptainCashPersistence>().Add(25); });
  advance(
      3, battles.Fought(), [](int step) { return 5. * step * (step + 1); },
      [this] { _world.Get<EnergyPersistence>().Add(10); });
}

void Gifts::FinishDailyMissions(std::int32_t count) {
  auto& gems = _world.Get<SuperCashPersistence>();
  while (count-- > 0) {
    switch (_world.Get<IRandomRangeProvider>().Range(0, 4)) {
      case 0:
        OpenChest(kSmallChest);
        break;
      case 1:
        _world.Get<EnergyPersistence>().Add(10);
        break;
      case 2:
        _world.Get<CaptainCashPersistence>().Add(25);
        break;
      default:
        gems.Add(5);
    }
  }
  // Turns all gems into chests, also those from the calendar and other missions: 130 buy two and
  // leave 10.
  for (constexpr double price = 60; gems.CanBuy(price);) {
    gems.Deduct(price);
    OpenChest(kChest);
  }
}

// A card is bought when it costs no more than 300 seconds of income, so the first one, at 20000,
// needs about 67 a second. It is ready at once, but played by a later call. After playing, the
// first card comes back in 120 + 7200 = 7320 seconds; a card that is resting or too dear doesn't
// hold up the next ones.
double Gifts::PlayBoostCard(double now, double income) {
  if (Docks() < 5) return 0;
  auto& cash = _world.Get<CashPersistence>();
  for (std::size_t i = 0; i < std::size(kBoostCards); ++i) {
    const BoostCard& card = kBoostCards[i];
    const auto owned = _boostCards.find(i);
    if (owned == _boostCards.end()) {
      if (!cash.CanBuy(card.price) || income * 300 < card.price) continue;
      cash.Deduct(card.price);
      _boostCards[i] = now;
      _diary.New(Diary::Feature, fmt::format("boost card {}", i + 1));
      return 3;
    }
    if (now < owned->second) continue;
    owned->second = now + card.seconds + card.rest;
    _world.Get<BoostPersistence>().AddBoostTime(static_cast<std::int64_t>(card.seconds), 2);
    return 2;
  }
  return 0;
}

double Gifts::CollectPile(double now) {
  for (std::size_t i = 0; i < _piles.size(); ++i) {
    if (now < _piles[i] + kPiles[i].rest) continue;
    _piles[i] = now;
    const double income = _world.Get<FleetProductionModel>().Production().Value();
    // A small fleet still gets 10 gold. From an income of 10 on the pile follows it: 20 a second
    // makes 300 from the first pile and 900 from the second.
    _world.Get<CashPersistence>().Add(income < 10 ? 10 : std::floor(income * kPiles[i].worth));
    return 1;
  }
  return 0;
}

}  // namespace varnholt::pace::sketches
