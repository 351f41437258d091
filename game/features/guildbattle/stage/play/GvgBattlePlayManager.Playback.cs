/*
 * Turns what the server sends into work for the figures. For acts, OnUserAct groups the
 * influences, Organize splits each group into blows and the rest, a destination is set, and the
 * actor's view takes over in ActionCheck. Arts take a shorter way: each influence goes by itself
 * to its receiver's view. Destinations are world positions, reckoned from a figure's home, except
 * in front of the siege statue.
 */
using System.Numerics;
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Acts and arts become work for the figures. The models already hold their numbers.
public sealed partial class GvgBattlePlayManager
{
    public void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res)
    {
        if (res.systemAiAct is { } acts) OnUserAct(acts);
        // Runs even if the schedule brought no acts, so poses are still checked.
        CheckDeadCondition(OwnGuild.SiegeMode);
    }

    public void OnUserAct(GvgBattleUserActRes userActRes)
    {
        // Null and an empty list both end here.
        if (userActRes.influence is not [_, ..] influences) return;
        var mode = OwnGuild.SiegeMode;
        // Influences with one history id are one act: ids 7, 7, 8, 7 make two acts, the first with
        // three influences.
        foreach (var act in OrganizeUserActInfluences(influences.GroupBy(static influence => influence.gvgHistoryId)))
        {
            // The actor's id is read from the main influence, so an act without one can't be
            // played. Here and below only this act is skipped, and the others still go on.
            if (!act.IsExistMainInfluence) continue;
            var userId = act.MainInfluence.InfluenceData!.actionUserId;
            if (Entry(userId) is not { } actor || Members.FindByUserId(userId) is not { } member)
            {
                Log.Warning("no actor exist userId => " + userId);
                continue;
            }
            // Must come before ActionCheck, which is handed the act with its destination already
            // in it.
            SetMainTargetDestinationPosition(act, member, actor, mode);
            actor.charActionView.ActionCheck(act, member, mode);
        }
    }

    /// <param name="groups">One for each act.</param>
    public List<GvgBattleUserActInfluenceOrganizedData> OrganizeUserActInfluences(
        IEnumerable<IGrouping<int, GvgBattleUserActInfluenceData>> groups) => [.. groups.Select(Organize)];

    public void SetMainTargetDestinationPosition(GvgBattleUserActInfluenceOrganizedData organizedData,
        GvgBattleGuildMemberModel memberModel, GvgBattleStageCharacterData actorCharacter, GvgBattleSiegeMode siegeMode)
    {
        var main = organizedData.MainInfluence;
        // Only damage during a siege is aimed at the statue; healing and buffs keep their usual
        // step.
        var isSiegeBlow = main.InfluenceData!.actionFlag == (int)ActionFlag.Damage && siegeMode == GvgBattleSiegeMode.Siege;
        organizedData.SetMainTargetPosition(isSiegeBlow
            ? GetDestinationSiegeStatuePosition(memberModel, actorCharacter)
            : GetDestinationPosition(main.InfluenceData, memberModel, actorCharacter, main.TargetCharacter));
    }

    /// <summary>
    /// The two throws less one give a shift from -1 to just under 1 along X. Throws of 0.25 and 0.5
    /// make -0.25, which puts the attacker 0.25 beyond the mark. Back-row attackers don't go there
    /// and take one step from home.
    /// </summary>
    public Vector3 GetDestinationSiegeStatuePosition(GvgBattleGuildMemberModel memberModel, GvgBattleStageCharacterData actorCharacter)
    {
        if (!memberModel.IsFront()) return FromHome(actorCharacter, actorCharacter.characterSlotView.OneStepPos);
        if (gvgSiegeEnemyManager?.Node.Find("AttackerPos") is not { } place) return Vector3.Zero;
        // of two throws, so that attackers spread out but most stand near the middle
        return place.WorldPosition - Vector3.UnitX * (World.Dice.NextSingle() + World.Dice.NextSingle() - 1);
    }

    /// <summary>Nobody crosses the stage to her target: a front-row attacker charges a little way, the others take a step.</summary>
    public Vector3 GetDestinationPosition(GvgBattleUserActInfluenceData influenceData, GvgBattleGuildMemberModel memberModel,
        GvgBattleStageCharacterData actorCharacter, GvgBattleStageCharacterData? receivedCharactor)
    {
        var flag = (ActionFlag)influenceData.actionFlag;
        var slot = actorCharacter.characterSlotView;
        // FromHome adds the mark's offset from the figure to her home, not to where she is now:
        // with home at x 10, the figure at 12 and the mark at 13, the result is 11.
        return flag == ActionFlag.Damage
            ? FromHome(actorCharacter, memberModel.IsFront() ? slot.ActionPos : slot.OneStepPos)
            : GetDestinationPosition(flag, (ActionType)influenceData.actionType, actorCharacter);
    }

    /// <summary>
    /// The character is the one whose marks are used: the actor when the overload above calls, the
    /// receiver when OnArtExecute does. Flags not listed give the origin.
    /// </summary>
    public Vector3 GetDestinationPosition(ActionFlag actionFlag, ActionType actionType, GvgBattleStageCharacterData targetCharacter) =>
        actionFlag switch
        {
            ActionFlag.Damage => FromHome(targetCharacter, targetCharacter.characterSlotView.AttackPos),
            ActionFlag.Recovery or ActionFlag.AttackBuff or ActionFlag.DefenceBuff =>
                FromHome(targetCharacter, targetCharacter.characterSlotView.OneStepPos),
            _ => Vector3.Zero,
        };

    public void OnArtExecute(IEnumerable<GvgBattleArtInfluenceData>? list)
    {
        foreach (var influence in list ?? [])
        {
            if (influence.receivedUserId == GvgBattleDefalutConfig.GvgStatueUserId) continue;
            // A receiver who is unknown or hidden gets no effect; her model has the numbers
            // already.
            if (Entry(influence.receivedUserId) is not { characterObject.ActiveInTree: true } target) continue;
            var destination = GetDestinationPosition((ActionFlag)influence.artActionFlag, ActionType.Skill, target);
            target.charActionView.InterpretArtInfluenceData(influence, target, destination);
        }
    }

    /// <summary>A slot carries its marks along, and the figure may still be out for her last act: each would lead further away.</summary>
    static Vector3 FromHome(GvgBattleStageCharacterData character, Node mark) =>
        character.charActionView.Home + mark.WorldPosition - character.characterObject.WorldPosition;

    /// <summary>Damage is what an act is about; all else is gathered by its receiver, to follow it.</summary>
    GvgBattleUserActInfluenceOrganizedData Organize(IEnumerable<GvgBattleUserActInfluenceData> influences)
    {
        var act = new GvgBattleUserActInfluenceOrganizedData();
        // Sorted before the split, and both ToLookup and GroupBy keep that order, so blows are
        // registered by rising receiver id and each receiver's other influences by rising flag.
        // TargetCharacter is null where Entry finds nobody.
        var targets = influences.OrderBy(static one => one.receivedUserId).ThenBy(static one => one.actionFlag)
            .Select(one => new GvgBattleUserActInfluenceTargetData { InfluenceData = one, TargetCharacter = Entry(one.receivedUserId) })
            .ToLookup(static target => target.InfluenceData!.actionFlag == (int)ActionFlag.Damage);
        // A lookup gives an empty sequence for a missing key, so an act without damage simply
        // registers no blow here.
        foreach (var blow in targets[true]) act.RegistMainInfluence(blow);
        foreach (var rest in targets[false].GroupBy(static target => target.InfluenceData!.receivedUserId))
            act.RegistSubInfluence([.. rest]);
        act.CorrectionData();
        return act;
    }
}
