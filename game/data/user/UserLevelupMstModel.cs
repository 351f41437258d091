/*
 * Wraps the rows of the level table as read-only models and finds them by level. The conditions
 * given to Read compare the bare level column with values from outside the row, a form that
 * RowCondition can turn into SQL; GetMaxLevel instead goes through the models in memory.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.User;

/// <summary>What a player's level brings.</summary>
public sealed class UserLevelupMstModel(UserLevelupMstRecord userLevelupMstRecord)
{
    public int Level => userLevelupMstRecord.level;
    public int LevelupExp => userLevelupMstRecord.levelupExp;
    public int MaxDeckCost => userLevelupMstRecord.maxDeckCost;
    public int MaxStamina => userLevelupMstRecord.maxStamina;
    public int MaxHp => userLevelupMstRecord.maxHp;
    public int MaxFriend => userLevelupMstRecord.maxFriend;
    public int MaxTeamSubDeckCardNum => userLevelupMstRecord.maxTeamSubDeckCardNum;
    public DateTime CreatedTime => userLevelupMstRecord.createdTime;
}

public sealed class UserLevelupMstModelFactory()
    : ModelFactory<UserLevelupMstModelFactory, UserLevelupMstRecord, UserLevelupMstModel>(static row => new(row));

public sealed class UserLevelupMstModelRepository()
    : ModelRepository<UserLevelupMstModelRepository, UserLevelupMstRecord, UserLevelupMstModel>(
        static row => UserLevelupMstModelFactory.Instance.Create(row))
{
    /// <summary>
    /// Null when the table has no row for the level.
    /// </summary>
    public UserLevelupMstModel? GetByLevel(int level) => Read(row => row.level == level).FirstOrDefault();
    /// <summary>
    /// Null when there are no rows.
    /// </summary>
    public UserLevelupMstModel? GetMaxLevel() => GetAll().MaxBy(model => model.Level);
    [Spare] public List<UserLevelupMstModel> GetListByLevels(List<int> levels) => Read(row => levels.Contains(row.level));

    /// <summary>
    /// Both ends count: 3 and 5 give levels 3, 4 and 5, while 5 and 3 give nothing.
    /// </summary>
    [Spare]
    public List<UserLevelupMstModel> GetListByLevelBetWeen(int beforeLevel, int afterLevel) =>
        Read(row => beforeLevel <= row.level && row.level <= afterLevel);
}
