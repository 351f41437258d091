/*
 * Carries the battle from one wave to the next. Beginning the state starts one coroutine, which
 * runs the field change alongside either the boss warning or the ordinary wave display, waits for
 * that change, and hands over to one of two authored states. The field change empties the enemy
 * side, moves party and scenery together, brings in the new members and stage, and then lets the
 * fallen reappear. Leaving the state writes the treasure and wave counts to the screen.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The party runs on, the scenery passes, and the next shadows come in.</summary>
public sealed class QuestBattleWaveTransitionDramaFsm : QuestBattleFsmBase
{
    const float RunTime = BattleConfig.WaveChangeMoveBackgroundTime, RunDistance = 23;

    [Authored] QuestBattleFsmBase onFinishToNormalWave = null!, onFinishToBossWave = null!;

    /// <summary>Seconds of silence under the warning, before the boss's music.</summary>
    [Authored] float bossWaveBgmDelay;

    /// <summary>
    /// Counts the boss flag only while the quest data describes the session's wave: with the
    /// session at wave 12 and the quest data still at 11, the answer is false whatever the flag
    /// says. It is worked out anew at both reads.
    /// </summary>
    static bool IsBossNext => Session.CurrentWaveMstId == Quest.CurrentWaveMstId && Quest.IsBossWave;

    public override void OnStateBegin()
    {
        RunWhileCurrent(PlayWaveTransitionDrama());
        Ui.AllActionButtonSetMask(true);
    }

    public override void OnStateEnd()
    {
        Ui.SetRewardCount(Quest.GainGoldTreasureNum, Quest.GainSilverTreasureNum, Quest.GainBronzeTreasureNum);
        Ui.UpdateWaveCount();
    }

    public void CharacterMoveNextWave()
    {
        foreach (var coach in Characters.On(SideType.Lhs))
            Controller.ActionBehaviour.Enqueue(QuestActionType.ActionPlayerDashToNextWave, SideType.Lhs, coach.UserId, RunTime);
    }

    /// <summary>
    /// The target is relative to where the scenery stands now, so runs add up: from X 0 it goes to
    /// -23, the next time to -46.
    /// </summary>
    public Tween MoveBackground(float duration, Action? callback) => Resources.BackgroundBattle
        .MoveXTo(Resources.BackgroundBattle.Position.X - RunDistance, duration).Ease(Ease.InOutSine).OnComplete(() => callback?.Invoke());

    IEnumerator PlayWaveTransitionDrama()
    {
        Ui.SkillAttackButtonEffectReset();
        Ui.AllActionButtonActivate(false);
        // Started without waiting, so that the warning or wave display plays over the run; the
        // yield further down waits for its end.
        var change = Run(OnWaveChange(null));
        if (IsBossNext)
        {
            SoundManager.Instance?.StopBgmAll();
            Run(Ui.PlayWarning());
            yield return Wait.Seconds(bossWaveBgmDelay);
            BattleSounds.Play(sounds => sounds.BgmBoss);
        }
        else Ui.PlayWaveChange();
        yield return change;
        Transition(IsBossNext ? onFinishToBossWave : onFinishToNormalWave);
    }

    IEnumerator OnWaveChange(Action? callback)
    {
        Characters.RemoveCharacterOnSide(SideType.Rhs);
        yield return null;

        // the fallen can't run: bubbles carry them along
        var fallen = Characters.GetCharacterLhsDeadList().ConvertAll(coach => (coach.UserId, Place: coach.CharacterPosition));
        // Ids and places were copied into a list beforehand, so the same coaches come back at the
        // end even if the dead list changes meanwhile.
        Characters.HideLhsCharacter(fallen.Select(coach => coach.UserId));
        var bubbles = fallen.ConvertAll(coach => Resources.DeadAvatarWaveTransitionInEffect.ShowAt(Resources.EffectViewSlot, coach.Place));

        CharacterMoveNextWave();
        var scenery = MoveBackground(RunTime, null);
        yield return this.RhsMemberInit(null);
        yield return this.StageInit(null);
        yield return scenery;
        yield return Wait.Seconds(0.8f);

        bubbles.ForEach(bubble => bubble.Destroy());
        foreach (var (_, place) in fallen)
            Resources.DeadAvatarWaveTransitionOutEffect.ShowAt(Resources.EffectViewSlot, place + new Vector3(0.2f, 0.5f, 0));
        yield return Wait.Seconds(0.2f);
        Characters.ShowLhsCharacter(fallen.Select(coach => coach.UserId));
        this.SetRandomTargetEnemySide();
        callback?.Invoke();
    }
}
