/*
 * Plays the won amounts as a chain in which the end callback of one count-up starts the next:
 * coach experience, ring experience, money, award points, and then the first reward. A level-up
 * interrupts the chain with an overlay, and the matching End method has to be called for it to go
 * on. counting holds the running step, so SkipExpAndRewardAnimation stops that one tween and sets
 * the panels to their totals. ShowGainsBefore must have given the panels their starting levels
 * before the chain begins.
 */
using Duzoru.Config;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.QuestOutBattleResult;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// Coach, ring, gold and award count up one after the other. A tap ends them all, and then no level is celebrated.
public sealed partial class QuestOutBattleResultController : ICoachLevelUpEventHandler, IRingLevelUpEventHandler
{
    const float CountTime = 1, Breath = 0.1f, BonusPause = 1.2f;
    const int LevelUpVoice = 114;

    /// <summary>The count-up that is on, or the pause before the next.</summary>
    Tween? counting;
    Tween? orvendPointBonusTwinner;
    int afterCoachLevel, afterRingLevel;

    [Authored] GainPanel coachPointParts = null!;
    [Authored] GainPanel ringPointParts = null!;
    [Authored] GainPanel goldPointParts = null!;
    [Authored] OrvendPointPanel orvendPointParts = null!;
    [Authored] CoachLevelUpAnimation coachLevelUpAnimation = null!;
    [Authored] CoachLevelUpAnimation coachLevelUpSubDeckAnimation = null!;
    [Authored] RingLevelUpAnimation ringLevelUpAnimation = null!;
    [Authored(Optional = true)] int openDefaultSubDeckCardNum;

    public void StartCoachExpAnimation()
    {
        nextAnimationLock = false;
        // The level comes from the panel once its count is over: ending on 11 with a levelBefore
        // of 9 stores 11 and opens the overlay once, not once per level.
        CountExp(coachPointParts, questResult.expTotal, level =>
        {
            afterCoachLevel = level;
            animState = level > questResult.levelBefore ? AnimationState.CoachLvUp : AnimationState.RingExp;
            if (animState == AnimationState.CoachLvUp) StartCoachLvUpAnimation();
            else counting = Later(coachPointParts.IsAtTop ? 0 : Breath, StartRingExpAnimation);
        });
    }

    public void StartRingExpAnimation() => CountExp(ringPointParts, questResult.jobExpTotal, level =>
    {
        afterRingLevel = level;
        // IsRingAtTop reads jobModel, which was downloaded after the quest, so a ring that is at
        // its highest level now gets no overlay and no pause before the gold.
        animState = !IsRingAtTop && level > questResult.jobLevelBefore ? AnimationState.RingLvUp : AnimationState.Gold;
        if (animState == AnimationState.RingLvUp) StartRingLvUpAnimation();
        else counting = Later(IsRingAtTop ? 0 : Breath, StartGoldAnimation);
    });

    public void StartGoldAnimation() => counting = Count(0, questResult.moneyTotal, CountTime, goldPointParts.ShowGained, () =>
    {
        animState = AnimationState.OrvendPoint;
        counting = Later(Breath, StartOrvendPointAnimation);
    });

    public void StartOrvendPointAnimation()
    {
        // Without an award the step is passed over at once, so the first reward still gets its
        // turn.
        if (questResult.orvendData is not { } award)
        {
            OrvendPointAnimationComplete();
            return;
        }
        // The bonus plays beside the count, not after it. BonusPause leaves it 1.2 seconds more
        // once the number stands, where Breath would leave 0.1.
        counting = Count(0, award.point, CountTime, orvendPointParts.ShowPoint,
            () => counting = Later(award.bonusValue != 0 ? BonusPause : Breath, OrvendPointAnimationComplete));
        StartOrvendPointBonusAnimation();
    }

    public void StartOrvendPointBonusAnimation()
    {
        if (questResult.orvendData is { bonusValue: not 0 }) orvendPointBonusTwinner = orvendPointParts.PlayBonus().On(this);
    }

    public void OrvendPointAnimationComplete()
    {
        animState = AnimationState.FirstReward;
        StartFirstRewardAnimation();
    }

    public void SkipExpAndRewardAnimation()
    {
        nextAnimationLock = false;
        StopSe(nowSeData);
        // Stopping comes before the totals are set, or a running count would write its lower
        // values over them.
        counting?.Stop();
        SetFixCoachExp();
        SetFixRingExp();
        SetFixGold();
        SetFixOrvendPoint();
        // Relies on the order in which AnimationState declares its values: before DropReward the
        // first reward still has to be shown, from there on the reward list is put at its end.
        if (animState < AnimationState.DropReward) OrvendPointAnimationComplete();
        else
        {
            Run(SetFixReward());
            animState = AnimationState.EndDropReward;
        }
    }

