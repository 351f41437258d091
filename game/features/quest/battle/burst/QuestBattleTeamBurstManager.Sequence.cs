/*
 * Runs a burst as two routines, one after the other. Gather covers the stage in white, swaps it
 * for the wood, and waits there for the server's attack and the end of the title. It then brings
 * the stage back and starts Attack, which plays the gifts and the main attack, waits for the clip
 * to end, shows the damage and resets the shared lists. The waits look at states noted through
 * Reach by the server's answer, by callbacks and by clips. BreakOff leaves the course at whatever
 * point it has got to.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;

namespace Duzoru.Manager.QuestBattle;

// The course of a burst. From the main attack to its end it must fit into the ten seconds that the server leaves for it.
public sealed partial class QuestBattleTeamBurstManager
{
    /// <summary>
    /// Seconds given to each gift. Two gifts take 2.4 of the ten seconds, one takes 1.2.
    /// </summary>
    const float SubEffectTime = 1.2f;

    static readonly SideType[] sides = [SideType.Rhs, SideType.Lhs];

    public void TeamBurstEffectPlay() => Run(Attack());

    /// <summary>The battle ends in the middle of it: the stage comes back, and the singers hide nothing of what is shown there.</summary>
    public void BreakOff()
    {
        // Makes the call harmless when no burst is playing, and a second call does nothing because
        // the flag is down by then.
        if (!IsPlaySequence) return;
        IsPlaySequence = false;
        // Must come before the container goes: Gather reaches it through Wood, which would be null
        // for a routine that ran on.
        StopRoutines();
        DestroyTeamBurstContainer();
        ShowStage();
        Array.ForEach(sides, Characters.ShowCharacterStatusBySide);
        CutinSpriteCameraSetActive(true);
    }

    /// <summary>Into the wood, until the server's attack has come and the title has played.</summary>
    IEnumerator Gather()
    {
        Wood.BurstStartInit();
        Reach(TeamBurstSequenceState.PlayWhiteOut);
        Wood.PlayWhiteOut(() => Reach(TeamBurstSequenceState.CompleteWhiteOut), isEasing: true);
        // The callback ends the wait below, so the stage is swapped for the wood only once the
        // white covers it.
        yield return Until(TeamBurstSequenceState.CompleteWhiteOut);

        BattleSounds.Play(soundConfig.BgmTeamBurst);
        Ui.ComboCounter.Hide();
        Wood.ShowAllBackgroundEffect(true);
        // the wood covers all of it
        Resources.BackgroundBattle.Active = false;
        Array.ForEach(sides, Characters.HideCharacterBySide);
        BattleSounds.Play(soundConfig.SeTeamBurstSequenceStart);
        Choice.ShowSelectedItemList();
        Wood.PlayWhiteOutEnd(1.5f);
        Reach(TeamBurstSequenceState.EndWhiteOut);
        yield return null;

        Wood.JoinPlayerAnimatorStartTrigger();
        BattleSounds.Play(soundConfig.SeTeamBurstSequenceCircleApper);
        Reach(TeamBurstSequenceState.WaitJoinPlayer);
        Log.Debug("プレイヤー参加待ち");
        // Ends at once if the attack was announced while the white was still rising, since the
        // state stays noted.
        yield return Until(TeamBurstSequenceState.AttackExecute);

        Log.Debug("全プレイヤー参加した");
        Wood.JoinPlayerAnimatorCompleteTrigger();
        BattleSounds.Play(soundConfig.SeTeamBurstSequenceTextEffect);
        BattleSounds.Play(soundConfig.SeTeamBurstSequenceVortexEffect);
        // The title's clip reports its end through SetPlayTeamBurstTextEnd.
        yield return Until(TeamBurstSequenceState.PlayTeamBurstTextEnd);

        Wood.HideObject();
        ShowStage();
        // ShowStage has just brought the characters back. Their status stays hidden until the
        // attack is over, so that the bars appear just before they fall.
        Array.ForEach(sides, Characters.HideCharacterStatusBySide);
        yield return Wait.Seconds(0.3f);

        Reach(TeamBurstSequenceState.PlayAttack);
        TeamBurstEffectPlay();
    }

    /// <summary>Back on the stage: the two gifts, the comets, and what they have done.</summary>
    IEnumerator Attack()
    {
        foreach (var gift in new[] { sub1EffectType, sub2EffectType }.Where(gift => gift != TeamBurstEffectType.None))
        {
            // Only coaches who joined this burst and still stand play the motion, though the main
            // attack below moves all who stand.
            foreach (var coach in Standing.Where(coach => joinPlayerUserIdList.Contains(coach.UserId)))
                coach.PlayDirectMotion("SkillSupport");
            TeamBurstSubEffectPlay(gift);
            yield return Wait.Seconds(SubEffectTime);
        }
        MoveAll(CharacterState.Idle);
        yield return null;

        Choice.PlayAttackLevel(mainEffectLevel, mainEffectName);
        TeamBurstAttackEndEffectPlay();
        MoveAll(CharacterState.TeamBurst2);
        TeamBurstAttackEndEffectDamageMotionPlay();
        // Reported by the end effect through OnEndTeamBurstAttackEndEffectPlay. Without that
        // report nothing below would run, and IsPlaySequence would stay true.
        yield return Until(TeamBurstSequenceState.EndAttack);

        Array.ForEach(sides, Characters.ShowCharacterStatusBySide);
        yield return Wait.Seconds(0.2f);

        ShowDamage();
        Ui.ComboCounter.Show();
        // Runs while IsPlaySequence is still true and the joiners are still listed, so the
        // callback sees the burst as not yet over.
        teamBurstAllSequenceEndCallback?.Invoke();
        MoveAll(CharacterState.Idle);
        IsPlaySequence = false;
        // The lists are emptied last: ShowDamage reads the held blows, and the gifts, flinches and
        // end effect use the lists while the attack plays. What stayed in them would count for the
        // next burst.
        joinPlayerUserIdList.Clear();
        receivedEnemyList.Clear();
        attributeTypeList.Clear();
        CutinSpriteCameraSetActive(true);
        CharacterChatPartsListView.Instance?.DisplayEnable(true);
        Ui.AiModeChangeButtonActivate(true);
        Log.Debug("全てのチームバーストシーケンス終了");
    }

    /// <summary>
    /// Shared by the normal return from the wood and by BreakOff. It also deletes the icons of the
    /// chosen symbols, so the next burst begins with an empty row.
    /// </summary>
    static void ShowStage()
    {
        Resources.BackgroundBattle.Active = true;
        Array.ForEach(sides, Characters.ShowCharacterBySide);
        Choice.ResetSelectedItemList();
        Choice.HideSelectedItemList();
    }

    /// <summary>
    /// Evaluated anew at each loop, so a coach who falls between two motions is left out of the
    /// second.
    /// </summary>
    static IEnumerable<QuestBattleCharacterPlayer> Standing =>
        Characters.On(SideType.Lhs).OfType<QuestBattleCharacterPlayer>().Where(coach => !coach.IsDeadStatus());

    static void MoveAll(CharacterState motion)
    {
        foreach (var coach in Standing) coach.PlayDirectMotion(motion.ToString());
    }
}
