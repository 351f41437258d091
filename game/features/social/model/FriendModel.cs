/*
 * Presents a relationship record together with the master record of the coach's favorite member,
 * which the factory looks up. The model copies nothing: its getters read the record, and its
 * setters write to it, so others who hold the same record see the change.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.RelationShip;
using Duzoru.View.Common;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.RelationShip;

/// <summary>Another coach as the lists of friends show her.</summary>
public sealed class FriendModel(RelationShipDataRecord record, QiraMemberMstRecord? favorite)
{
    public int RelationshipDataId => record.relationshipDataId;
    public int TargetUserId => record.targetUserId;
    public string? UserName => record.name;
    public int UserLevel => record.level;
    public int CurrentJobRoleType => record.currentJobRoleType;
    public int LeaderCardMstId => record.leaderCardMstId;
    public int CostumeMstId => record.currentCostumeMstId;

    public int TotalPower => record.totalPower;
    public int TotalAttack => record.totalAttack;
    public int TotalDefence => record.totalDefence;

    /// <summary>
    /// Without a favorite the name is empty and the id 0, the same 0 that marks a missing favorite
    /// in the record.
    /// </summary>
    public string QiraMemberName => favorite?.name ?? "";
    public int QiraMemberMstId => favorite?.qiraMemberMstId ?? 0;

    /// <summary>
    /// This and UpdatedTime are the only values that can be changed here, and the change goes into
    /// the record, not to the server.
    /// </summary>
    public string? Relationship { get => record.relationship; set => record.relationship = value; }
    public DateTime UpdatedTime { get => record.updatedTime; set => record.updatedTime = value; }
    public DateTime CreatedTime => record.createdTime;
    public DateTime LoginTime => record.loginTime;

    public string GetLoginTimeString() => SpanWords.Ago.Since(LoginTime);
}

public sealed class FriendModelFactory : ZephanSingleton<FriendModelFactory>
{
    /// <summary>
    /// Finds members by their id; one index serves all models of this factory.
    /// </summary>
    readonly RowIndex<QiraMemberMstRecord> members = new(static row => row.qiraMemberMstId);

    /// <summary>
    /// A favorite of 0 means that none is chosen, so the lookup is skipped.
    /// </summary>
    public FriendModel Create(RelationShipDataRecord record) =>
        new(record, record.favoriteQiraMember1 == 0 ? null : members.Find(record.favoriteQiraMember1));

    /// <summary>
    /// The models keep the order of the records.
    /// </summary>
    public List<FriendModel> CreateModelList(IEnumerable<RelationShipDataRecord> records) => [.. records.Select(Create)];
}

/// <summary>Keeps nobody: every list of friends comes fresh from the server.</summary>
public sealed class FriendModelRepository : ZephanSingleton<FriendModelRepository>;
