/*
 * Stores by art whether the guild has already used it, beside a data class with a single such
 * flag.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleUserArtRecord : RecordBase
{
    [PrimaryKey] public int artMstId { get; set; }
    public bool isGuildAlreadyUsed { get; set; }
}

[Dump]
public class GvgBattleUserArtInfoData
{
    public bool isArtAlreadyUse { get; set; }
}
