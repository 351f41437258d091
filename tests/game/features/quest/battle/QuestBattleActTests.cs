/*
 * Checks how the records of one act are folded into the details that the stage plays. Fold turns
 * short tuples into influence records and passes them to BuildActionData; the tests then compare
 * target, kind and amounts of what comes out.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;

namespace Tests.Features.Quest.Battle;

public sealed class QuestBattleActTests
{
    /// <summary>
    /// beforeHp falls by one per record, which shows from which record a detail took it: 100 is the
    /// first, 99 the second.
    /// </summary>
    static ActionData Fold(params (int Receiver, ActionFlag Flag, int Value)[] records) => new QuestBattlePlayManager().BuildActionData(
        records.Select((record, i) => new QuestBattleUserActInfluenceData
        {
            receivedUserId = record.Receiver, actionFlag = (int)record.Flag, actionValue = record.Value, beforeHp = 100 - i,
        }))!;

    [Fact]
    public void A_receiver_is_hit_once_for_the_sum_and_healed_once()
    {
        // Damage adds up, 30 + 12 = 42, with the hp from before the first blow. Recovery is not
        // summed: the first 5 stands and the 9 is dropped. A record without a flag yields no
        // detail.
        var act = Fold((1, ActionFlag.Damage, 30), (2, ActionFlag.Recovery, 5), (1, ActionFlag.Damage, 12), (2, ActionFlag.Recovery, 9),
            (3, ActionFlag.None, 1));
        Assert.Equal([(1, ActionDetailFlag.Damage, 42, 100), (2, ActionDetailFlag.Recovery, 5, 99)],
            act.ActionDetailDataList.Select(detail => (detail.TargetUserId, detail.ActionDetailFlag, detail.ActionValue, detail.BeforeHp)));
    }

    /// <summary>
    /// The signs choose the flag, and a zero leaves its side out; two zeros count as an attack
    /// buff. Defence comes first in the input, yet attack still lands in ActionValue and defence in
    /// SubActionValue.
    /// </summary>
    [Theory]
    [InlineData(1, 2, ActionDetailFlag.AttackBuffDefenceBuff)]
    [InlineData(1, -2, ActionDetailFlag.AttackBuffDefenceDebuff)]
    [InlineData(-1, 2, ActionDetailFlag.AttackDebuffDefenceBuff)]
    [InlineData(-1, -2, ActionDetailFlag.AttackDebuffDefenceDebuff)]
    [InlineData(0, 2, ActionDetailFlag.DefenceBuff)]
    [InlineData(0, -2, ActionDetailFlag.DefenceDebuff)]
    [InlineData(-1, 0, ActionDetailFlag.AttackDebuff)]
    [InlineData(0, 0, ActionDetailFlag.AttackBuff)]
    public void Changes_of_both_levels_become_one(int attack, int defence, ActionDetailFlag expected)
    {
        var change = Assert.Single(Fold((1, ActionFlag.DefenceBuff, defence), (1, ActionFlag.AttackBuff, attack)).ActionDetailDataList);
        Assert.Equal((expected, attack, defence), (change.ActionDetailFlag, change.ActionValue, change.SubActionValue));
    }
}
