namespace Server.Quest;

/// <param name="Chest">1 bronze, 2 silver, 3 gold.</param>
sealed record QuestDropMstRecord(int QuestDropMstId, int[] Areas, int Chest, int Weight, int ObjectType, int ObjectId, int Num)
{
    public Reward Reward => new(ObjectType, ObjectId, Num);
}

/// What lies in the chests of a stage. The menu shows the very rows that the battle rolls on.
static class Drops
{
    public static IEnumerable<QuestDropMstRecord> Of(Master master, QuestStage stage) => master.Derived(ByArea)[stage.AreaId];

    public static Reward Roll(Master master, QuestStage stage, int chest, Random dice)
    {
        QuestDropMstRecord[] rows = [.. Of(master, stage).Where(row => row.Chest == chest)];
        var roll = dice.Next(rows.Sum(row => row.Weight));
        return rows.First(row => (roll -= row.Weight) < 0).Reward;
    }

    static ILookup<int, QuestDropMstRecord> ByArea(Master master) =>
        master.Rows<QuestDropMstRecord>().SelectMany(row => row.Areas, (row, area) => (row, area)).ToLookup(p => p.area, p => p.row);
}
