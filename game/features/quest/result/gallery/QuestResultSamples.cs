/*
 * Makes up quest results for the gallery, so that rare cases can be seen without playing to them.
 * Dummy gives a full result; Named strips it down to a plain win and then changes what the chosen
 * case is about. Cards, items, members and levels come from the master data and the favourites
 * from the player's own record, so both must be loaded first. Chests and partners are drawn by
 * chance and differ from call to call.
 */
using Duzoru.Config;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.LovePoint;
using Duzoru.Model.QiraMember;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Engine;
using Zephan.Http.Util;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestOutBattleResult;

/// <summary>Results that play is slow to reach.</summary>
static class QuestResultSamples
{
    /// <summary>
    /// LoveBonus is a percentage. The other two give partners user numbers from 1001 to 1060.
    /// </summary>
    const int LoveBonus = 20, FirstFellow = 1001, Fellows = 60;

    static Random Dice => World.Current.Dice;

    /// <summary>
    /// The event's figures agree with each other: 1000 + 500 + 700 + 400 + 500 make the total of
    /// 3100, and 1000 before gives 4100 after. Change one and the sums have to follow.
    /// </summary>
    public static GetResultRes Dummy() => new()
    {
        questStageMstId = 3, result = (int)QuestResultType.Win, clearCountAfter = 5, isHost = true, leftFriendMedalNum = 1,
        expBonus = 200, expTotal = 100, expBefore = 10, levelBefore = 10,
        jobExpBonus = 300, jobExpTotal = 2000, jobExpBefore = 20, jobLevelBefore = 1, moneyBonus = 150, moneyTotal = 12345,
        stageReward = [new() { objectType = (int)ObjectType.FreeCoin, num = 50 }],
        stageJoinReward = [new() { objectType = (int)ObjectType.Item, objectId = 5, num = 10 }],
        enemyReward = [.. Enumerable.Range(0, 10).Select(_ => Chest(Dice.Next(2) + 1))],
        friendRelationshipDataRecordList = [.. ((string[])["NONE", "FOLLOW", "FOLLOWED", "FRIEND"]).Select(Partner)],
        rankingEvent = new()
        {
            questEventMstId = 1, clearPoint = 1000, sp = 500, skillBonus = 500, enemyCount = 7, enemyBonus = 700, relationshipNum = 4,
            relationshipBonus = 400, time = 500, timeBonus = 500, totalPoint = 3100, beforePoint = 1000, afterPoint = 4100,
        },
        lovePointFavoriteMemberBonus = LoveBonus,
        lovePointRewardList = Love((5, 500, 10000), (3, 200, 5000), (2, 0, 2500)),
    };

    /// <summary>By the names of the gallery's buttons.</summary>
    public static GetResultRes Named(string name)
    {
        var result = Dummy();
        // Kept aside before the event is taken out, as the Loop case changes these points and puts
        // them back.
        var points = result.rankingEvent!;
        result.rankingEvent = null;
        result.stageReward = [];
        // A single gain, so only the first favourite gets a record: 10 points, 12 with the bonus.
        result.lovePointRewardList = Love((1, 0, 10));
        result.jobExpTotal = 0;
        var levels = UserLevelupMstModelRepository.Instance;
        // A name without a case gives the plain win as it stands here.
        switch (name)
        {
            case "Loss":
                (result.result, result.clearCountAfter, result.leftFriendMedalNum) = ((int)QuestResultType.Lose, 0, 0);
                result.comfort = "歌い続けるには、回復っす！\nデッキに1枚、回復のカードを入れるっすよ。";
                break;
            // With the first-clear rewards already emptied above, this leaves neither rewards nor
            // partners, and both notices show.
            case "Alone": (result.enemyReward, result.stageJoinReward, result.friendRelationshipDataRecordList) = ([], [], []); break;
            case "SubDeck":
                result.levelBefore = 59;
                // One point short of the row's LevelupExp, so that the experience gained is enough
                // to reach the next level.
                result.expBefore = levels.GetByLevel(59)!.LevelupExp - 1;
                result.openMaxSubDeckCardNum = 5;
                break;
            case "Top":
                result.levelBefore = levels.GetMaxLevel()!.Level - 1;
                result.expBefore = levels.GetByLevel(result.levelBefore)!.LevelupExp - 1;
                // The first favourite is at the top rank already. The second lacks 9 points to
                // reach it and gets 60, which is 50 with the bonus.
                result.lovePointRewardList =
                    Love((LoveLevels.Top, 0, 100), (LoveLevels.Top - 1, LoveLevels.Needs(LoveLevels.Top - 1) - 9, 50));
                break;
            case "Ranks": result.lovePointRewardList = Dummy().lovePointRewardList; break;
            case "Rewards":
                // The costume stands first because the popup announces the first reward, and so
                // its larger picture is seen.
                ObjectType[] kinds = [ObjectType.Costume, ObjectType.Item, ObjectType.Job, ObjectType.Pickup, ObjectType.FreeCoin];
                result.stageReward =
                    [.. kinds.Select(static kind => new StageRewardRecord { objectType = (int)kind, objectId = 2, num = 1 })];
                // The rarities go round 1, 2, 3, so each comes up ten times.
                result.enemyReward = [.. Enumerable.Range(0, 30).Select(static place => Chest(place % 3 + 1))];
                result.orvendData = new() { orvendType = 2, point = 1240, bonusValue = 35 };
                break;
            case "Loop":
                var ladder = new PointLadder(QuestRankingMstModelRepository.Instance.GetListByQuestEventMstId(points.questEventMstId));
                // Starting 100 below the highest step, the total passes it and still has two full
                // loops and 500 points to spend. The event's ladder must have a Loop.
                points.beforePoint = ladder.Highest - 100;
                points.totalPoint = ladder.Loop!.Value * 2 + 600;
                points.seriesBonusRatio = 50;
                // Worked out anew, as the values from Dummy no longer fit.
                points.afterPoint = points.beforePoint + points.totalPoint;
                result.rankingEvent = points;
                break;
        }
        return result;
    }

