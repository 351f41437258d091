using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using Zephan;
using static Duzoru.View.Battle.BattleActionManager;

namespace Duzoru.View.QuestBattle;

/// <summary>Plays everything that the figures of a quest battle do. One stands beside the scene's controller and serves them all.</summary>
public sealed partial class QuestBattleActionBehaviour : BattleActionBehaviour
{
    public enum QuestActionType
    {
        [BattleActionInfo(nameof(None), 0)] None = 0,
        [BattleActionInfo(nameof(ActionPlayerAction), 6)] ActionPlayerAction = 1,
        [BattleActionInfo(nameof(ActionEnemyAction), 6)] ActionEnemyAction = 2,
        [BattleActionInfo(nameof(ActionPlayerDamage), 6)] ActionPlayerDamage = 3,
        [BattleActionInfo(nameof(ActionPlayerRevive), 6)] ActionPlayerRevive = 4,
        [BattleActionInfo(nameof(ActionPlayerDead), 6)] ActionPlayerDead = 5,
        [BattleActionInfo(nameof(ActionPlayerDashToNextWave), 6)] ActionPlayerDashToNextWave = 6,
        [BattleActionInfo(nameof(ActionPlayerJoinRoomMember), 60)] ActionPlayerJoinRoomMember = 7,
        [BattleActionInfo(nameof(ActionPlayerVictory), 6)] ActionPlayerVictory = 8,
        [BattleActionInfo(nameof(ActionEnemyDamage), 6)] ActionEnemyDamage = 9,
        [BattleActionInfo(nameof(ActionPlayerTeamBurstMotion), 6)] ActionPlayerTeamBurstMotion = 10,
        [BattleActionInfo(nameof(ActionEnemyTeamBurstDamage), 6)] ActionEnemyTeamBurstDamage = 11,
        [BattleActionInfo(nameof(ActionEnemyDead), 6)] ActionEnemyDead = 12,
        [BattleActionInfo(nameof(ActionEnemyBossAppear), 6)] ActionEnemyBossAppear = 13,
        [BattleActionInfo(nameof(ActionPlayAttachedCharacterEffect), 6)] ActionPlayAttachedCharacterEffect = 14,
    }

    // the sizes of numbers: of the player's own deeds, of everybody else's, of a burst
    const float largeDamageScale = 1.8f, miniDamageScale = 1.2f, TeamBurstDamageScale = 2;

    const float characterActionPerDelay = 0.2f, characterMovePositionXAddValue = 0.4f, teamBurstCardEffectLifeTime = 3;
    const float cameraDefaultMoveDuration = 0.3f, cameraDefaultFocusDuration = 0.5f, cameraTeamBurstFocusDuration = 3;
    const float cameraBossAppearMoveDuration = 0.6f, cameraBossAppearFocusDuration = 2;
    const string hitEffectFollowBoneName = "Rot";

    readonly IQuestBattleConfig battleConfig = DefaultContainer.Resolve<IQuestBattleConfig>();

    /// <summary>The one of the scene that is being played.</summary>
    public static QuestBattleActionBehaviour? Instance => BaseController.Instance?.Get<QuestBattleActionBehaviour>();

    static QuestBattleCharacterManager Characters => QuestBattleCharacterManager.Instance!;
    static QuestBattleResourceManager Resources => QuestBattleResourceManager.Instance!;
    static QuestBattleStageCameraManager Camera => QuestBattleStageCameraManager.Instance!;
    static QuestBattleUiManager Ui => QuestBattleUiManager.Instance!;
    static CharacterChatPartsListView Bubbles => CharacterChatPartsListView.Instance!;

    public void InterpretUserAct(ActionData act) => EnqueueAction(
        act.ActionUserSide == SideType.Lhs ? QuestActionType.ActionPlayerAction : QuestActionType.ActionEnemyAction,
        (int)act.ActionUserSide, act.ActionUserId, null, act);

    /// <summary>Queues one of the actions that need to know no more than who plays them.</summary>
    public void Enqueue(QuestActionType action, SideType side, int userId, float seconds = 0, Action? callback = null) => EnqueueAction(
        action, (int)side, userId, callback, new ActionSimpleParam { ActionTime = seconds, OwnerCharacterId = userId, OwnerSide = side });

    /// <summary>Queues an action and waits until it has played, or has been dropped.</summary>
    public IEnumerator Play(QuestActionType action, SideType side, int userId, params object[] args)
    {
        var over = false;
        void OnDropped(BattleActionEntryParam entry) => over |= entry.Args == args;
        ActionManager.Dropped += OnDropped;
        EnqueueAction(action, (int)side, userId, () => over = true, args);
        while (!over) yield return null;
        ActionManager.Dropped -= OnDropped;
    }

