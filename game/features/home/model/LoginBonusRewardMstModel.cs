/*
 * Gives read access to the master rows that hold the rewards of a login bonus, one row for a day.
 * The row keeps its three rewards in numbered columns, and Slot gathers the type, id and amount of
 * one of them into a Reward. Slot gives the third reward for any number but 0 and 1, so callers
 * must keep to 0 to 2.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Common;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MyPage;

/// <summary>What one day of a bonus brings: up to three things.</summary>
public sealed class LoginBonusRewardMstModel(LoginBonusRewardMstRecord mst)
{
    public int LoginBonusRewardMstId => mst.loginBonusRewardMstId;
    public int LoginBonusMstId => mst.loginBonusMstId;
    public int DayCount => mst.dayCount;
    public string? Message => mst.message;
    /// <summary>
    /// Type, id and amount with the same number belong together; Slot(0) reads the ones ending in
    /// 1.
    /// </summary>
    public int ObjectType1 => mst.objectType1;
    public int ObjectId1 => mst.objectId1;
    public int Num1 => mst.num1;
    public int ObjectType2 => mst.objectType2;
    public int ObjectId2 => mst.objectId2;
    public int Num2 => mst.num2;
    public int ObjectType3 => mst.objectType3;
    public int ObjectId3 => mst.objectId3;
    public int Num3 => mst.num3;

    /// <param name="n">From 0.</param>
    public Reward Slot(int n) => n switch
    {
        0 => new(ObjectType1, ObjectId1, Num1),
        1 => new(ObjectType2, ObjectId2, Num2),
        _ => new(ObjectType3, ObjectId3, Num3),
    };
}

public sealed class LoginBonusRewardMstModelFactory()
    : ModelFactory<LoginBonusRewardMstModelFactory, LoginBonusRewardMstRecord, LoginBonusRewardMstModel>(static row => new(row));

/// <summary>
/// The key is the id of the reward row, not that of the bonus, which can have a row for each of its
/// days.
/// </summary>
public sealed class LoginBonusRewardMstModelRepository()
    : MstModelRepository<LoginBonusRewardMstModelRepository, LoginBonusRewardMstRecord, LoginBonusRewardMstModel>(
        static row => new(row), static row => row.loginBonusRewardMstId)
{
    [Spare] public LoginBonusRewardMstModel? GetByLoginBonusRewardId(int loginBonusRewardMstId) => Find(loginBonusRewardMstId);

    [Spare] public void DebugDeleteLoginBonusRewardMstRecord() => Rdb.Instance.DeleteAll<LoginBonusRewardMstRecord>();
}
