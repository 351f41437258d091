/*
 * Adds lookups and plain reads to the card models and their repositories. GetCardModelById builds
 * a card from rows that the caller hands in, giving Join one finder for each kind of related row.
 * The bonus repository searches by its own id through Find, or by quest event through
 * GetByQuestEventMstId.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Model.User;
using LumoCommon.Core.Local;
using Bonus = Duzoru.Model.Card.RankingQuestEventCardBonusMstModel;

namespace Duzoru.Model.Card;

public sealed partial class CardModelRepository
{
    /// <summary>The same join over rows that the caller holds. A card that isn't among them has nothing but its data.</summary>
    public CardModel GetCardModelById(int cardMstId, IEnumerable<CardMstRecord> cardMstRecordList,
        IEnumerable<QiraMemberMstRecord> qiraMemberMstRecordList, IEnumerable<QiraTeamMstRecord> qiraTeamMstRecordList,
        IEnumerable<SkillMstRecord> skillMstRecordList, IEnumerable<SeriesMstRecord> seriesMstRecordList, CardDataRecord? cardDataRecord)
    {
        // Without a master row there is nothing to join, so the related lists aren't searched at
        // all.
        if (cardMstRecordList.FirstOrDefault(row => row.id == cardMstId) is not { } card) return new(cardDataRecord, null);
        // Each finder scans its list from the start and takes the first match. It does so whenever
        // Join calls it, so the lists must bear being read more than once.
        return Join(card, cardDataRecord,
            id => qiraMemberMstRecordList.FirstOrDefault(row => row.qiraMemberMstId == id),
            id => qiraTeamMstRecordList.FirstOrDefault(row => row.teamId == id),
            id => seriesMstRecordList.FirstOrDefault(row => row.seriesMstId == id),
            id => skillMstRecordList.FirstOrDefault(row => row.skillMstId == id));
    }
}

public sealed partial class CardMstModelRepository
{
    public void DebugDeleteCardMstRecord() => Rdb.Instance.DeleteAll<CardMstRecord>();
}

public sealed partial class CardSwitchSet<TKey>
{
    public bool IsOn => row.IsOn;

    public bool Passes(CardModel card, UserModel? user = null) => row.Passes(card, user);
}

public sealed partial class RankingQuestEventCardBonusMstModel
{
    public int RankingQuestEventCardBonusMstId => row.rankingQuestEventCardBonusMstId;
    public int Ratio0 => row.ratio0;
    public int Ratio1 => row.ratio1;
    public int Ratio2 => row.ratio2;
    public int Ratio3 => row.ratio3;
    public int Ratio4 => row.ratio4;
    public DateTime CreatedTime => row.createdTime;
}

public sealed partial class RankingQuestEventCardBonusMstModelRepository
{
    public Bonus? GetByRankingQuestEventCardBonusMstId(int id) => Find(id);

    /// <summary>
    /// One row for the event is enough, even if its ratios are all 0.
    /// </summary>
    public bool IsSetSeriesBonus(int questEventMstId) => GetByQuestEventMstId(questEventMstId).Count > 0;
}
