/*
 * Turns terms and values into finished strings for the screen. A method either fetches a term's
 * text through Get or lets Say fill values into it, and icons, colours and <br> breaks are added
 * as markup on the way. Numbers and times go first through the small private helpers at the end of
 * the class, which fix how they are written. The static methods use no Texts and can be called
 * without an object; the others read from the Texts given at construction. The results are plain
 * strings that do not change afterwards, so whoever shows one must build it again when Language
 * changes.
 */
#pragma once
#include "base/logging/LogCalls.h"
#include "base/text/NumberFormatter.h"
#include "base/text/StringExtensions.h"
#include "base/text/TimeFormatter.h"
#include "engine/text/Texts.h"
#include "game/texts/DurationTexts.h"
#include "game/texts/InlineIcons.h"
#include "game/texts/ZQVColors.h"

namespace varnholt {

// What the game says, in the player's language: plain terms, and texts with values in them, such as amounts
// with their icons, times and prices.
class LocalizationKeys : public DurationTexts {
 public:
  using Text = std::string;
  // Keeps only a reference, so the Texts must outlive this object and any class derived from it.
  explicit LocalizationKeys(const Texts& texts) : _texts(texts) {}

  // Returns the term's text as it is. Say is the one that fills in values, so a term with
  // placeholders belongs there.
  Text Get(std::string_view term) const { return _texts.Get(term); }
  // Whoever keeps a text on screen listens to this and asks for the text again, since a string
  // already handed out stays in the old language.
  const IReadOnlyReactiveProperty<std::string>& Language() const { return _texts.Language(); }

  // Amounts
  static Text Cash(double amount) { return InlineIcons::Cash + (" " + Minify(amount)); }
  // An affordable price gets no colour markup at all and so takes the colour of the text around
  // it. Price, further down, colours both cases.
  static Text CashCost(double amount, bool canPay) {
    return canPay ? Cash(amount) : Colorize(Cash(amount), ZQVColors::TooDear);
  }
  // Each currency has its own number format: cash is minified, super cash has its own formatter,
  // and captain cash and energy go through LogText. The brackets join the space to the number
  // first, which makes a std::string, so the icon may be a plain C string without the sum becoming
  // pointer arithmetic.
  static Text SuperCash(double amount) {
    return InlineIcons::SuperCash + (" " + NumberFormatter::FormatSuperCash(amount));
  }
  static Text Energy(std::int32_t energy) { return InlineIcons::Energy + (" " + LogText(energy)); }
  static Text CaptainCash(double amount) { return InlineIcons::CaptainCash + (" " + LogText(amount)); }
  static Text CeilingMinifiedValue(double value);
  static Text HealthValue(double value) { return InlineIcons::Health + (" " + CeilingMinifiedValue(value)); }
  // Untranslated, with the x behind the number. XTimes is the translated counterpart, where the
  // term decides on the wording.
  static Text TimesX(double value) { return LogText(value) + "x"; }
  static Text PerCent(float chance, int decimals);  // halves go to the even digit
  static Text CaptainStars(std::int32_t currentStars, std::int32_t missingStars);
  Text PerSecond(double value) const { return Say("PerSecond", Minify(value)); }
  // Icon, space, then the translated PerSecond text around the minified value. GoldPerSecond
  // differs only in its icon.
  Text DpsValue(double value) const { return InlineIcons::Dps + (" " + PerSecond(value)); }
  Text GoldPerSecond(double amount) const { return InlineIcons::Cash + (" " + PerSecond(amount)); }
  Text Seconds(double seconds) const { return Minify(seconds) + Say("SecondsShort"); }
  Text XTimes(double value) const { return Say("XTimes", value); }
  Text XBoost(double times) const { return TimesX(times) + " " + Say("Boost"); }
  Text ExpGain(double gain) const { return "+" + Minify(gain) + " " + Say("Exp"); }
  // Both sides share one type T, so an int beside a double does not compile until one of them is
  // converted.
  template <class T>
  static Text XOutOfY(const T& x, const T& y) {
    return LogText(x) + "/" + LogText(y);
  }
  template <class T>
  Text XOutOfMax(const T& x) const {
    return LogText(x) + "/" + Say("Max");
  }
  Text XOutOfYExperience(double x, double y) const { return Minify(x) + "/" + Minify(y) + " " + Say("Exp"); }

