/*
 * Plays what coaches do between and around their attacks: arriving in the room, dashing to the
 * next wave, cheering, and posing for a team burst, plus an effect shown on several characters at
 * once. The queue runs each as a coroutine and moves on when it ends, so the waits here decide how
 * long each one holds it. All but the last find their character through OwnerOf and do nothing if
 * she has gone.
 */
using System.Collections;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

// What coaches do beside fighting: they join, run on, cheer, and call a burst.
public sealed partial class QuestBattleActionBehaviour
{
    const float WarpTime = 0.2f, VictoryTime = 2;

    /// <summary>The target is the coach whose place the newcomer takes, if any.</summary>
    public IEnumerator ActionPlayerJoinRoomMember(BattleActionExecParam param)
    {
        // The queue lets this action run without looking for its actor, so a newcomer who has
        // already left is caught only here.
        if (OwnerOf(param) is not { } newcomer) yield break;
        var join = (ActionSimpleParam)param.Args[0];
        Resources.WarpEffect.ShowAt(Resources.EffectViewSlot, newcomer.CharacterSlotView.RootPos.WorldPosition);
        yield return Wait.Seconds(WarpTime);

        // A target of 0 means that no place was taken over. A target equal to the owner must be
        // skipped too, or the newcomer could remove herself.
        if (join.TargetCharacterId != 0 && join.TargetCharacterId != join.OwnerCharacterId)
            Characters.RemoveCharacterBySideAndUserId(join.TargetSide, join.TargetCharacterId);
        // a burst shows everybody again when it is over
        if (!QuestBattleTeamBurstModelRepository.Instance.FindCurrent().IsPlayTeamBurstSequence) newcomer.ShowCharacterAllParts();
        BattleSounds.Play(sounds => sounds.SeJoinMember);
        yield return null;
    }

    public IEnumerator ActionPlayerDashToNextWave(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterPlayer coach) yield break;
        coach.SetFlagToAnimator(AvatarMotionFlag.Dash);
        // The length of the dash comes from the seconds given to Enqueue, which are 0 unless the
        // caller sets them.
        yield return Wait.Seconds(((ActionSimpleParam)param.Args[0]).ActionTime);
        coach.UnSetFlagToAnimator(AvatarMotionFlag.Dash);
    }

    public IEnumerator ActionPlayerVictory(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterPlayer coach) yield break;
        coach.SetTriggerToAnimator(AvatarMotionTrigger.Buff);
        yield return Wait.Seconds(VictoryTime);
    }

    /// <summary>Over at once; the pose, the camera and the effects go on by themselves.</summary>
    public IEnumerator ActionPlayerTeamBurstMotion(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterPlayer coach) yield break;
        var place = coach.CharacterPosition;
        Camera.FocusPosition(place, cameraDefaultMoveDuration, cameraTeamBurstFocusDuration, isAutoBack: true);
        coach.ResetMotionFlags();
        coach.PlayDirectMotion(nameof(CharacterState.TeamBurst2));
        // Both effects are optional. The ring is shown on the card, and only the card is given a
        // lifetime, of three seconds.
        if (Resources.TeamBurstPlayerCardUpEffect?.ShowAt(Resources.EffectViewSlot, place) is { } card)
        {
            Resources.TeamBurstPlayerCardRingEffect?.ShowOn(card);
            card.Destroy(teamBurstCardEffectLifeTime);
        }
        BattleSounds.Play(sounds => sounds.SeTeamBurstPlayerEffect);
    }

    /// <summary>One effect on several characters, with its amount as a heal. Holds the queue until it has played.</summary>
    public IEnumerator ActionPlayAttachedCharacterEffect(BattleActionExecParam param)
    {
        var deed = (ActionMultiTargetProcessParam)param.Args[0];
        var template = QuestBattleActionEffectHelper.EasyEffectObjectSelecter(
            (int)deed.AttackType, (int)deed.ActionFlag, (int)deed.DamageEffectType, (int)deed.Attribute, deed.AttackValue);
        // Without a template the whole action is skipped, numbers included.
        if (template == null) yield break;

        Effect? first = null;
        // Find gives null for a character who has left, and OfType drops those, so the others
        // still get their effect.
        foreach (var character in deed.UserIdList.Select(id => Find(deed.SideType, id)).OfType<QuestBattleCharacterBase>())
        {
            var effect = ShowHit(template, character).Get<Effect>();
            first ??= effect;
            // An amount of 0 marks a pure effect, and no number is shown.
            if (deed.AttackValue != 0)
                Ui.ShowDamage(deed.SideType, character.UserId, deed.AttackValue, DamageType.Recovery, miniDamageScale);
        }
        // All copies come from one template and start together, so waiting for the first is
        // enough.
        yield return Wait.Until(() => Effect.IsOver(first));
    }
}