    public void SetFixCoachExp() => coachPointParts.ShowGained(questResult.expTotal);
    public void SetFixRingExp() => ringPointParts.ShowGained(questResult.jobExpTotal);
    public void SetFixGold() => goldPointParts.ShowGained(questResult.moneyTotal);
    /// <summary>
    /// Shows 0 without an award; InitializeCommonView has hidden the panel then.
    /// </summary>
    public void SetFixOrvendPoint() => orvendPointParts.ShowPoint(questResult.orvendData?.point ?? 0);

    public void StartCoachLvUpAnimation()
    {
        var levels = UserLevelupMstModelRepository.Instance;
        // Both levels must have a row, since a missing one would be passed on as null.
        SetCoachLevelUpAnimation(levels.GetByLevel(questResult.levelBefore)!, levels.GetByLevel(afterCoachLevel)!);
        PlaySe(soundConfig.SeLevelUp);
    }

    public void SetCoachLevelUpAnimation(UserLevelupMstModel beforeMst, UserLevelupMstModel afterMst)
    {
        var opened = questResult.openMaxSubDeckCardNum;
        // With an authored default of 3, an opened number of 3 takes the plain overlay with 0
        // places, and 4 takes the sub-deck overlay with 4.
        var (overlay, places) = opened == openDefaultSubDeckCardNum ? (coachLevelUpAnimation, 0) : (coachLevelUpSubDeckAnimation, opened);
        overlay.SetData(beforeMst, afterMst, questResult.maxDeckCardNumBefore, questResult.maxDeckCardNumAfter, places);
        overlay.SetMemberImage(favoriteMemberImageHolder!);
        overlay.StartAnimation();
    }

    public void PlayCoachLevelUpVoice() => Say(LevelUpVoice);

    public void EndCoachLevelUpAnimation()
    {
        // Either of the two may have been on, so both are hidden.
        coachLevelUpAnimation.Node.Active = coachLevelUpSubDeckAnimation.Node.Active = false;
        animState = AnimationState.RingExp;
        StopSe(nowSeData);
        StartRingExpAnimation();
    }

    public void StartRingLvUpAnimation()
    {
        ringLevelUpAnimation.SetData(questResult.jobLevelBefore, afterRingLevel, jobModel);
        ringLevelUpAnimation.StartAnimation();
        PlaySe(soundConfig.SeLevelUp);
    }

    public void EndRingLevelUpAnimation()
    {
        ringLevelUpAnimation.Node.Active = false;
        animState = AnimationState.Gold;
        StopSe(nowSeData);
        StartGoldAnimation();
    }

    bool IsRingAtTop => jobModel.JobLevel >= jobModel.JobMaxLevel;

    void ShowGainsBefore()
    {
        var coachLevels = LevelTable.Of(UserLevelupMstModelRepository.Instance.GetAll().Select(static row => (row.Level, row.LevelupExp)));
        var ringLevels = new LevelTable(jobModel.JobMaxLevel, static level => LoadedConfig.JobLevelExp[level]);
        coachPointParts.Show(questResult.expBonus, coachLevels, new(questResult.levelBefore, questResult.expBefore));
        // A ring now at its top has no next level to count towards, so it is shown at its highest
        // level with 0 instead of its values before the quest.
        ringPointParts.Show(questResult.jobExpBonus, ringLevels,
            IsRingAtTop ? new(jobModel.JobMaxLevel, 0) : new(questResult.jobLevelBefore, questResult.jobExpBefore));
        ringPointParts.ShowPicture(GetSprite((int)ObjectType.Job, jobModel.JobMstId));
        goldPointParts.Show(questResult.moneyBonus);
        if (questResult.orvendData is { } award) orvendPointParts.Show(award);
    }

    /// <summary>It ends early where the top is reached, and doesn't begin there.</summary>
    /// <param name="done">Hears the level at the end.</param>
    void CountExp(GainPanel panel, int total, Action<int> done)
    {
        if (panel.IsAtTop) done(panel.Level);
        else counting = Count(0, total, CountTime, gained =>
        {
            panel.ShowGained(gained);
            // Finishing early leads to done with the top level. The test gained < total leaves the
            // last step alone, since the count ends there by itself.
            if (panel.IsAtTop && gained < total) counting!.Finish();
        }, () => done(panel.Level));
    }
}
