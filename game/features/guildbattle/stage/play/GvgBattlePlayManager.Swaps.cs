using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using static Duzoru.Manager.GvgBattle.CharacterPositionMap;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Members change rows. Their models have done so already.
public sealed partial class GvgBattlePlayManager
{
    /// <summary>Only the first swap of a push is played as one; the ranks of the next tick bring the others along.</summary>
    public void OnPlayPositionChange(GvgBattleSequenceChangeRes res)
    {
        if (res.changePartyInfluence is not [var swap, ..]) return;
        if (Members.FindByUserId(swap.actionUserId) is not { } actor || Entry(swap.actionUserId) is not { } actorEntry) return;
        if (Members.FindByUserId(swap.receivedUserId) is not { } receiver || Entry(swap.receivedUserId) is not { } receiverEntry) return;
        PlayPositionChange(actorEntry, receiverEntry, actor, receiver, OwnMember, isOwnGuild: actor.IsLhs());

        var (forward, backward) = actor.IsFront() ? (actor.Name, receiver.Name) : (receiver.Name, actor.Name);
        if (actor.IsLhs()) GvgBattleMonitorContentsManager.Instance?.PlayOwnPositionChange(forward, backward);
        else GvgBattleMonitorContentsManager.Instance?.PlayEnemyPositionChange(forward, backward);
    }

    public void PlayPositionChange(GvgBattleStageCharacterData actionUserData, GvgBattleStageCharacterData receivedUserData,
        GvgBattleGuildMemberModel actionMemberModel, GvgBattleGuildMemberModel receivedMemberModel,
        GvgBattleGuildMemberModel ownMemberModel, bool isOwnGuild)
    {
        var map = !isOwnGuild ? NormalEnemyFront : ownMemberModel.IsFront() ? NormalOurFront : NormalOurBack;
        var (asker, partner) = (actionMemberModel.UserId, receivedMemberModel.UserId);
        ChangeRow(actionUserData, map, asker, partner);
        ChangeRow(receivedUserData, map, asker, partner);
        if (!actionMemberModel.IsOwn() && !receivedMemberModel.IsOwn()) return;

        // the front row makes room for the player, or closes up again
        foreach (var other in StageCharacterDataList.Except([actionUserData, receivedUserData]))
            if (other.charActionView is { IsOurSide: true, IsFront: true }) WalkHome(other, map, asker, partner);
    }

    /// <summary>For a swap that wasn't heard: to the place of the rank that the member's model has now.</summary>
    public void WalkToPlace(GvgBattleStageCharacterData entry, CharacterPositionMap map) =>
        ChangeRow(entry, map, entry.userId, entry.userId);

    void ChangeRow(GvgBattleStageCharacterData entry, CharacterPositionMap map, int actionUserId, int receivedUserId)
    {
        entry.charActionView.ResetMemberData();
        aliveCheckUserIdList.Add(entry.userId);
        Bar(entry.userId)?.ReInit();
        WalkHome(entry, map, actionUserId, receivedUserId);
    }

    void WalkHome(GvgBattleStageCharacterData entry, CharacterPositionMap map, int actionUserId, int receivedUserId)
    {
        var figure = entry.charActionView;
        figure.StandMapNumber = map;
        figure.ActionSequenceChange(actionUserId, receivedUserId, entry.side, figure.Home);
        StatusPartsPositionChange(entry.userId, figure.Home);
    }
}
