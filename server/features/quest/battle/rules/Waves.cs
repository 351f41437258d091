/*
 * Picks the enemies and chests of all three waves from one boss id. Roll decides each wave's
 * make-up, Wave turns its digits into shadows and Chests draws their loot. Everything is drawn up
 * front, so a shadow's loot is settled before it is fought.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Server.Battles;
using static Duzoru.Config.QuestBattle.QuestRewardType;

namespace Server.QuestBattle;

/// Rolls a battle's three waves from the boss's family of rows, which differ in their last digit.
/// <param name="prize">What a chest of a grade holds.</param>
sealed class Waves(Master master, BattleDice dice, Rates rates, Func<QuestRewardType, Reward> prize)
{
    const int Small = 1, Large = 2, Rare = 3, Boss = 8, PercentOfRare = 20;

    /// <summary>
    /// Counts on from wave to wave, so no two shadows of one roll share an id.
    /// </summary>
    int lastId;

    public List<List<Shadow>> Roll(int bossId)
    {
        int[] second = dice.Hits(PercentOfRare * rates.RareChance / 100.0) ? [Small, Large, Large, Rare] : [Small, Large, Large];
        return [Wave(bossId, [Small, Small, Large]), Wave(bossId, second), Wave(bossId, [Boss, Small, Small])];
    }

    List<Shadow> Wave(int bossId, int[] digits) => [.. digits.Select((digit, i) =>
    {
        // Boss row 1238 belongs to family 1230, so its large shadow is row 1232; if that is
        // missing, 1231 takes the place.
        var family = bossId / 10 * 10;
        var row = master.Find<QuestEnemyMstRecord>(digit == Boss ? bossId : family + digit)
            ?? master.Row<QuestEnemyMstRecord>(family + Small);
        // Apart from the boss, loot follows the row that was found, so a small row used for a
        // missing rare one drops small loot.
        return new Shadow
        {
            // below the ids of all coaches
            Id = ++lastId,
            Rank = i + 1,
            Name = row.name!,
            RowId = row.questEnemyMstId,
            FormId = row.questEnemyMstId,
            Hp = row.hp,
            MaxHp = row.hp,
            Attack = row.attack,
            Defence = row.defence,
            Chests = Chests(digit == Boss ? Boss : row.questEnemyMstId % 10),
        };
    })];

    /// <summary>
    /// One throw decides a grade for all its copies: a ChestCount of 250 makes two chests by whole
    /// division, each with its own prize.
    /// </summary>
    List<Chest> Chests(int digit) =>
    [
        .. from chance in Chances(digit)
        where dice.Hits(chance.Percent * rates.ChestChance / 100.0)
        from _ in Enumerable.Range(0, rates.ChestCount / 100)
        select new Chest(chance.Grade, prize(chance.Grade)),
    ];

    static (QuestRewardType Grade, int Percent)[] Chances(int digit) => digit switch
    {
        Small => [(Bronze, 50)],
        Large => [(Bronze, 100), (Silver, 25)],
        Rare => [(Gold, 100)],
        _ => [(Silver, 100), (Gold, 20)],
    };
}
