using LumoCommon.Core.Local;
using Row = Duzoru.Data.Mst.RankingQuestEventCardBonusMstRecord;

namespace Duzoru.Model.Card;

/// <summary>How many more points the cards of a series earn in a ranking event: whole percents, by their limit breaks.</summary>
public sealed partial class RankingQuestEventCardBonusMstModel(Row row)
{
    public int QuestEventMstId => row.questEventMstId;
    public int SeriesMstId => row.seriesMstId;
}

public sealed class RankingQuestEventCardBonusMstModelFactory()
    : ModelFactory<RankingQuestEventCardBonusMstModelFactory, Row, RankingQuestEventCardBonusMstModel>(static row => new(row));