  // Times
  static Text SailTime(double seconds, int units = 2) {
    return TimeFormatter::ConvertTimeToString(seconds, units, TimeFormatter::d, TimeFormatter::s);
  }
  static Text Clock(std::int64_t seconds) { return InlineIcons::Clock + (" " + LongTime(seconds)); }
  static Text ClockShort(std::int64_t seconds) { return InlineIcons::Clock + (" " + Time(seconds, 2)); }
  // Colours the time only; the caller adds the icon or the sentence around it.
  static Text NextEnergyRecharge(std::int64_t seconds) {
    return Colorize(LongTime(seconds), ZQVColors::Orange);
  }
  Text OfflineTime(std::int64_t seconds) const { return Say("OfflineTime", Time(seconds, 2)); }
  // Passes 1 for the units where the other callers of Time pass 2.
  Text IdleCashPanelMaxIdleTime(std::int64_t seconds) const {
    return Say("IdleCashPanelMaxIdleTime", Time(seconds, 1));
  }
  Text IdleCashGainedDescription(double multiplier) const {
    return Say("IdleCashGainedDescription", multiplier);
  }
  // Builds the text from inside out: XBoost makes the factor and the word for boost, ShortTime the
  // duration, and XForY joins them in the order that the language wants. The whole number becomes
  // a double on the way, which is exact for an int32.
  Text BoostRewardDescription(std::int64_t seconds, std::int32_t factor) const {
    return Say("XForY", XBoost(factor), ShortTime(seconds));
  }
  // Uses the same XForY term as BoostRewardDescription, but shows the bare factor in orange,
  // without the word for boost.
  Text BoostFactorFor(std::int64_t seconds, double factor) const {
    return Say("XForY", Colorize(TimesX(factor), ZQVColors::Orange), ShortTime(seconds));
  }

  // Ships
  Text Level(std::int32_t level) const { return Say("Level", level); }
  Text LevelShort(std::int32_t level) const { return Say("LevelShort", level); }
  Text ShipLevelShort(std::int32_t level) const { return Say("Ship") + "<br>" + LevelShort(level); }
  Text ShipLevelMilestoneProgress(std::int32_t level, std::int32_t nextMilestone) const {
    return Say("ShipLevelMilestoneProgress", level, nextMilestone);
  }
  Text AutomationNotUnlocked(std::int32_t level) const { return Say("AutomationNotUnlocked", level); }
  // The term says Ship where the method says Route, so look for ShipAutomationRewardDescription in
  // the texts.
  Text RouteAutomationRewardDescription(std::int32_t level) const {
    return Say("ShipAutomationRewardDescription", level);
  }
  // The price comes in already formatted and without an icon, because the ship parts icon is put
  // before it here.
  Text ShipSellingConfirmationDescription(const Text& price) const {
    return Say("ShipSellingConfirmationDescription", InlineIcons::ShipParts + (" " + price));
  }
  Text NoBoatsInInventory(const Text& shipSize) const { return Say("NoInventoryShipsOfSize", shipSize); }

