/*
 * Carries the player's moves to the server and brings joins and shared targets back. Each move
 * method names a Url and passes its arguments to Send as pairs of name and value. In the other
 * direction BattlePush reads the message, the member model or the data manager is updated, and
 * only then are the listeners called. Listeners are set through the three Action properties.
 */
using System.Text.Json.Nodes;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Zephan.Reflector;
using Url = Duzoru.Net.Socket.GvgBattle.GvgBattleSocketEmitServerUrl;

namespace Duzoru.Net.Socket.GvgBattle;

/// <summary>The moves of a guild battle, and who comes into its room.</summary>
public sealed class GvgBattleReflectorRoom : BattleReflectorRoom
{
    /// <summary>
    /// Static because the constructor passes it to the base class, where instance fields can't be
    /// used yet.
    /// </summary>
    static readonly string SharedTarget = GvgBattleSocketSharedStorageEvent.SharedFromUser.ToEventName();

    public GvgBattleReflectorRoom(string ns, string id, ReflectorConnection con) : base(ns, id, con, SharedTarget)
    {
        // The property is read inside the lambda, at the time of the join, so a listener set after
        // the room was made is still called.
        OnJoin += result => Welcome(result, OnJoinRoomMe, static joined => joined.userId);
        OnMemberJoin += (_, result) => Welcome(result, OnJoinRoomMember, static joined => joined.userId);
    }

    public Action<GvgBattleSharedFromUserRes>? OnChangeSharedFromUser { get; set; }
    public Action<GvgBattleJoinRoomMeRes>? OnJoinRoomMe { get; set; }
    public Action<GvgBattleJoinRoomMemberRes>? OnJoinRoomMember { get; set; }

    /// <summary>
    /// Names and values alternate in the query. As nameof supplies the names, renaming a parameter
    /// here would change what is sent to the server.
    /// </summary>
    public void AttackPlayer(int ownTargetMemberRank, int enemyTargetMemberRank) =>
        Send(Url.AttackPlayer, nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    public void SkillExecPlayer(int cardDataId, int ownTargetMemberRank, int enemyTargetMemberRank) => Send(Url.SkillExecPlayer,
        nameof(cardDataId), cardDataId,
        nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    /// <summary>The player gets up again.</summary>
    public void RecoveryPlayer() => Send(Url.RecoveryPlayer);

    public void ChangePartySequence(int targetUserId) => Send(Url.ChangePartySequence, nameof(targetUserId), targetUserId);
    public void ArtPreparePlayer(int artId) => Send(Url.ArtPreparePlayer, nameof(artId), artId);
    public void AttackSiegePlayer() => Send(Url.AttackSiege);

    /// <summary>The player raises somebody in the recovery room.</summary>
    public void RecoverySiegePlayer() => Send(Url.RecoverySiegePlayer);

    public void GetSystemScheduleInfo() => Send(Url.GetSystemScheduleInfo);

    /// <summary>
    /// The player's own id goes along as the sender; it is 0 while the data manager has no user.
    /// </summary>
    public void SetSharedFromUser(GvgBattleSharedFromUserRes data) => ShareTarget(GvgBattleDataManager.Instance.user?.userId ?? 0, data);

    protected override void OnTargetShared(string? message) => OnGvgChangeSharedFromUser(message);

    void Send(Url call, params object[] query) => Emit(call.ToUrl(), query);

    static void Welcome<T>(JsonNode? result, Action<T>? listeners, Func<T, int> userId) where T : class
    {
        // A message that yields no record ends here, with neither the member model nor the
        // listeners touched.
        if (BattlePush.Welcome<T>(result) is not { } joined) return;
        // The member is marked as joined before the listeners run, so they find her in the room
        // already. If the repository doesn't know the id this step is skipped, and the listeners
        // are still called.
        GvgBattleGuildMemberModelRepository.Instance.FindByUserId(userId(joined))?.JoinRoom();
        listeners?.Invoke(joined);
    }

    void OnGvgChangeSharedFromUser(string? message)
    {
        // Both the message and the user in it have to be there; otherwise the shared target stays
        // as it was.
        if (BattlePush.Shared<GvgBattleSharedFromUserRes>(message, needsSender: true) is not { user: { } user } change) return;
        // Stored before the listeners are told, so that one who asks the data manager gets the new
        // target.
        GvgBattleDataManager.Instance.ShareTarget(user);
        OnChangeSharedFromUser?.Invoke(change);
    }
}
