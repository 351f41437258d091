/*
 * Stores a deck's name by its id, beside two data classes that report the skill points used by a
 * deck change and by a reload.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleDeckRecord : RecordBase
{
    [PrimaryKey] public int deckDataId { get; set; }
    public string? deckName { get; set; }
}

[Dump]
public class GvgBattleChangeDeckInfoData
{
    public int currentDeckDataId { get; set; }
    public int usedSp { get; set; }
    public DateTime deckChangeAvailableTime { get; set; }
}

[Dump]
public class GvgBattleReloadDeckInfoData
{
    public int usedSp { get; set; }
}