  // Docks and the shipyard
  Text DockUnlockCondition(std::int32_t docks) const { return Say("DockUnlockCondition", docks); }
  Text DockBoughtRewardHeader(const Text& dock) const { return Say("DockBoughtRewardHeader", dock); }
  Text DockBoughtRewardDescription(const Text& shipSize) const {
    return Say("DockBoughtRewardDescription", shipSize);
  }
  Text DockBoughtRewardDescriptionWithChestBonus(const Text& inlineSprite) const;
  static Text NoFreeDock(double amount) { return "No free <br>dock<br>" + Cash(amount); }
  // The caller decides what is enough; the count alone does not tell. Both cases get a colour.
  static Text PartsOwned(std::int32_t parts, bool enough) {
    return Colorize(LogText(parts), enough ? ZQVColors::White : ZQVColors::TooFew);
  }
  // Takes the number that is still lacking, not the number needed in all, going by the term;
  // nothing is subtracted here.
  Text MorePartsNeeded(std::int32_t parts) const {
    return Say("MorePartsNeeded", InlineIcons::ShipParts + (" " + LogText(parts)));
  }
  Text NoFreeSizeDockAvailable(const Text& size) const { return Say("NoFreeSizeDockAvailable", size); }
  Text FreeSmallDock(std::int32_t amount) const { return Say("FreeSmallDock", amount); }
  Text FreeMediumDock(std::int32_t amount) const { return Say("FreeMediumDock", amount); }
  Text FreeLargeDock(std::int32_t amount) const { return Say("FreeLargeDock", amount); }
  Text FreeHugeDock(std::int32_t amount) const { return Say("FreeHugeDock", amount); }
  Text UpgradeShipyardToLevel(std::int32_t level) const { return Say("UpgradeShipyardToLevel", level); }
  Text Blueprint(const Text& shipName) const { return Say("BlueprintName", shipName); }
  Text UnlockedBlueprintDescription(const Text& shipName) const;
  Text UnlockBlueprintOnBattleLevel(std::int32_t level) const {
    return Say("UnlockBlueprintOnBattleLevel", level);
  }
  // The int32 amount is widened to double for Minify, which loses nothing.
  Text ShipPartsChestBundleDescription(std::int32_t amount) const {
    return InlineIcons::ShipParts + (" " + Minify(amount)) + "<br>" + Say("ShipParts");
  }

  // Buying, and videos in place of money
  Text BuyForSupercash(double amount) const { return Say("BuyFor", SuperCash(amount)); }
  // A price that cannot be paid only turns red. Whether the button can be pressed is up to the
  // caller.
  Text BuyAgainSuperCash(double cost, bool canBuy) const {
    return Price("BuyAgain", SuperCash(cost), canBuy);
  }
  Text BuyCaptainCash(double cost, bool canBuy) const { return Price("Buy", CaptainCash(cost), canBuy); }
  // The term receives the icon itself as its value, so a translation can place it anywhere in the
  // sentence. The same goes for the parts below.
  Text NotEnoughEnergyGoToShop() const { return Say("NotEnoughEnergyGoToShop", Text(InlineIcons::Energy)); }
  Text NotEnoughPartsGoToShop() const { return Say("NotEnoughPartsGoToShop", Text(InlineIcons::ShipParts)); }
  Text ShopUnlockCondition(std::int32_t docks) const { return Say("ShopUnlockCondition", docks); }
  // The 3 equals AdTimedBoostModel::UnlockDockCount, the number of docks at which the boost
  // unlocks. Change both together, or the text promises something else than the model does.
  Text AdBoostUnlockCondition() const { return Say("AdBoostUnlockCondition", 3); }
  Text CollectX2() const { return Video("CollectX2"); }
  Text Boost() const { return Video("Boost"); }
  Text AdButtonWithPlay() const { return Video("AdBoostHudName"); }
  Text BuildWithPlayIcon() const { return Video("Build"); }
  Text EnergyAdRewardPanelDescription(std::int32_t energy) const {
    return AddResize(Energy(energy), 10) + "<br>" + Say("EnergyAdRewardPanelDescription");
  }
  Text BoostCardAcquiredFeedbackDescription(const Text& name) const {
    return Say("BoostCardAcquiredFeedbackDescription", name);
  }

  // Captains
  Text CaptainCashRewardDescription(double amount) const {
    return LogText(amount) + " " + Say("CaptainCash");
  }
  // The pair holds the old cap first and the new one second. Only the new one is coloured, so
  // swapped values would highlight the wrong number.
  Text MaxLevelIncreasedFromXToY(std::pair<std::int32_t, std::int32_t> levelCap) const {
    return Say("MaxLevelIncreasedFromXToY", levelCap.first,
               Colorize(LogText(levelCap.second), ZQVColors::Green));
  }
  Text AssignConfirmationTextDock(const Text& ship, std::int32_t level, std::int32_t dock) const {
    return Say("AssignConfirmationTextDock", ship, level, dock);
  }
  Text AssignConfirmationTextInventory(const Text& ship, std::int32_t level) const {
    return Say("AssignConfirmationTextInventory", ship, level);
  }

