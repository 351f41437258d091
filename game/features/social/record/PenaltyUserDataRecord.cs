/*
 * Pairs a penalty flag with an end time; neither is worked out from the other here.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Penalty;

[Dump]
public class PenaltyUserDataRecord : RecordBase
{
    public bool isPenaltyTime { get; set; }
    public DateTime endPenaltyTime { get; set; }
}
