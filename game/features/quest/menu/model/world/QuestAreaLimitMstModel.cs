/*
 * Decides whether a player's level lets her into an area. The repository collects the rules of an
 * area, and each rule judges the player by itself through IsJoin; how several rules combine is
 * left to the caller. An area without rules gives an empty list.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.User;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

public enum QuestAreaLimitType { None, Level }

/// <summary>One rule on who may enter an area.</summary>
public sealed class QuestAreaLimitMstModel(QuestAreaLimitMstRecord record)
{
    [Spare] public int QuestAreaLimitMstId => record.questAreaLimitMstId;
    public int QuestAreaMstId => record.questAreaMstId;
    public int Type => record.type;
    public int Value1 => record.value1;
    public int Value2 => record.value2;

    /// <summary>A rule of a kind that this client doesn't know lets nobody in.</summary>
    public bool IsJoin(UserModel userModel) => Type == (int)QuestAreaLimitType.Level && IsJoinTypeLevel(userModel.Level);

    /// <summary>
    /// Both bounds count: with 10 and 20, levels 10 and 20 may enter and 21 may not. A Value2 of 0
    /// is a real bound here, not "no limit", so it shuts out level 1.
    /// </summary>
    public bool IsJoinTypeLevel(int level) => Value1 <= level && level <= Value2;
}

public sealed class QuestAreaLimitMstModelFactory()
    : ModelFactory<QuestAreaLimitMstModelFactory, QuestAreaLimitMstRecord, QuestAreaLimitMstModel>(static row => new(row));

public sealed class QuestAreaLimitMstModelRepository()
    : ModelRepository<QuestAreaLimitMstModelRepository, QuestAreaLimitMstRecord, QuestAreaLimitMstModel>(static row => new(row))
{
    public List<QuestAreaLimitMstModel> GetByQuestAreaMstId(int questAreaMstId) =>
        GetAll().FindAll(limit => limit.QuestAreaMstId == questAreaMstId);
}
