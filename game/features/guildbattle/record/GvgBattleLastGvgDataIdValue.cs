using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgBattle;

// The battle that the player last entered, to tell a first entry from a return.
public class GvgBattleLastGvgDataIdValue : ExcludeDeleteStoredValueBase
{
    public int gvgDataId { get; set; }
}
