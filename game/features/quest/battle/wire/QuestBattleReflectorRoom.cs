/*
 * Sends the player's moves to the relay and turns what happens in the room into typed callbacks.
 * Moves go through Send as alternating names and values. Joins and shared targets arrive from the
 * base class, are parsed by BattlePush, and are dropped when the needed record is missing. A
 * member's join and a shared target also update QuestBattleDataManager before the callback runs,
 * so listeners find the snapshot current.
 */
using System.Text.Json.Nodes;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Zephan.Reflector;
using Url = Duzoru.Net.Socket.QuestBattle.QuestBattleSocketEmitServerUrl;

namespace Duzoru.Net.Socket.QuestBattle;

/// <summary>The moves of a quest, and who comes into its room.</summary>
public sealed class QuestBattleReflectorRoom : BattleReflectorRoom
{
    static readonly string SharedTarget = QuestBattleSocketSharedStorageEvent.SharedFromUser.ToEventName();

    public QuestBattleReflectorRoom(string ns, string id, ReflectorConnection con) : base(ns, id, con, SharedTarget)
    {
        OnJoin += OnQuestRoomJoinMe;
        OnMemberJoin += OnQuestRoomJoinMember;
    }

    public Action<QuestBattleJoinRoomMeRes>? OnJoinRoomMe { get; set; }
    public Action<QuestBattleJoinRoomMemberRes>? OnJoinRoomMember { get; set; }
    public Action<QuestBattleSharedFromUserRes>? OnChangeSharedFromUser { get; set; }

    static QuestBattleDataManager Snapshot => QuestBattleDataManager.Instance;

    /// <summary>
    /// nameof turns the parameters into the query's keys, so renaming one changes what is sent.
    /// </summary>
    public void AttackPlayer(int ownTargetMemberRank, int enemyTargetMemberRank) =>
        Send(Url.AttackPlayer, nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    public void SkillExecPlayer(int cardDataId, int ownTargetMemberRank, int enemyTargetMemberRank) => Send(Url.SkillExecPlayer,
        nameof(cardDataId), cardDataId,
        nameof(ownTargetMemberRank), ownTargetMemberRank, nameof(enemyTargetMemberRank), enemyTargetMemberRank);

    public void UserRetire() => Send(Url.UserRetire);

    public void QuestContinue() => Send(Url.QuestContinue);

    public void SelectTeamBurstCard(int symbolId) => Send(Url.SelectTeamBurstCard, nameof(symbolId), symbolId);

    /// <summary>
    /// data.user must not be null: its userId is passed along with the data, and a null throws
    /// here.
    /// </summary>
    public void SetSharedFromUser(QuestBattleSharedFromUserRes data) => ShareTarget(data.user!.userId, data);

    protected override void OnTargetShared(string? message) => OnQuestChangeSharedFromUser(message);

    void Send(Url call, params object[] query) => Emit(call.ToEmitServerUrl(), query);

    void OnQuestRoomJoinMe(JsonNode? result)
    {
        if (BattlePush.Welcome<QuestBattleJoinRoomMeRes>(result) is { } joined) OnJoinRoomMe?.Invoke(joined);
    }

    void OnQuestRoomJoinMember(string uuid, JsonNode? result)
    {
        if (BattlePush.Welcome<QuestBattleJoinRoomMemberRes>(result) is not { member: { } member } joined) return;
        // Words are added only for a member who has none in the snapshot, so a rejoin doesn't
        // double them: if user 7 already has two, the list stays as it is. A missing autoWord adds
        // nothing.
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
