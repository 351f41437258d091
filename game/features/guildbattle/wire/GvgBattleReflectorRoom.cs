using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Common;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.GvgBattle.Response;
using LumoCommon.Util;
using Zephan.Reflector;
using Url = Duzoru.Net.Socket.GvgBattle.GvgBattleSocketEmitServerUrl;

namespace Duzoru.Net.Socket.GvgBattle;

/// <summary>The battle's room on the relay: sends what the player wants to do, and hears who comes and whom the others aim at.</summary>
public sealed class GvgBattleReflectorRoom : LumoReflectorRoom
{
    static readonly string SharedTarget = GvgBattleSocketSharedStorageEvent.SharedFromUser.ToEventName();

    public GvgBattleReflectorRoom(string ns, string id, ReflectorConnection con) : base(ns, id, con)
    {
        con.Attach(SharedTarget, OnGvgChangeSharedFromUser);
        OnJoin += result => Welcome(result, OnJoinRoomMe, static joined => joined.userId);
        OnMemberJoin += (_, result) => Welcome(result, OnJoinRoomMember, static joined => joined.userId);
    }

    public Action<GvgBattleSharedFromUserRes>? OnChangeSharedFromUser { get; set; }
    public Action<GvgBattleJoinRoomMeRes>? OnJoinRoomMe { get; set; }
    public Action<GvgBattleJoinRoomMemberRes>? OnJoinRoomMember { get; set; }

    public void AttackPlayer(int ownTargetMemberRank, int enemyTargetMemberRank) =>
        Send(Url.AttackPlayer, nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    public void SkillExecPlayer(int cardDataId, int ownTargetMemberRank, int enemyTargetMemberRank) => Send(Url.SkillExecPlayer,
        nameof(cardDataId), cardDataId,
        nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    /// <summary>She gets up again.</summary>
    public void RecoveryPlayer() => Send(Url.RecoveryPlayer);

    public void ChangePartySequence(int targetUserId) => Send(Url.ChangePartySequence, nameof(targetUserId), targetUserId);
    public void ArtPreparePlayer(int artId) => Send(Url.ArtPreparePlayer, nameof(artId), artId);
    public void AttackSiegePlayer() => Send(Url.AttackSiege);

    /// <summary>She raises somebody in the recovery room.</summary>
    public void RecoverySiegePlayer() => Send(Url.RecoverySiegePlayer);

    public void GetSystemScheduleInfo() => Send(Url.GetSystemScheduleInfo);

    public void SetSharedFromUser(GvgBattleSharedFromUserRes data) =>
        SetSharedStorage(SharedTarget, Key(GvgBattleDataManager.Instance.user?.userId ?? 0), JsonSerializer.Serialize(data));

    /// <summary>The answer comes like a change.</summary>
    public void GetSharedFromUser(int userId) => GetSharedStorage(SharedTarget, Key(userId));

    public override void Dispose()
    {
        Connection.Detach(SharedTarget, OnGvgChangeSharedFromUser);
        base.Dispose();
    }

    static string Key(int userId) => userId.ToString(CultureInfo.InvariantCulture);

    void Send(Url call, params object[] query) =>
        EmitServer(call.ToUrl() + (query.Length > 0 ? "?" + StringUtil.GetUrlParam(query) : ""), JsonValue.Create(""));

    static void Welcome<T>(JsonNode? result, Action<T>? listeners, Func<T, int> userId) where T : class
    {
        if (BattlePush.Welcome<T>(result) is not { } joined) return;
        GvgBattleGuildMemberModelRepository.Instance.FindByUserId(userId(joined))?.JoinRoom();
        listeners?.Invoke(joined);
    }

    void OnGvgChangeSharedFromUser(string? message)
    {
        if (BattlePush.Shared<GvgBattleSharedFromUserRes>(message, needsSender: true) is not { user: { } user } change) return;
        GvgBattleDataManager.Instance.ShareTarget(user);
        OnChangeSharedFromUser?.Invoke(change);
    }
}
