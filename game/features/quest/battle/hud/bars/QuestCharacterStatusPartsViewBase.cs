using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The bar at a character's feet. It follows her model once a second, and a tap on it or on her aims at her.</summary>
public abstract partial class QuestCharacterStatusPartsViewBase : Component, IBattleStatusView, ITapHandler
{
    const float UpdateStatusInterval = 1, observeExpireHpVariationDataInterval = 2, BuffIconInterval = 1;

    readonly BuffIconTurns buffTurns = new();

    [Authored] protected Text nameText = null!;
    [Authored] CharacterStateContainerView stateContainer = null!;
    [Authored] Image hpGaugeImage = null!;
    [Authored] Node targetMarker = null!;

    Node? parentCharacter;
    SideType side;

    public int UserId { get; private set; }
    public int MemberRank { get; private set; }
    public bool IsOwnSide => side == SideType.Lhs;
    public bool IsTargeting => targetMarker.Active;

    /// <summary>The list that holds an anchor for the character's numbers, as long as it does.</summary>
    internal BattleActionValuePartsList? Numbers { get; set; }

    /// <summary>Asked for anew each time, since every wave brings a new snapshot.</summary>
    protected QuestBattleMemberModel? Model => QuestBattleMemberModelRepository.Instance.FindByUserIdAndSide(UserId, side);

    public abstract void Init(int uid, Node? parentObject);
    public abstract void UpdateHpDataFromModel();

    public void ReInit() => Init(UserId, parentCharacter);
    public void StatusUpdateNow() => UpdateHpDataFromModel();

    public void Show() => Node.Scale = Vector3.One;
    public void Hide() => Node.Scale = Vector3.Zero;
    public void ShowTargetMarker() => targetMarker.Active = true;
    public void HideTargetMarker() => targetMarker.Active = false;

    public virtual void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IQuestBattleUIEventHandler>(handler => handler.OnClickChangeTarget(MemberRank, IsOwnSide));

    /// <summary>The character's anchor goes now: by the end of the frame she may have a new bar, and a new anchor with it.</summary>
    public void Release()
    {
        DoDestroy();
        Node.Destroy();
    }

    public void StartStatusUpdater()
    {
        StopStatusUpdater();
        Run(Every(UpdateStatusInterval, UpdateHpDataFromModel));
        Run(Every(observeExpireHpVariationDataInterval, DropExpired));
        Run(ShowBuffsInTurn());
    }

    public void StopStatusUpdater() => StopRoutines();

    protected virtual void DoDestroy()
    {
        if (Numbers.IsAlive()) Numbers.DestroyActionNumberParts(side, UserId);
        Numbers = null;
    }

    /// <summary>What is the same for both sides. Nothing when there is no such character.</summary>
    protected QuestBattleMemberModel? Bind(int uid, SideType ownSide, Node? parentObject, string name)
    {
        (UserId, side, parentCharacter) = (uid, ownSide, parentObject);
        if (Model is not { } model) return null;
        MemberRank = model.MemberRank;
        Node.Name = $"{name}{MemberRank:D2}";
        Common.TextFitting.SetLine(nameText, model.Name);
        stateContainer.Init(IsOwnSide);
        HpChanges.SetGauge(model.Hp, model.MaxHp);
        UpdateHpValue(model.Hp);
        HideTargetMarker();
        StartStatusUpdater();
        return model;
    }

    protected override void OnCreated() => stateContainer.Setup();
    protected override void OnEnabled() => StartStatusUpdater();
    protected override void OnDestroyed() => DoDestroy();

    static IEnumerator Every(float seconds, Action step)
    {
        while (true)
        {
            yield return Wait.Seconds(seconds);
            step();
        }
    }

    IEnumerator ShowBuffsInTurn()
    {
        buffTurns.Begin(stateContainer);
        while (Model is { } model)
        {
            buffTurns.Next(stateContainer, model.AttackEffectLevel, model.DefenceEffectLevel);
            yield return Wait.Seconds(BuffIconInterval);
        }
    }
}
