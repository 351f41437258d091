/*
 * Pins which fields the battle records take from pushed data and which they keep. Each test builds
 * a record with known values, loads data whose values differ, and compares both the fields that
 * moved and those that stayed. The queued hit point change and the action data are covered too,
 * above all for what survives their Clear.
 */
using Duzoru.Data.QuestBattle;
using Zephan.Http.Util;

namespace Tests.Features.Quest.Battle;

public class QuestBattleRecordTests
{
    static readonly QuestBattleJoinRoomMemberData Joined = new()
    {
        userId = 12, guildDataId = 3, name = "りん", hp = 900, maxHp = 1000, modeType = 1, maxModeChangeNum = 4,
    };

    [Fact]
    public void A_member_starts_from_what_the_room_told()
    {
        var member = new QuestBattleMemberRecord(Joined);
        Assert.Equal(("12_3", "りん", 900, 1000, 1), (member.id, member.name, member.hp, member.maxHp, member.modeType));
        // maxModeChangeNum stays 0 although the room data says 4, so the last form has to be set
        // separately.
        Assert.Equal((0, false, null), (member.maxModeChangeNum, member.isRetire, member.assetBundleName));
    }

    [Fact]
    public void The_situation_moves_the_figures_and_leaves_the_targets()
    {
        // Targets are set on the record beforehand so that the pushed 9s would show if they were
        // taken over. The push also leaves its userId at 0, yet the record keeps 12.
        var member = new QuestBattleMemberRecord(Joined) { enemyTargetMemberRank = 2, ownTargetMemberRank = 5 };
        member.LoadSituation(
            new() { hp = 10, questSpMax = 8, isAuto = 1, modeType = 2, enemyTargetMemberRank = 9, ownTargetMemberRank = 9 });
        // A null situation changes nothing; the figures of the load before it remain.
        member.LoadSituation(null);
        Assert.Equal((10, 8, 1, 2), (member.hp, member.questSpMax, member.isAuto, member.modeType));
        Assert.Equal((2, 5, 12), (member.enemyTargetMemberRank, member.ownTargetMemberRank, member.userId));
    }

    [Fact]
    public void A_member_who_returns_is_active_again_in_its_old_form()
    {
        // The two records differ in every field asserted below, so each value tells where it came
        // from: hp, attribute and skeleton come from the newer one, while form, kind and auto stay
        // with the old.
        var member = new QuestBattleMemberRecord(Joined) { isRetire = true, isAuto = 1, kind = 6 };
        var newer = new QuestBattleMemberRecord(Joined) { hp = 1, modeType = 3, kind = 7, attribute = 2, skeletonResourceName = "new" };
        member.LoadSameMember(newer);
        Assert.Equal((false, 1, 2, "new"), (member.isRetire, member.hp, member.attribute, member.skeletonResourceName));
        Assert.Equal((1, 6, 1), (member.modeType, member.kind, member.isAuto));
    }

    [Fact]
    public void The_rest_of_a_situation_goes_to_its_records()
    {
        var guild = new QuestBattleGuildRecord { guildDataId = 1, side = 1 };
        // guildDataId and side identify the record and are kept; the combo figures are replaced.
        guild.LoadSituation(new() { guildDataId = 9, side = 2, comboCount = 5, comboRate = 30, enableComboQira = 1 });
        Assert.Equal((1, 1, 5, 30, 1), (guild.guildDataId, guild.side, guild.comboCount, guild.comboRate, guild.enableComboQira));

        // isRare stays at 1 although the push says 0.
        var battle = new QuestBattleValue { isRare = 1 };
        battle.LoadSituation(new() { isRare = 0, currentWaveNum = 2, result = 1, teamBurstGauge = 50 });
        Assert.Equal((1, 2, 1, 50), (battle.isRare, battle.currentWaveNum, battle.result, battle.teamBurstGauge));

        var burst = new QuestBattleSituationTeamBurstValue();
        var situation = new QuestBattleSituationTeamBurstData { player5SelectSymbolId = 4, endTime = new(2030, 1, 1), effect = [new()] };
        burst.LoadSituation(situation);
        // The strict comparison fails if either side has a public member that the other lacks, so
        // a field added to the pushed data must be added to the value too.
        Assert.Equivalent(situation, burst, strict: true);
        // The effect list is taken over by reference, so a later change to it shows on both sides.
        Assert.Same(situation.effect, burst.effect);

        // Data for another user is ignored, and so is null. The target therefore stays 0 until a
        // load names user 1.
        var shared = new QuestBattleSharedFromUserRecord { userId = 1 };
        shared.Load(new() { userId = 2, enemyTargetMemberRank = 3 });
        shared.Load(null);
        Assert.Equal(0, shared.enemyTargetMemberRank);
        shared.Load(new() { userId = 1, enemyTargetMemberRank = 3 });
        Assert.Equal(3, shared.enemyTargetMemberRank);
    }

    [Fact]
    public void A_change_of_hit_points_waits_twenty_seconds()
    {
        var queued = new DateTime(2030, 1, 1);
        var entry = new QuestBattleHpVariationData(4, 7, -50, 300, 1000, queued);
        Assert.Equal((true, 0), (entry.IsSet, entry.TargetValue));

        // The limit is exclusive: at exactly twenty seconds the entry still counts, one tick later
        // it has expired.
        using var clock = new StoppedClock(queued.AddSeconds(20));
        Assert.False(entry.IsExpire);
        ServerTime.Now = queued.AddSeconds(20).AddTicks(1);
        Assert.True(entry.IsExpire);

        // The new data is stamped an hour later. Were that stamp in force at the end, the entry
        // would not be expired under this clock.
        entry.SetData(new QuestBattleHpVariationData(5, 8, 10, 250, 1000, queued.AddHours(1)) { TargetValue = 260 });
        Assert.Equal((5, 8, 260), (entry.Index, entry.HistoryId, entry.TargetValue));
        entry.Clear();
        Assert.Equal((false, -1, 0, 0), (entry.IsSet, entry.HistoryId, entry.TargetValue, entry.MaxValue));
        Assert.True(entry.IsExpire); // it keeps the moment at which it was queued
    }

    [Fact]
    public void A_cleared_action_keeps_its_history()
    {
        var action = new ActionData { QuestHistoryId = 3, CardMstId = 4 };
        Assert.Equal((1, -1), ((int)action.AttackEffect, action.ActionUserId));
        // killed arrives as a number: 2 is read as a kill, -1 is not.
        Assert.True(action.AddActionDetailData(default, 1, default, 5, 9, killed: 2).Killed);
        Assert.False(action.AddActionDetailData(default, 1, default, 5, 9, killed: -1).Killed);
        // Clear empties the detail list but leaves the history and card ids, so a caller that
        // reuses the object must set those itself.
        action.Clear();
        Assert.Equal((3, 4, 0), (action.QuestHistoryId, action.CardMstId, action.ActionDetailDataList.Count));
    }
}
