/*
 * Works out the points of a won battle, adds them to the player's total in the event, and grants
 * the prizes that the new total reaches. Pay drives it: Score fills the record from the battle,
 * the stage and the deck, Quests moves the total, and Passed compares the totals before and after.
 * Prizes go out through the caller's `grant`, so the caller decides where they land.
 */
using Duzoru.Data.Mst;
using Server.Config;
using Server.Quest;
using Server.QuestBattle;
using static Duzoru.Model.QuestOutBattle.QuestRankingMstModel;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.QuestResults;

/// What a win is worth in an event that counts points, and the rewards on the way there.
sealed class EventPoints(Call call, Battle battle, QuestStage stage)
{
    const int MostForSp = 300, ForARareShadow = 100, ForAPartner = 50;

    /// <summary>
    /// The shortest limit must come first, because the first match wins. A battle of 90 counts
    /// misses 60 and earns 200 points; one of exactly 60 earns 200 too, as the limit itself is
    /// outside.
    /// </summary>
    static readonly (int Seconds, int Points)[] Haste = [(60, 300), (120, 200), (180, 100)];

    readonly int eventId = battle.Outset.EventId;

    /// Null outside such an event.
    public RankingEventRecord? Pay(Action<Reward> grant)
    {
        // Seen from the moment the battle began, so a battle that ends after the event still
        // counts.
        var quests = new Quests(call.At(battle.Outset.Began));
        if (!quests.CountsPoints(eventId)) return null;
        var score = Score();
        score.beforePoint = quests.Points(eventId);
        score.afterPoint = quests.AddPoints(eventId, score.totalPoint);
        foreach (var prize in Passed(score.beforePoint, score.afterPoint).SelectMany(quests.Prizes)) grant(prize);
        return score;
    }

    RankingEventRecord Score()
    {
        var rares = battle.Beaten.Count(shadow => call.Master.Row<QuestEnemyMstRecord>(shadow.RowId).isRare > 0);
        // Slower than all the limits: the stage's own limit is shown as the time, with no points.
        var haste = Haste.FirstOrDefault(limit => battle.Fought < limit.Seconds, (Seconds: stage.Row.limitSecond, Points: 0));
        var score = new RankingEventRecord
        {
            questEventMstId = eventId,
            clearPoint = stage.ClearPoint,
            sp = battle.SpSpent,
            skillBonus = Math.Min(battle.SpSpent, MostForSp),
            enemyCount = rares,
            enemyBonus = rares * ForARareShadow,
            relationshipNum = battle.Party.Count - 1,
            relationshipBonus = (battle.Party.Count - 1) * ForAPartner,
            time = haste.Seconds,
            timeBonus = haste.Points,
            seriesBonusRatio = Math.Min(DeckRatios().Sum(), GameRules.Quest.eventCardBonusRatioLimit),
        };
        var plain = score.clearPoint + score.skillBonus + score.enemyBonus + score.relationshipBonus + score.timeBonus;
        // Multiplied before the division, which drops the fraction: 1250 points at 15 percent give
        // 187.
        score.seriesBonus = plain * score.seriesBonusRatio / 100;
        score.totalPoint = plain + score.seriesBonus;
        return score;
    }

    /// <summary>
    /// Several rows may match one card, and their ratios add up. LimitBreaks picks the column, so
    /// it must lie between 0 and 4.
    /// </summary>
    IEnumerable<int> DeckRatios() =>
        from card in battle.Player.Cards
        from row in call.Master.Rows<RankingQuestEventCardBonusMstRecord>()
        where row.questEventMstId == eventId && row.seriesMstId == call.Master.Row<CardMstRecord>(card.CardMstId).series
        select new[] { row.ratio0, row.ratio1, row.ratio2, row.ratio3, row.ratio4 }[card.LimitBreaks];

    /// Each threshold on the way, and past the highest the loop's row once for every full step.
    IEnumerable<QuestRankingMstRecord> Passed(int before, int after)
    {
        var rows = call.Master.Rows<QuestRankingMstRecord>().Where(row => row.questEventMstId == eventId).ToLookup(row => row.type);
        var thresholds = rows[(int)QuestRankingType.Point].ToArray();
        // The nullable cast turns an empty table into 0 instead of an exception; loops then count
        // from the first point.
        var highest = thresholds.Max(row => (int?)row.value) ?? 0;
        var loops =
            rows[(int)QuestRankingType.PointLoop].SelectMany(loop => Enumerable.Repeat(loop, Steps(after, loop) - Steps(before, loop)));
        // A threshold equal to the old total was paid last time, one equal to the new total is
        // paid now. With a highest threshold of 1000 and a loop of 500, going from 900 to 2100
        // pays the 1000 and two loops.
        return thresholds.Where(row => before < row.value && row.value <= after).Concat(loops);

        int Steps(int points, QuestRankingMstRecord loop) => Math.Max(points - highest, 0) / loop.value;
    }
}
