using Duzoru.Data.Mst;
using Server.Config;

namespace Server.Quest;

/// A cell of the sheet that every stage of a map has.
sealed record QuestStampMstRecord(int QuestStampMstId, int QuestMapMstId, int ObjectType, int ObjectId, int Num)
{
    public Reward Reward => new(ObjectType, ObjectId, Num);
}

/// A stage with all that its rows say of it.
/// <param name="before">The stage whose clear opens it.</param>
sealed class QuestStage(QuestStageMstRecord row, QuestAreaMstRecord area, QuestMapMstRecord map, QuestEnemyMstRecord boss,
    QuestStage? before, Reward[] sheet)
{
    const int FestivalArea = 301, PointsForAnExperience = 10, LevelsForAFloor = 5, PowerForAFloor = 6000;

    public QuestStageMstRecord Row => row;
    public QuestAreaMstRecord Area => area;
    public QuestMapMstRecord Map => map;
    public QuestEnemyMstRecord Boss => boss;
    public QuestStage? Before => before;
    public IReadOnlyList<Reward> Sheet => sheet;

    public int Id => row.questStageMstId;
    public int AreaId => row.questAreaMstId;
    public bool IsStory => map.eventFlg != 1;
    public bool IsFestival => AreaId == FestivalArea;
    public bool IsFloor => AreaId == GameRules.Quest.towerQuestAreaMstId;
    public Reward FirstClear => new(row.objectType, row.objectId, row.num);

    /// What a clear is worth in an event that counts points, before all bonuses.
    public int ClearPoint => PointsForAnExperience * row.exp;

    /// Only the floors of the tower ask for a level and a power.
    public int LeastLevel => IsFloor ? LevelsForAFloor * (Floor + 1) : 0;
    public int LeastPower => IsFloor ? PowerForAFloor * Floor : 0;

    int Floor => 1 + (before?.Floor ?? 0);

    /// What the sheet gives for a clear, counted from 1. Null once it is full.
    public Reward? Stamp(int clear) => clear >= 1 && clear <= sheet.Length ? sheet[clear - 1] : null;
}
