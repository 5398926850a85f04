/*
 * Declares the calendar's two registrations, one for state, one for views.
 */
#pragma once

namespace varnholt {

class Context;

void InstallCalendar(Context& savegame, Context& game);
void InstallCalendarViews(Context& game);

}  // namespace varnholt
