/*
 * Joins a guild's ranking record with two master records, the card and the favorite member of its
 * guild master, for use in the ranking list. The factory does the lookups and the model only reads
 * from the three.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using Duzoru.Data.Ranking;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Ranking;

/// <summary>A guild in its ranking.</summary>
public sealed class GuildRankingModel(GuildRankingDataRecord record, CardMstRecord? card, QiraMemberMstRecord? favorite)
{
    public int GuildDataId => record.guildDataId;
    /// <summary>
    /// GuildRankingController sorts a page by this value, highest first.
    /// </summary>
    public int Point => record.guildPoint;
    public string? Name => record.guildName;
    public int Level => record.guildLevel;
    public int GvgWin => record.gvgWin;
    public int GvgLose => record.gvgLose;
    public int GvgDraw => record.gvgDraw;
    public int MemberNum => record.memberNum;
    [Spare] public string? IconImage => record.guildMasterImg;
    public int TotalPower => record.totalPower;
    public int GuildMasterUserId => record.guildMasterUserId;
    public string? GuildMasterName => record.guildMasterName;

    /// <summary>The guild master's appeal card.</summary>
    public CardMstRecord? CardMst => card;

    /// <summary>
    /// Empty when no member was found for the record's id.
    /// </summary>
    public string QiraMemberName => favorite?.name ?? "";
}

/// <summary>
/// The record's picture field carries a card id as text: "1203" is parsed and looked up as card
/// 1203, while null, an empty text or a file name fails to parse and leaves the card null.
/// </summary>
public sealed class GuildRankingModelFactory : ZephanSingleton<GuildRankingModelFactory>
{
    readonly RowIndex<CardMstRecord> cards = new(static row => row.id);
    readonly RowIndex<QiraMemberMstRecord> members = new(static row => row.qiraMemberMstId);

    /// <summary>A picture that isn't a number is none.</summary>
    public GuildRankingModel Create(GuildRankingDataRecord record) => new(record,
        int.TryParse(record.guildMasterImg, CultureInfo.InvariantCulture, out var cardMstId) ? cards.Find(cardMstId) : null,
        members.Find(record.qiraMemberMstId));

    /// <summary>
    /// A null list, as in an answer without guilds, gives an empty list. The order of the records
    /// is kept.
    /// </summary>
    public List<GuildRankingModel> CreateList(IEnumerable<GuildRankingDataRecord>? records) => [.. records?.Select(Create) ?? []];
}

/// <summary>Keeps nothing: every page comes fresh from the server.</summary>
public sealed class GuildRankingModelRepository : ZephanSingleton<GuildRankingModelRepository>;
