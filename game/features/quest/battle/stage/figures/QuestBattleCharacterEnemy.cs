/*
 * Runs a shadow on the stage: it waits for the factory to make the figure, then passes requests
 * for clips, shaders and bones on to its SkeletonEnemy. The figure reports the start, events and
 * completion of its clips to the OnPlay methods, which hand them to the listeners kept here.
 * Listeners stay until they are replaced or ClearAllSkeletonEvent drops them. CreateMember has to
 * get past its wait before anything that touches the figure is called.
 */
using System.Collections;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>A shadow. Its figure plays clips by name, and whoever moves it listens to what they report.</summary>
public sealed class QuestBattleCharacterEnemy
    : QuestBattleCharacterBase, ISkeletonPlayEventHandler, ISkeletonPlayStartHandler, ISkeletonPlayCompleteHandler
{
    readonly Dictionary<string, Action<SkeletonFigure, int, FigureEvent>> onAnimationEvent = [];
    Action<SkeletonFigure, int>? onAnimationStart;
    Action<SkeletonFigure, int, int>? onAnimationComplete;
    Action<SkeletonFigure, int, FigureEvent>? onAllAnimationEvent;
    /// <summary>
    /// Set by SetDeadStatus and never taken back, so a shadow once dead stays dead for
    /// IsDeadStatus.
    /// </summary>
    bool isDeadProcess;

    public SkeletonEnemy SkeletonEnemy { get; private set; } = null!;

    public override IEnumerator CreateMember(QuestBattleMemberModel memberModel, Action? callback)
    {
        Stand(memberModel, $"Enemy{memberModel.MemberRank}");
        // Sizes 1 to 4 pick entries 0 to 3; a size of 0 counts as 1 and a size of 7 as 4.
        CharacterSlotView.SetShadowSizeRatio(BattleConfig.EnemyShadowSizeRatio[Math.Clamp(Size, 1, 4) - 1]);
        Node? body = null;
        QuestBattleEnemyFactory.Instance!.CreateEnemy(memberModel.AssetBundleName, SkeletonResourceName, Kind, Attribute, Size,
            Node, DefaultPosition, memberModel.FindEffectDataListByEnemyAnimationState(EnemyAnimationType.Init), made => body = made);
        // The factory hands the figure over through the callback, maybe some frames later, and
        // every step below needs it.
        yield return Wait.Until(() => body != null);
        SkeletonEnemy = body!.Get<SkeletonEnemy>()!;
        Wear(body);
        // Called last, so whoever waits finds the figure, its shadow and its status bar in place,
        // all still hidden.
        callback?.Invoke();
    }

    public override void RemoveMember()
    {
        // The figure goes back to the factory first, because the base method destroys the slot's
        // node.
        QuestBattleEnemyFactory.Instance?.RemoveEnemy(SkeletonObject);
        base.RemoveMember();
    }

    /// <summary>From the moment at which its death begins to play.</summary>
    public override bool IsDeadStatus() => isDeadProcess;

    /// <summary>
    /// Only marks the death; the clip and the dissolve have to be started separately.
    /// </summary>
    public void SetDeadStatus() => isDeadProcess = true;

    public override bool IsDamageMotionModifiableState() => SkeletonEnemy.LastAnimationType == EnemyAnimationType.Idle;
    /// <summary>
    /// Plays without looking at the current clip, so a caller that must not interrupt asks
    /// IsDamageMotionModifiableState first.
    /// </summary>
    public override void PlayDamageMotion() => PlayMotionDamageForce();
    public void PlayMotionDamageForce() => PlayAnimation(EnemyAnimationType.Damage, isLoop: false);

    public void PlayAnimation(EnemyAnimationType type, bool isLoop) => SkeletonEnemy.PlayAnimation(type, isLoop);

    /// <summary>
    /// Motion 2 is Attack2 and 3 is Skill; any other id, such as 0 or 1, falls back to Attack.
    /// </summary>
    public void PlayActionAnimation(int motionId) => PlayAnimation(
        motionId switch { 2 => EnemyAnimationType.Attack2, 3 => EnemyAnimationType.Skill, _ => EnemyAnimationType.Attack }, isLoop: false);

    public override void SetAnimationSpeed(float speed) => SkeletonEnemy.AnimationSpeed = speed;
    public void ResumeMotion() => SkeletonEnemy.ResumeMotion();

    public void SetShaderTransparent() => SkeletonEnemy.SetShaderTransparent();
    public void PlayPopShaderAnimation(float duration) => SkeletonEnemy.PlayPopShaderEffect(duration);

    public void PlayDeadShaderAnimation(float duration)
    {
        SkeletonEnemy.PlayDeadShaderEffect(duration);
        // The same duration drives the dissolve and this delay, so figure and bar are hidden when
        // the dissolve is due to end.
        After(duration, HideCharacterAllParts);
    }

    public bool IsExistEffectRootFollower() => SkeletonEnemy.IsExistEffectRootFollower();
    public Node? GetEffectRootFollowerTransform() => SkeletonEnemy.GetEffectRootFollowerTransform();
    public void AddToBone(Node go, string boneName) => SkeletonEnemy.AddToBone(go, boneName);
    public override Node? GetBoneTransform(string boneName) => SkeletonEnemy.GetBoneTransform(boneName);

    [Spare] public void SetPlayStartAction(Action<SkeletonFigure, int>? callback) => onAnimationStart = callback;
    public void SetPlayCompleteAction(Action<SkeletonFigure, int, int>? callback) => onAnimationComplete = callback;

    /// <param name="key">The event's name; none for all events.</param>
    public void SetPlayEventAction(string? key, Action<SkeletonFigure, int, FigureEvent> callback)
    {
        // A null or empty key fills the single slot for all events; a named key replaces the
        // earlier listener of that name only.
        if (string.IsNullOrEmpty(key)) onAllAnimationEvent = callback;
        else onAnimationEvent[key] = callback;
    }

    public void ClearAllSkeletonEvent()
    {
        onAnimationEvent.Clear();
        onAnimationStart = null;
        onAnimationComplete = null;
        onAllAnimationEvent = null;
    }

    /// <summary>Also shows the effects that the shadow's row ties to the clip.</summary>
    public void OnPlayStart(SkeletonFigure state, int trackIndex)
    {
        // Called before the name is checked, so the listener also hears of clips that
        // EnemyAnimationType doesn't know.
        onAnimationStart?.Invoke(state, trackIndex);
        if (!Enum.TryParse(state.Playing, ignoreCase: true, out EnemyAnimationType type))
        {
            Log.Warning("[WARNING] Define AnimationType!! You play unknown animation. Name => " + state.Playing);
            return;
        }
        // The effect rows come from the record taken at creation. Each effect loads in its own
        // routine, and the clip doesn't wait for it.
        foreach (var effect in memberModel.FindEffectDataListByEnemyAnimationState(type))
            Run(state.Get<SkeletonEnemy>()!.LoadOnBone(effect.effectName, effect.boneName));
    }

    public void OnPlayEvent(SkeletonFigure state, int trackIndex, FigureEvent e)
    {
        // The general listener is called first, then the one for this name, so one event can reach
        // both.
        onAllAnimationEvent?.Invoke(state, trackIndex, e);
        onAnimationEvent.GetValueOrDefault(e.Name)?.Invoke(state, trackIndex, e);
    }

    public void OnPlayComplete(SkeletonFigure state, int trackIndex, int loopCount) =>
        onAnimationComplete?.Invoke(state, trackIndex, loopCount);
}
