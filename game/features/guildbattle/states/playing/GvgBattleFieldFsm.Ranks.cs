/*
 * Brings both guilds' rows on the stage in line with the ranks that a tick carries.
 * ReconstructionCharacterPosition compares the player's told rank with the row her model still
 * holds, and takes one of two ways into Regroup. Regroup picks who has to move, and
 * PlayerSequenceChange writes the model and sends the figure walking. The comparison has to come
 * first, because Regroup overwrites the rows it relies on.
 */
using Duzoru.Config.Battle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

// Makes up for swaps that weren't heard, as during a drama: each tick tells everybody's rank.
public sealed partial class GvgBattleFieldFsm
{
    void ReconstructionCharacterPosition(GvgBattleSystemScheduleInfoRes res)
    {
        // If the tick has no rank for the player, nobody is moved, as her row decides which map
        // her guild uses.
        if (RankIn(res, OwnMember.UserId) is not { } rank) return;
        var isFront = rank <= BattleConfig.FrontMemberNum;
        if (isFront == OwnMember.IsFront()) SequenceChangeForNormal(res, Stage.StageCharacterDataList, isFront);
        else SequenceChangeForPlayerChanegeFront(res, Stage.StageCharacterDataList, isFront);
    }

    static void SequenceChangeForNormal(
        GvgBattleSystemScheduleInfoRes res, IEnumerable<GvgBattleStageCharacterData> viewMembers, bool isCurrentFront) =>
        Regroup(res, viewMembers, isCurrentFront, movesWholeGuild: false);

    /// <summary>The player's whole guild stands otherwise when she is behind.</summary>
    void SequenceChangeForPlayerChanegeFront(
        GvgBattleSystemScheduleInfoRes res, IEnumerable<GvgBattleStageCharacterData> viewMembers, bool isCurrentFront)
    {
        Regroup(res, viewMembers, isCurrentFront, movesWholeGuild: true);
        // This reads the player's row from her model, so it has to follow Regroup.
        OnOwnRowChanged();
    }

    static void Regroup(
        GvgBattleSystemScheduleInfoRes res, IEnumerable<GvgBattleStageCharacterData> entries, bool isPlayerFront, bool movesWholeGuild)
    {
        var ownMap = isPlayerFront ? CharacterPositionMap.NormalOurFront : CharacterPositionMap.NormalOurBack;
        foreach (var entry in entries)
        {
            // Whoever is unknown to the battle or missing from the tick keeps the present place.
            if (Members.FindByUserId(entry.userId) is not { } member || RankIn(res, entry.userId) is not { } rank) continue;
            // The && binds first: a changed rank moves anybody, an unchanged one only the player's
            // own side when she has crossed rows. If she goes from back to front, a guildmate who
            // stays at rank 2 still walks, since ownMap is now NormalOurFront. Enemies have one
            // map in either case.
            if (rank != member.MemberRank || movesWholeGuild && member.IsOurSide())
                PlayerSequenceChange(entry, member, rank, member.IsOurSide() ? ownMap : CharacterPositionMap.NormalEnemyFront);
        }
    }

    static void PlayerSequenceChange(
        GvgBattleStageCharacterData viewMember, GvgBattleGuildMemberModel memberModel, int memberRank, CharacterPositionMap positionMap)
    {
        memberModel.SetPartySequence(
            memberRank, memberRank <= BattleConfig.FrontMemberNum ? PartySequenceType.Front : PartySequenceType.Back);
        Stage.WalkToPlace(viewMember, positionMap);
    }

    /// <summary>
    /// Null means that no rank was told, be it for want of the history, its member list or the
    /// user's entry. Callers skip on it instead of taking it for rank 0.
    /// </summary>
    static int? RankIn(GvgBattleSystemScheduleInfoRes res, int userId) =>
        Array.Find(res.gvgSituationHistory?.member ?? [], told => told?.userId == userId)?.memberRank;
}
