#include "game/screen/texts/DurationTexts.h"

#include <fmt/format.h>

#include "base/text/Decimal.h"
#include "game/screen/texts/InlineIcons.h"

namespace varnholt {
namespace {

struct Parts {
  explicit Parts(TimeSpan time) : Parts(time.Ticks / TimeSpan::kPerSecond) {}
  explicit Parts(std::int64_t total)
      : days(static_cast<std::int32_t>(total / 86'400)),
        hours(static_cast<std::int32_t>(total / 3'600 % 24)),
        minutes(static_cast<std::int32_t>(total / 60 % 60)),
        seconds(static_cast<std::int32_t>(total % 60)) {}
  std::int32_t days, hours, minutes, seconds;
};

std::string Seconds(std::int32_t value) { return fmt::format("{}s", value); }

}  // namespace

std::string DurationTexts::Days(std::int32_t value) { return fmt::format("{}d", value); }
std::string DurationTexts::Hours(std::int32_t value) { return fmt::format("{}h", value); }
std::string DurationTexts::Minutes(std::int32_t value) { return fmt::format("{:02}m", value); }
std::string DurationTexts::SecondsFloat(float value) {
  std::string text;
  Decimal(value).KeepDecimals(2).AppendTo(text);
  return text + "s";
}

std::string DurationTexts::DurationWithIcon(Duration time) {
  const Parts parts(time.Time);
  return DurationShort(time) + " " + Seconds(parts.seconds);
}
std::string DurationTexts::DurationShort(Duration time) {
  const Parts parts(time.Time);
  return InlineIcons::Clock + Hours(parts.hours) + " " + Minutes(parts.minutes);
}
std::string DurationTexts::DurationHours(Duration time) { return Hours(Parts(time.Time).hours); }
std::string DurationTexts::DurationSecondsWithIcon(double seconds) {
  return InlineIcons::Clock + SecondsFloat(static_cast<float>(seconds));
}

std::string DurationTexts::DurationAdaptive(Duration time, bool useIcon) {
  const Parts parts(time.Time);
  const double seconds = time.Time.TotalSeconds();
  std::string text = useIcon ? InlineIcons::Clock : "";
  if (parts.days > 0) text += " " + Days(parts.days);
  if (seconds >= 3'600) text += " " + Hours(parts.hours);
  if (seconds >= 60) text += " " + Minutes(parts.minutes);
  if (seconds > 0) text += " " + Seconds(parts.seconds);
  return text;
}

std::string DurationTexts::DurationAdaptiveShort(Duration time, int amountOfFractions, bool useIcon) {
  const Parts parts(time.Time);
  std::string text = useIcon ? InlineIcons::Clock : "";
  int shown = 0;
  const auto add = [&](std::int32_t value, std::string (*write)(std::int32_t), const char* gap = " ") {
    if (value < 1 || shown >= amountOfFractions) return;
    text += gap + write(value);
    ++shown;
  };
  add(parts.days, &Days, "");
  add(parts.hours, &Hours);
  add(parts.minutes, &Minutes);
  add(parts.seconds, &Seconds);
  return text;
}

}  // namespace varnholt
