/*
 * Plays what a member's queue holds. Attack, siege attack, support and recovery share Perform,
 * which waits a moment, walks her out, plays the motion with its hits and walks her home. Flinch,
 * fall, change of place and art hit are short coroutines without that frame. Perform touches state
 * that outlives it, namely animator flags, callbacks, her place and the gauges of her targets, so
 * a step that changes more of it needs its undoing in the finally block.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.Character;

/// <summary>
/// The names match coroutines of GvgCharacterActionView, but nameof resolves here to the enum's own
/// member. Renaming a coroutine alone therefore raises no compile error in this list.
/// </summary>
public enum GvgActionInfo
{
    None = 0,
    [BattleActionInfo(nameof(ActionPlayerAttack), 4)] ActionPlayerAttack,
    [BattleActionInfo(nameof(ActionPlayerSiegeAttack), 5)] ActionPlayerSiegeAttack,
    [BattleActionInfo(nameof(ActionPlayerDamage), 4)] ActionPlayerDamage,
    [BattleActionInfo(nameof(ActionPlayerDead), 4)] ActionPlayerDead,
    [BattleActionInfo(nameof(ActionPlayerRecovery), 5)] ActionPlayerRecovery,
    [BattleActionInfo(nameof(ActionPlayerBuffDebuff), 4)] ActionPlayerBuffDebuff,
    [BattleActionInfo(nameof(ActionPlayerPositionChange), 4)] ActionPlayerPositionChange,
    [BattleActionInfo(nameof(ActionPlayerArtEffect), 4)] ActionPlayerArtEffect,
}

// What her queue plays.
public sealed partial class GvgCharacterActionView
{
    const float characterActionPerDelay = 0.2f, cameraDefaultMoveDuration = 0.3f, cameraDefaultFocusDuration = 0.5f;
    const float FlinchTime = 0.5f, LastFlinchTime = 0.2f;

    /// <summary>Longer than any deed. One whose motion was cut, by her fall for instance, lands all the same.</summary>
    const float MotionPatience = 1.6f;

    public void ActionSequenceChange(int actionUserId, int receivedUserId, SideType sideType, Vector3 targetPosition) =>
        Enqueue(GvgActionInfo.ActionPlayerPositionChange,
            new GvgActionPositionChangeData
            { ActionUserId = actionUserId, ReceivedUserId = receivedUserId, MainTargetPosition = targetPosition });

    /// <summary>
    /// In front, role 2 gives Attack1 + 1, role 3 gives Attack1 + 2 and any other role Attack1
    /// itself, so the three attack states must keep following one another in CharacterState.
    /// </summary>
    public IEnumerator ActionPlayerAttack(BattleActionExecParam param) => IsFront
        ? Perform(param, AvatarMotionFlag.Attack, CharacterState.Attack1 + (RoleType is 2 or 3 ? RoleType - 1 : 0))
        : Perform(param, AvatarMotionFlag.BackAttack, CharacterState.BackAttack);

    public IEnumerator ActionPlayerSiegeAttack(BattleActionExecParam param) => ActionPlayerAttack(param);
    public IEnumerator ActionPlayerBuffDebuff(BattleActionExecParam param) =>
        Perform(param, AvatarMotionFlag.Support, CharacterState.Buffer1);

    public IEnumerator ActionPlayerRecovery(BattleActionExecParam param)
    {
        // in the room, raising somebody has a cut-in of its own
        if (!OwnGuild.IsBesieged) yield return Perform(param, AvatarMotionFlag.Recovery, CharacterState.Recovery1);
    }

    public IEnumerator ActionPlayerDamage(BattleActionExecParam param)
    {
        var killed = (bool)param.Args[0];
        PlayDamagedMotion();
        // A killing blow flinches for 0.2 instead of 0.5 seconds. The fall is then queued as an
        // action of its own, with its own time limit.
        yield return Wait.Seconds(killed ? LastFlinchTime : FlinchTime);
        if (killed) Enqueue(GvgActionInfo.ActionPlayerDead);
    }

    /// <summary>
    /// Asks the member's model again instead of trusting the blow. If she is dead, force lets her
    /// fall in the middle of a motion; if she is alive or unknown, the pose is taken back where she
    /// already lies.
    /// </summary>
    public IEnumerator ActionPlayerDead(BattleActionExecParam param)
    {
        ResetMotionFlags();
        // she may have got up while the blow was on its way
        ApplyDeadCondition(Members.FindByUserId(UserId) is { IsDie: true }, force: true);
        Bar?.StatusUpdateNow();
        yield break;
    }

    /// <summary>
    /// Home is read when the action starts, not when it was queued.
    /// </summary>
    public IEnumerator ActionPlayerPositionChange(BattleActionExecParam param) => Walk(Home);

    public IEnumerator ActionPlayerArtEffect(BattleActionExecParam param)
    {
        Land((Hit)param.Args[0]);
        yield return Wait.Seconds(FlinchTime);
    }

    /// <summary>
    /// Drops the action silently while the figure is hidden, so nothing may count on a queued
    /// action being played.
    /// </summary>
    void Enqueue(GvgActionInfo action, params object[] args)
    {
        if (Node.ActiveInTree) EnqueueAction(action, (int)(IsOurSide ? SideType.Lhs : SideType.Rhs), UserId, null, args);
    }

    /// <summary>
    /// Waits by the clock and doesn't ask whether the move has really ended.
    /// </summary>
    IEnumerator Walk(Vector3 to)
    {
        MovePositionCharacter(Node, to, isAnimation: true);
        yield return Wait.Seconds(actionMoveTime);
    }

    /// <summary>Out, the deed with its hits, what else it does, and home. However it ends, she is home and no gauge is held back.</summary>
    IEnumerator Perform(BattleActionExecParam param, AvatarMotionFlag motion, CharacterState state)
    {
        var deed = (Deed)param.Args[0];
        var isOver = false;
        // A deed cut off at a yield reaches the finally when its enumerator is disposed; merely
        // not advancing it any further would not run it.
        try
        {
            // The dice give 0, 1 or 2, so she sets out after 0, 0.2 or 0.4 seconds, and deeds
            // queued together don't all start at once.
            yield return Wait.Seconds(World.Dice.Next(3) * characterActionPerDelay);
            // Asked after the delay, as she may have fallen meanwhile. She then neither walks out
            // nor strikes, but her hits still land below.
            if (!IsDeadStatus())
            {
                SetFlagToAnimator(AvatarMotionFlag.Action);
                SetFlagToAnimator(motion);
                if (IsOwn)
                    GvgBattleStageCameraManager.Instance?.FocusPosition(deed.Place, cameraDefaultMoveDuration, cameraDefaultFocusDuration);
                yield return Walk(deed.Place);
                // Both callbacks are in place before MoveEnd is triggered, so that neither the hit
                // nor the end of the motion can pass unheard.
                RegistExitAnimationStateCallback(state, () => isOver = true);
                skeletonAnimatorEvents.OnAttackEvent = () => deed.Main.ForEach(Land);
                SetTriggerToAnimator(AvatarMotionTrigger.MoveEnd);
                yield return Together.AwaitAtMost(MotionPatience, () => isOver);
            }
            Ui.UpdateOwnGuildComboCount();
            // Usually the attack event has landed these already. The second pass is for a motion
            // that never raised it, and relies on Land doing no harm to a hit that has landed.
            deed.Main.ForEach(Land);
            deed.Rest.ForEach(Land);
            ResetMotionFlags();
            yield return Walk(Home);
        }
        finally
        {
            // Comes before the check of the animator, because the hits concern other figures too
            // and must be settled even when hers is gone.
            foreach (var hit in deed.Main.Concat(deed.Rest)) Abandon(hit);
            if (Animator.IsAlive())
            {
                ClearExitAnimationStateCallback();
                skeletonAnimatorEvents.OnAttackEvent = null;
                ResetMotionFlags();
                Animator.ResetTrigger(nameof(AvatarMotionTrigger.MoveEnd));
                // After a full run she already stands here. After a cut no walk is left to bring
                // her back, so she is put there at once.
                MovePositionCharacter(Node, Home, isAnimation: false);
            }
        }
    }
}
