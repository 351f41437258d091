/*
 * Stores an event's schedule type and event type as plain ints.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgWarmoot;

public class GvgWarmootValue : ExcludeDeleteStoredValueBase
{
    public int gvgWarmootScheduleType { get; set; }
    public int gvgWarmootEventType { get; set; }
}