    /// <summary>So that those who step forward together don't stand in one line.</summary>
    public Vector3 RandamaizePositionX(Vector3 position) =>
        position + Vector3.UnitX * characterMovePositionXAddValue * (World.Dice.NextSingle() * 2 - 1);

    /// <summary>Drops what has lost its actor, or all its receivers.</summary>
    public ActionStatus RunJudgmentFunction(BattleActionEntryParam entry)
    {
        var kind = (QuestActionType)entry.ActionIdent;
        if (kind is QuestActionType.ActionPlayerJoinRoomMember or QuestActionType.ActionEnemyBossAppear) return ActionStatus.Run;
        var runs = entry.Args.FirstOrDefault() switch
        {
            ActionData act => CanAct(act.ActionUserSide, act.ActionUserId) && act.ActionDetailDataList.Exists(HasTarget),
            ActionSimpleParam simple => CanAct(simple.OwnerSide, simple.OwnerCharacterId)
                && (simple.TargetCharacterId == 0 || Find(simple.TargetSide, simple.TargetCharacterId) != null),
            ActionDetailData detail => HasTarget(detail),
            _ => true,
        };
        return runs ? ActionStatus.Run : ActionStatus.Delete;

        bool CanAct(SideType side, int userId) =>
            Find(side, userId) is { } actor && (actor.IsOwnSide || !actor.IsDeadStatus() || kind == QuestActionType.ActionPlayerRevive);
    }

    /// <summary>The end of a wave drops all acts but those that decide who stands and who lies.</summary>
    public bool PurgeJudgmentFunction(BattleActionEntryParam entry) => entry.ActionIdent is not (
        QuestActionType.ActionPlayerRevive or QuestActionType.ActionPlayerDead or QuestActionType.ActionEnemyDamage
        or QuestActionType.ActionPlayerTeamBurstMotion or QuestActionType.ActionEnemyDead);

    /// <summary>The battle is being left.</summary>
    public void StopAll()
    {
        Enabled = false;
        StopRoutines();
        ResetActionQueue();
    }

    protected override void SetInformation()
    {
        tagType = BattleConfig.BattleType.Quest;
        actionInfoEnumType = typeof(QuestActionType);
        (runJudgementFunc, deleteJudgementFunction) = (RunJudgmentFunction, PurgeJudgmentFunction);
    }

    protected override void DoAwake() => ActionManager.Dropped += entry =>
    {
        if (!Enabled) return;
        if (entry.Args.FirstOrDefault() is ActionData act) Abandon(act);
        else if (entry.Args.FirstOrDefault() is ActionDetailData { Killed: true } blow) Characters.GetTarget(blow)?.ResetSlayerUserId();
    };

    /// <summary>The blows of this act will never be seen: its bars move now, and its victims fall with the next push.</summary>
    void Abandon(ActionData act)
    {
        foreach (var detail in act.ActionDetailDataList)
        {
            ExecuteActionHpVariationData(detail);
            if (detail.Killed && Characters.GetTarget(detail) is { } victim && victim.CompSlayerUser(act.ActionUserId) == 1)
                victim.ResetSlayerUserId();
        }
    }

    static bool HasTarget(ActionDetailData detail) => detail.IsSetTargetUserId && Characters.GetTarget(detail) != null;

    static QuestBattleCharacterBase? Find(SideType side, int userId) => Characters.GetCharacterBySideAndUserId(side, userId);

    static QuestBattleCharacterBase? OwnerOf(BattleActionExecParam param) =>
        param.Args[0] is ActionSimpleParam simple ? Find(simple.OwnerSide, simple.OwnerCharacterId) : null;

    /// <summary>Acts that come in one push begin a little apart.</summary>
    IWait Hesitate() => Wait.Seconds(characterActionPerDelay * World.Dice.Next(3));

    /// <summary>Also ends when the character leaves on the way.</summary>
    static IWait Walk(QuestBattleCharacterBase character, Vector3 to, float seconds, Ease? ease = null)
    {
        var move = character.Node.MoveToWorld(to, seconds);
        if (ease is { } chosen) move.Ease(chosen);
        return Wait.Until(() => move.Ended || !character.IsAlive());
    }

    static void BringHome(QuestBattleCharacterBase character)
    {
        Tween.Stop(character.Node);
        character.Node.WorldPosition = character.DefaultPosition;
    }
}
