/*
 * Stores the settings shared by guild battles: when matching runs, the timetable, the skill points
 * that actions use, and the limits of combos. The two smaller classes are its parts, one for the
 * span of matching and one for each battle in the timetable.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Gvg;

[Dump]
public class GvgConfigValue : StoredValueBase
{
    public GvgMatchingTime? mainMatchingTimeTable { get; set; }
    public GvgTimetable[]? timetable { get; set; }
    public int battleWaitTime { get; set; }
    public int partySequenceChangeUseSp { get; set; }
    public int recoveryUseSp { get; set; }
    public int attackUseSp { get; set; }
    public int chargeUseSp { get; set; }
    public int totalComboCountMax { get; set; }
    public int maxComboSeconds { get; set; }
    public int effectValueQiracombo { get; set; }
}

[Dump]
public class GvgMatchingTime
{
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}

[Dump]
public class GvgTimetable
{
    public int battleTerm { get; set; }
    public DateTime matchingStartTime { get; set; }
    public DateTime battleStartTime { get; set; }
    public DateTime battleEndTime { get; set; }
}
