using LumoCommon.Core.Local;
using Row = Duzoru.Data.Mst.RankingQuestEventCardBonusMstRecord;

namespace Duzoru.Model.Card;

/// <summary>How many more points the cards of a series earn in a ranking event: whole percents, by their limit breaks.</summary>
public sealed class RankingQuestEventCardBonusMstModel(Row row)
{
    public int RankingQuestEventCardBonusMstId => row.rankingQuestEventCardBonusMstId;
    public int QuestEventMstId => row.questEventMstId;
    public int SeriesMstId => row.seriesMstId;
    public int Ratio0 => row.ratio0;
    public int Ratio1 => row.ratio1;
    public int Ratio2 => row.ratio2;
    public int Ratio3 => row.ratio3;
    public int Ratio4 => row.ratio4;
    public DateTime CreatedTime => row.createdTime;
}

public sealed class RankingQuestEventCardBonusMstModelFactory()
    : ModelFactory<RankingQuestEventCardBonusMstModelFactory, Row, RankingQuestEventCardBonusMstModel>(static row => new(row));