    /// <summary>
    /// Built from the master rows on each use.
    /// </summary>
    static LevelTable LoveLevels =>
        LevelTable.Of(LovePointLevelUpMstModelRepository.Instance.GetAll().Select(static row => (row.Level, row.LevelUpExp)));

    /// <summary>
    /// The list must not be empty, or the index fails.
    /// </summary>
    static T Any<T>(List<T> rows) => rows[Dice.Next(rows.Count)];
    static int AnyCard() => Any(CardMstModelRepository.Instance.GetAll()).CardMstId;

    static EnemyRewardRecord Chest(int rarity)
    {
        // An item or a card, with even chances.
        var (kind, id) = Dice.Next(2) == 0
            ? (ObjectType.Item, Any(ItemMstModelRepository.Instance.GetAll()).ItemMstId)
            : (ObjectType.Card, AnyCard());
        return new() { objectType = (int)kind, objectId = id, num = Dice.Next(2) + 1, treasureRarity = rarity };
    }

    /// <summary>
    /// The numbers are drawn separately, so two partners may share one. The index sets the name and
    /// makes every other partner, from the first on, a guild member.
    /// </summary>
    static FriendListRecord Partner(string relation, int index) => new()
    {
        userId = FirstFellow + Dice.Next(Fellows), name = $"ユーザ {index + 1}", relationship = relation, isGuild = index % 2 == 0,
        favoriteQiraMemberMstId = Any(QiraMemberMstModelRepository.Instance.GetAll().FindAll(static row => !row.IsDeleted)).QiraMemberMstId,
        costumeMstId = Any(CostumeMstModelRepository.Instance.GetAll()).CostumeMstId, leaderCardMstId = AnyCard(),
        level = Dice.Next(200) + 1, jobRoleType = Dice.Next(3) + 1, lastAccessTime = ServerTime.Now,
        totalPower = Dice.Next(100_000), totalAttack = Dice.Next(50_000), totalDefence = Dice.Next(30_000),
        fireCardNum = Dice.Next(10), waterCardNum = Dice.Next(10), windCardNum = Dice.Next(10),
    };

    /// <summary>For as many favourites as the player has.</summary>
    static LovePointRewardRecord[] Love(params (int Level, int Before, int Gained)[] gains)
    {
        var user = UserModelRepository.Instance.GetOwn()!;
        int[] favorites = [user.FavoriteQiraMember1, user.FavoriteQiraMember2, user.FavoriteQiraMember3];
        // Empty favourite places are dropped before pairing, and Zip stops at the shorter side: a
        // player with two favourites gets the first two gains.
        return [.. favorites.Where(static member => member > 0).Zip(gains, static (member, gain) =>
        {
            // The bonus is rounded up: 500 points become 600, and 7 become 9 from 8.4. Dividing by
            // 100.0 keeps the fraction that whole numbers would lose.
            var total = (int)Math.Ceiling(gain.Gained * (100 + LoveBonus) / 100.0);
            // The level and points after are derived from the same table, so the record agrees
            // with the ranks the game knows.
            var after = LoveLevels.Walk(new(gain.Level, gain.Before), total);
            return new LovePointRewardRecord
            {
                qiraMemberMstId = member, lovePointLevelBefore = gain.Level, lovePointExpBefore = gain.Before, lovePointExp = gain.Gained,
                lovePointExpTotal = total, lovePointLevelAfter = after.Level, lovePointExpAfter = after.Exp,
            };
        })];
    }
}