  // Battles
  Text EnterBattle(const Text& cost) const { return Fight("EnterBattle", cost); }
  Text ReplayBattle(const Text& cost) const { return Fight("ReplayBattle", cost); }
  Text GenericBeatBattleFirstCondition(std::int32_t battle) const {
    return Say("GenericBeatBattleFirstCondition", battle);
  }
  // The terms for these three slots say GauntletBattles where the methods say Adventure.
  Text AdventureInfoPanelTextSlot1(double reward) const {
    return Say("GauntletBattlesInfoText1", CaptainCash(reward));
  }
  Text AdventureInfoPanelTextSlot2() const { return Say("GauntletBattlesInfoText2"); }
  Text AdventureInfoPanelTextSlot3(std::int32_t battlesPerAdventure) const {
    return Say("GauntletBattlesInfoText3", battlesPerAdventure);
  }

  // Missions. Each value stands out, and never parts from its icon.
  Text DailyMissionX(std::int32_t x) const { return Say("DailyMissionX", x); }
  Text DailyMissionsResetIn(std::int64_t seconds) const {
    return Say("DailyMissionsResetIn", Time(seconds, 2));
  }
  Text Day(std::int32_t day) const { return Say("DailyRewardsDay", day); }
  // The value is made non-breaking before it goes into the sentence, so the sentence around it may
  // still wrap. The caller formats the value, icon included.
  Text Mission(const char* term, const Text& value) const {
    return Say(term, NonBreaking(Colorize(value, ZQVColors::Orange)));
  }
  // Unlike in Mission, the whole sentence is made non-breaking here, not just the value.
  Text MissionEnergySpent(std::int32_t amount) const {
    return NonBreaking(Say("MissionEnergySpent", Colorize(Energy(amount), ZQVColors::Orange)));
  }

  // The rest
  Text NextStep(const char* term, const Text& what, const Text& who = {}) const {
    return Say(term, what, who);
  }
  // Names the other platform: true, for a player on Android, picks the Apple term, and false picks
  // Android. The platform's name is itself translated before it goes into the sentence.
  Text IfYouWishToSwitchTo(bool isAndroid) const {
    return Say("IfYouWishToSwitchPlatformDescription", Say(isAndroid ? "Apple" : "Android"));
  }
  Text ErrorCode(std::int32_t code) const { return Say("ErrorCode", code); }

 private:
  static Text Minify(double value) { return NumberFormatter::MinifyFormat(value); }
  static Text LongTime(std::int64_t seconds) { return TimeFormatter::ConvertTimeToLongString(seconds); }
  static Text ShortTime(std::int64_t seconds) {
    return TimeFormatter::ConvertTimeToShortString(seconds, true);
  }
  // Takes whole seconds, and every caller here gets the same range from d to s; only the number of
  // units differs between them.
  static Text Time(std::int64_t seconds, int units) {
    return TimeFormatter::ConvertTimeToString(seconds, TimeFormatter::d, TimeFormatter::s, units, false);
  }
  // The heart of the translated texts. Each value becomes text through LogText and is handed to
  // FormatMessage in the order of the arguments, so that order is a contract with the
  // translations: swapping two arguments changes the sentence in every language. Numbers that need
  // minifying, an icon or a colour must be turned into Text before they come here. Terms without
  // values pass through FormatMessage too, with an empty list.
  template <class... V>
  Text Say(const char* term, const V&... values) const {
    return FormatMessage(Get(term), {LogText(values)...});
  }
  Text Video(const char* term) const { return InlineIcons::AdIcon + (" " + Say(term)); }
  // Two lines: the translated verb, then the price, which must come complete with its icon. White
  // means affordable and red not.
  Text Price(const char* term, const Text& price, bool canBuy) const {
    return Say(term) + "<br>" + Colorize(price, canBuy ? ZQVColors::White : ZQVColors::Red);
  }
  // Starts from the string that Say returns, so the pieces after it can be appended from left to
  // right without brackets.
  Text Fight(const char* term, const Text& cost) const {
    return Say(term) + "<br>" + InlineIcons::Energy + " " + cost;
  }

  // Borrowed, not owned. Being a reference, it also rules out assigning one object to another.
  const Texts& _texts;
};

}  // namespace varnholt
