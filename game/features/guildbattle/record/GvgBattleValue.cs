/*
 * Stores which battle this is, its two guilds, its rule and event, and the siege mode, the one
 * property that LoadSituation refreshes.
 */
using LumoCommon.Core.Local;
using Zephan.Records;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleValue : StoredValueBase
{
    public int gvgDataId { get; set; }
    public bool isGvgFinished { get; set; }
    public int gvgRule { get; set; }
    public int battleNum { get; set; }
    public int ownGuildDataId { get; set; }
    public int enemyGuildDataId { get; set; }
    public int siegeMode { get; set; } // GvgBattleSiegeMode
    public int gvgEventMstId { get; set; }

    public void LoadSituation(GvgBattleSituationGvgData? situation) => this.Take(situation, nameof(siegeMode));
}
