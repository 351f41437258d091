/*
 * Keeps the index of a tab as a stored value.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mission;

public class MissionTabBaseValue : StoredValueBase
{
    public int tabIdx { get; set; }
}
