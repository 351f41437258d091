using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Common;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.QuestBattle.Response;
using LumoCommon.Util;
using Zephan.Reflector;
using Url = Duzoru.Net.Socket.QuestBattle.QuestBattleSocketEmitServerUrl;

namespace Duzoru.Net.Socket.QuestBattle;

/// <summary>The battle's room on the relay: sends what the player wants to do, and hears who comes and whom the others aim at.</summary>
public sealed class QuestBattleReflectorRoom : LumoReflectorRoom
{
    static readonly string SharedTarget = QuestBattleSocketSharedStorageEvent.SharedFromUser.ToEventName();

    public QuestBattleReflectorRoom(string ns, string id, ReflectorConnection con) : base(ns, id, con)
    {
        con.Attach(SharedTarget, OnQuestChangeSharedFromUser);
        OnJoin += OnQuestRoomJoinMe;
        OnMemberJoin += OnQuestRoomJoinMember;
    }

    public Action<QuestBattleJoinRoomMeRes>? OnJoinRoomMe { get; set; }
    public Action<QuestBattleJoinRoomMemberRes>? OnJoinRoomMember { get; set; }
    public Action<QuestBattleSharedFromUserRes>? OnChangeSharedFromUser { get; set; }

    static QuestBattleDataManager Snapshot => QuestBattleDataManager.Instance;

    public void AttackPlayer(int ownTargetMemberRank, int enemyTargetMemberRank) =>
        Send(Url.AttackPlayer, nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    public void SkillExecPlayer(int cardDataId, int ownTargetMemberRank, int enemyTargetMemberRank) => Send(Url.SkillExecPlayer,
        nameof(cardDataId), cardDataId, nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank),
            enemyTargetMemberRank);

    public void UserRetire() => Send(Url.UserRetire);

    public void QuestContinue() => Send(Url.QuestContinue);

    public void SelectTeamBurstCard(int symbolId) => Send(Url.SelectTeamBurstCard, nameof(symbolId), symbolId);

    public void SetSharedFromUser(QuestBattleSharedFromUserRes data) =>
        SetSharedStorage(SharedTarget, Key(data.user!.userId), JsonSerializer.Serialize(data));

    /// <summary>The answer comes like a change.</summary>
    public void GetSharedFromUser(int userId) => GetSharedStorage(SharedTarget, Key(userId));

    public override void Dispose()
    {
        Connection.Detach(SharedTarget, OnQuestChangeSharedFromUser);
        base.Dispose();
    }

    static string Key(int userId) => userId.ToString(CultureInfo.InvariantCulture);

    void Send(Url call, params object[] query) =>
        EmitServer(call.ToEmitServerUrl() + (query.Length > 0 ? "?" + StringUtil.GetUrlParam(query) : ""), JsonValue.Create(""));

    void OnQuestRoomJoinMe(JsonNode? result)
    {
        if (BattlePush.Welcome<QuestBattleJoinRoomMeRes>(result) is { } joined) OnJoinRoomMe?.Invoke(joined);
    }

    void OnQuestRoomJoinMember(string uuid, JsonNode? result)
    {
        if (BattlePush.Welcome<QuestBattleJoinRoomMemberRes>(result) is not { member: { } member } joined) return;
        if (Snapshot.QuestBattleAutoWord.All(word => word.userId != member.userId))
            Snapshot.QuestBattleAutoWord = [.. Snapshot.QuestBattleAutoWord, .. joined.autoWord ?? []];
        OnJoinRoomMember?.Invoke(joined);
    }

    void OnQuestChangeSharedFromUser(string? message)
    {
        if (BattlePush.Shared<QuestBattleSharedFromUserRes>(message) is not { user: { } user } change) return;
        Snapshot.ShareTarget(user);
        OnChangeSharedFromUser?.Invoke(change);
    }
}
