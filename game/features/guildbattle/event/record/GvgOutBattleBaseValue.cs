using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgOutBattle;

// The last battle whose result the player has seen.
public class GvgOutBattleBaseValue : ExcludeDeleteStoredValueBase
{
    public int lastGvgDataId { get; set; }

    public GvgOutBattleBaseValue() { }

    public GvgOutBattleBaseValue(int lastGvgDataId) => this.lastGvgDataId = lastGvgDataId;
}
