/*
 * Reads the series that earn a bonus in the open quest event and in the GvG event, and keeps their
 * ids in two sets. Now does all the reading; the questions about a card are mere set lookups. An
 * instance doesn't follow events that open or close later, so call Now again for a new list.
 */
using Duzoru.Model.GvgEvent;
using Duzoru.Model.QuestOutBattle;

namespace Duzoru.Model.Card;

/// <summary>Which cards help in the events that are on, read once for a whole list.</summary>
public sealed class CardEvents
{
    public static readonly CardEvents None = new([], []);

    readonly HashSet<int> questSeries, gvgSeries;

    CardEvents(HashSet<int> questSeries, HashSet<int> gvgSeries) => (this.questSeries, this.gvgSeries) = (questSeries, gvgSeries);

    /// <summary>
    /// Without an event its set stays empty, and no card has that bonus.
    /// </summary>
    public static CardEvents Now() => new(
        QuestEventMstModelRepository.Instance.GetOpenEvent() is { } quest
            ? [.. RankingQuestEventCardBonusMstModelRepository.Instance.GetQuestEventCardSeriesBonusMstIdList(quest.QuestEventMstId)]
            : [],
        GvgEventMstModelRepository.Instance.GetGvgEventMstModel() is { } gvg
            ? [.. GvgEventCardBonusMstModelRepository.Instance.GetByGvgEventMstId(gvg.GvgEventMstId).Select(static row => row.SeriesMstId)]
            : []);

    public bool HasQuestBonus(CardModel card) => questSeries.Contains(card.SeriesMstId);
    public bool HasGvgBonus(CardModel card) => gvgSeries.Contains(card.SeriesMstId);
}
