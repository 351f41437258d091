/*
 * Wraps ranking rows in read-only models. A model copies nothing: each property reads its row, so
 * a later change to the row shows through. CreateList makes one model for each row and keeps their
 * order.
 */
using Duzoru.Data.GvgBattleEvent;
using Zephan;

namespace Duzoru.Model.GvgBattleEvent;

/// <summary>A guild's line in a ranking.</summary>
public sealed class GvgBattleEventRankingModel(GvgBattleEventRankingDataRecord row)
{
    public int GuildDataId => row.guildDataId;
    public int GvgWarmootMstId => row.gvgWarmootMstId;
    public int QiraMemberMstId => row.qiraMemberMstId;
    public int Ranking => row.ranking;
    public int GuildFavoriteMemberRanking => row.guildFavoriteMemberRanking;
    public int WinPoint => row.winPoint;
    [Spare] public int GvgNum => row.gvgNum;
    public int GvgWin => row.gvgWin;
    public int GvgLose => row.gvgLose;
    public int GvgDraw => row.gvgDraw;
    public int GvgTimeType => row.gvgTimeType;
    /// <summary>
    /// Text, so it must be turned into a number before it is compared: as text, "9" sorts after
    /// "10".
    /// </summary>
    public string? Point => row.point;
    public string? GuildName => row.guildName;
    public bool IsDeleted => row.isDeleted;
    public bool isRealReward => row.isRealReward;
    public DateTime UpdatedTime => row.updatedTime;
    public DateTime CreatedTime => row.createdTime;
}

public sealed class GvgBattleEventRankingModelFactory : ZephanSingleton<GvgBattleEventRankingModelFactory>
{
    /// <summary>
    /// A null list gives an empty result. The models are made at once, not each time the result is
    /// walked.
    /// </summary>
    public IEnumerable<GvgBattleEventRankingModel> CreateList(IEnumerable<GvgBattleEventRankingDataRecord>? gvgBattleRankingDataList) =>
        [.. (gvgBattleRankingDataList ?? []).Select(static row => new GvgBattleEventRankingModel(row))];
}
