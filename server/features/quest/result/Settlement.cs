/*
 * Turns an ended battle into rewards and into the record that the result screen reads. Settle
 * starts from Unpaid, which notes the player's state and assumes a loss; a win then goes through
 * Pay, which grants and writes down growth, clear rewards, chests, joining thanks, event points
 * and affection. A loss gets a line of comfort instead. Either way the record ends on the player's
 * ResultShelf. Rewards are granted along the way, so Settle must run once for a battle.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Server.Items;
using Server.Quest;
using Server.QuestBattle;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.QuestResults;

/// Pays a quest, in the very transaction in which its battle ends, and keeps what the result screen will show.
sealed class Settlement(Call call, Battle battle)
{
    public const int FriendMedal = 8;

    const string Reason = "クエストの報酬";

    readonly Outset outset = battle.Outset;
    readonly QuestStage stage = call.Atlas.Stage(battle.Outset.StageId);
    readonly Rings.Rings rings = new(call);

    public void Settle()
    {
        // Must come before Pay: the level, experience and gold "before" are read from the live
        // user, which Pay changes.
        var result = Unpaid();
        if (battle.Result == QuestBattleResultType.Win) Pay(result);
        else result.comfort = Comfort.Of(call.Master, battle);
        // Joined bursts count in a defeat too.
        call.Announce(Deed.BurstJoined, times: battle.BurstsJoined);
        int[] partners = [.. battle.Party.Where(singer => singer != battle.Player).Select(singer => singer.Id)];
        // Partners are kept as ids alone, so that the result call can describe them as they are
        // when it is asked.
        call.Player.Get<ResultShelf>().Add(new(battle.Id, partners, result));
    }

    /// <summary>
    /// The ring worn when the quest began earns the experience, even if another has been put on
    /// since. The one worn now stands in if that ring isn't found.
    /// </summary>
    Rings.OwnedRing Ring => rings.Find(outset.RingId) ?? rings.Worn;

    /// All that a loss says, and where a win starts from.
    GetResultRes Unpaid() => new()
    {
        questStageMstId = stage.Id,
        result = (int)QuestResultType.Lose,
        isHost = outset.IsHost,
        expBonus = outset.Rates.Exp,
        jobExpBonus = outset.Rates.RingExp,
        moneyBonus = outset.Rates.Gold,
        levelBefore = call.User.level,
        expBefore = call.User.exp,
        jobLevelBefore = Ring.Level,
        jobExpBefore = Ring.Exp,
        moneyBefore = call.User.money,
        maxDeckCardNumBefore = call.User.maxDeckCardNum,
        maxDeckCardNumAfter = call.User.maxDeckCardNum,
        leftFriendMedalNum = new FriendMedals(call).Left,
        enemyReward = [],
        stageReward = [],
        stageJoinReward = [],
        lovePointRewardList = [],
    };

    void Pay(GetResultRes result)
    {
        result.result = (int)QuestResultType.Win;
        PayGrowth(result);
        PayClear(result);
        // Open grants as it converts. The list is built at once, so each chest pays a single time.
        result.enemyReward = [.. battle.Beaten.SelectMany(shadow => shadow.Chests).Select(Open)];
        if (!outset.IsHost) PayJoining(result);
        result.rankingEvent = new EventPoints(call, battle, stage).Pay(Grant);
        Affection.Pay(call, battle, stage, result);

        call.Announce(Deed.QuestCleared, stage.Id);
        if (stage.IsStory) call.Announce(Deed.StoryStageCleared, stage.Id);
        if (stage.IsFestival) call.Announce(Deed.FestivalQuestCleared, stage.Id);
        call.Announce(Deed.BossBeaten, stage.Boss.questEnemyMstId);
    }

    void PayGrowth(GetResultRes result)
    {
        const int ringExpForAnExp = 5;
        // Noted before the experience is given, since a new level may open places; the difference
        // is what the screen announces.
        var subDeckPlaces = call.User.maxSubDeckCardNum;
        // Rates are percentages, and the division drops the fraction: 30 experience at 150 gives
        // 45, and the ring, at five times as much, gets 225.
        call.GainExperience(result.expTotal = stage.Row.exp * outset.Rates.Exp / 100);
        rings.Polish(Ring, result.jobExpTotal = ringExpForAnExp * stage.Row.exp * outset.Rates.RingExp / 100);
        Grant(Reward.Gold(result.moneyTotal = stage.Row.money * outset.Rates.Gold / 100));
        result.maxDeckCardNumAfter = call.User.maxDeckCardNum;
        result.openMaxSubDeckCardNum = call.User.maxSubDeckCardNum - subDeckPlaces;
    }

    /// A quest counts for the week in which it began.
    void PayClear(GetResultRes result)
    {
        result.clearCountAfter = new Quests(call.At(outset.Began)).RecordClear(stage);
        if (stage.Stamp(result.clearCountAfter) is { } stamp) Grant(stamp);
        // The stamp above can come with any clear; this reward needs a count of exactly 1 and a
        // number above 0.
        if (result.clearCountAfter > 1 || stage.FirstClear is not { Number: > 0 } first) return;
        Grant(first);
        result.stageReward = [new() { objectType = (int)first.Type, objectId = first.Id, num = first.Number }];
    }

    /// <summary>
    /// Grants the prize and returns its entry for the screen, so what is shown and what is paid
    /// come from the same chest.
    /// </summary>
    EnemyRewardRecord Open(Chest chest)
    {
        var (grade, prize) = chest;
        Grant(prize);
        return new() { objectType = (int)prize.Type, objectId = prize.Id, num = prize.Number, treasureRarity = (int)grade };
    }

    void PayJoining(GetResultRes result)
    {
        const int forAFriend = 5, forAStranger = 2;
        var (company, medals) = (new Company(call), new FriendMedals(call));
        // Take returns how many medals were really earned, which may be fewer than asked for. At 0
        // the guest gets 2 silver medals instead, friend or stranger.
        var earned = medals.Take(company.Follows(outset.HostId) || company.IsGuildMate(outset.HostId) ? forAFriend : forAStranger);
        var thanks = earned > 0 ? Reward.Item(FriendMedal, earned) : Reward.Item(Stock.SilverMedal, forAStranger);
        Grant(thanks);
        result.stageJoinReward = [new() { objectType = (int)thanks.Type, objectId = thanks.Id, num = thanks.Number }];
        // Read again after Take, because Unpaid noted the number from before.
        result.leftFriendMedalNum = medals.Left;
    }

    /// The result screen doesn't fetch the player's costumes again; the present box does.
    void Grant(Reward reward)
    {
        if (reward.Type == ObjectType.Costume) new Presents(call).Keep(reward, Reason);
        else call.Grant(reward, Reason);
    }
}
