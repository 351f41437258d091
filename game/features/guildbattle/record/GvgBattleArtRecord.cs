using LumoCommon.Core.Local;
using SQLite;
using Zephan.Http.Util;
using Zephan.Records;

namespace Duzoru.Data.GvgBattle;

// A guild's great art, from its call to its end.
[Dump]
public class GvgBattleArtRecord : RecordBase
{
    [PrimaryKey] public int guildDataId { get; set; }
    public int artMstId { get; set; }
    public string? name { get; set; }
    public DateTime startTime { get; set; } // the end of the preparation
    public DateTime endTime { get; set; }
    public string? effect { get; set; }
    public int rangeType { get; set; }
    public int duration { get; set; }
    public int initiator { get; set; } // the member who started it
    public string? resourceName { get; set; }

    public bool IsPrepareArt() => startTime > ServerTime.Now;

    public bool IsPlayArt()
    {
        var now = ServerTime.Now;
        return startTime <= now && now <= endTime;
    }

    public void LoadSituation(GvgBattleArtRecord? situation)
    {
        if (situation?.guildDataId == guildDataId)
            this.TakeAll(situation);
    }

    // The call of an art says less than the situation: its effect and picture stay as they were.
    public void LoadInfluence(GvgBattleArtInfluenceData? influence)
    {
        if (influence?.guildDataId != guildDataId) return;
        this.Take(influence, nameof(artMstId), nameof(name), nameof(startTime), nameof(endTime));
        initiator = influence.actionUserId;
    }
}
