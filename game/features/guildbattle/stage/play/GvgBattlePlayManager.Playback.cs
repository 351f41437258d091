using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.View.Character;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Pushes become work for the figures. The models already hold their numbers.
public sealed partial class GvgBattlePlayManager
{
    const float AttackerSpread = 0.5f;

    public void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res)
    {
        if (res.systemAiAct is { } acts) OnUserAct(acts);
        CheckDeadCondition(OwnGuild.SiegeMode);
    }

    public void OnUserAct(GvgBattleUserActRes userActRes)
    {
        var mode = OwnGuild.SiegeMode;
        foreach (var act in OrganizeUserActInfluences((userActRes.influence ?? []).GroupBy(static influence => influence.gvgHistoryId)))
        {
            var userId = act.MainInfluence.InfluenceData!.actionUserId;
            if (Entry(userId) is not { } actor || Members.FindByUserId(userId) is not { } member)
            {
                Log.Warning("no actor exist userId => " + userId);
                continue;
            }
            SetMainTargetDestinationPosition(act, member, actor, mode);
            actor.charActionView.ActionCheck(act, member, mode);
        }
    }

    public List<GvgBattleUserActInfluenceOrganizedData> OrganizeUserActInfluences(
        IEnumerable<IGrouping<int, GvgBattleUserActInfluenceData>> groups) => [.. groups.Select(Organize)];

    public void SetMainTargetDestinationPosition(GvgBattleUserActInfluenceOrganizedData organizedData,
        GvgBattleGuildMemberModel memberModel, GvgBattleStageCharacterData actorCharacter, GvgBattleSiegeMode siegeMode)
    {
        var (slot, home) = (actorCharacter.characterSlotView, actorCharacter.charActionView.Home);
        var charges = organizedData.MainInfluence.InfluenceData!.actionFlag == (int)ActionFlag.Damage && memberModel.IsFront();
        // measured from her home, because she may still be out for her last act
        var step = (charges ? slot.ActionPos : slot.OneStepPos).WorldPosition - slot.Node.WorldPosition;
        organizedData.SetMainTargetPosition(charges && siegeMode == GvgBattleSiegeMode.Siege && gvgSiegeEnemyManager is { } statue
            ? statue.AttackerPos.WorldPosition + new Vector3(Spread() + Spread(), Spread(), 0)
            : home + step);
    }

    public void OnArtExecute(IEnumerable<GvgBattleArtInfluenceData>? list)
    {
        foreach (var influence in list ?? [])
            if (Entry(influence.receivedUserId) is { } target) target.charActionView.InterpretArtInfluenceData(influence, target);
    }

    public void OnUserActRecovery(GvgBattleUserActRes data)
    {
        foreach (var influence in data.influence ?? [])
        {
            if (Entry(influence.actionUserId)?.side != SideType.Lhs) continue;
            FindCharacterActionViewByUserId(influence.receivedUserId)?.ActionRevive();
            GvgSounds.Play(static sounds => sounds.SeRecovery);
        }
    }

    public void CheckDeadCondition(GvgBattleSiegeMode mode)
    {
        foreach (var figure in IsRoom(mode) ? Side(isOurs: true) : Figures)
            if (Members.FindByUserId(figure.UserId) is { } member) ApplyDeadConditionSingle(member);
    }

    public void ApplyDeadConditionSingle(GvgBattleGuildMemberModel memberModel)
    {
        if (FindCharacterActionViewByUserId(memberModel.UserId) is not { Node.ActiveInTree: true } figure) return;
        if (memberModel.IsDie) figure.PlayerDeadProcess(-1);
        else figure.PlayerRecoveryProcess();
    }

    public void OnPlayPositionChange(GvgBattleSequenceChangeRes res)
    {
        if (res.changePartyInfluence is not [var swap, ..]) return;
        if (Members.FindByUserId(swap.actionUserId) is not { } actor || Members.FindByUserId(swap.receivedUserId) is not { } receiver)
            return;
        WalkToPlace(actor);
        WalkToPlace(receiver);
        var (forward, backward) = actor.IsFront() ? (actor.Name, receiver.Name) : (receiver.Name, actor.Name);
        if (actor.IsLhs()) GvgBattleMonitorContentsManager.Instance!.PlayOwnPositionChange(forward, backward);
        else GvgBattleMonitorContentsManager.Instance!.PlayEnemyPositionChange(forward, backward);
    }

    /// <summary>To the place of the rank that her model has now.</summary>
    public void WalkToPlace(GvgBattleGuildMemberModel member)
    {
        if (Entry(member.UserId) is not { charActionView: var figure } entry) return;
        ResetCharacterPosition();
        figure.ResetMemberData();
        figure.ActionSequenceChange(member.UserId, member.UserId, entry.side, figure.Home);
        StatusPartsPositionChange(member.UserId, figure.Home);
    }

    public void PlayOwnQiraComboEffect() => PlayComboEffect(Side(isOurs: true).Where(static figure => !figure.IsDeadStatus()));
    public void PlayEnemyQiraComboEffect() => PlayComboEffect(Side(isOurs: false));
    public void StopOwnQiraComboEffect() => Side(isOurs: true).ToList().ForEach(static figure => figure.Slot.StopComboQiraEffect());
    public void StopEnemyQiraComboEffect() => Side(isOurs: false).ToList().ForEach(static figure => figure.Slot.StopComboQiraEffect());

    static void PlayComboEffect(IEnumerable<GvgCharacterActionView> figures)
    {
        foreach (var figure in figures) figure.Slot.PlayComboQiraEffect();
        GvgSounds.Play(static sounds => sounds.SeComboQiraEffect);
    }

    float Spread() => (World.Dice.NextSingle() * 2 - 1) * AttackerSpread;

    GvgBattleUserActInfluenceOrganizedData Organize(IEnumerable<GvgBattleUserActInfluenceData> influences)
    {
        var act = new GvgBattleUserActInfluenceOrganizedData();
        var targets = influences.OrderBy(static one => one.receivedUserId).ThenBy(static one => one.actionFlag)
            .Select(one => new GvgBattleUserActInfluenceTargetData { InfluenceData = one, TargetCharacter = Entry(one.receivedUserId) })
            .ToLookup(static target => target.InfluenceData!.actionFlag == (int)ActionFlag.Damage);
        foreach (var blow in targets[true]) act.RegistMainInfluence(blow);
        foreach (var rest in targets[false].GroupBy(static target => target.InfluenceData!.receivedUserId))
            act.RegistSubInfluence([.. rest]);
        act.CorrectionData();
        return act;
    }
}
