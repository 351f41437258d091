/*
 * Joins the bonuses paid to the player with their master rows. The caller brings the paid records,
 * and GetAll finds the kind of each by its id and lets the factory make one model for each record,
 * in the same order.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.MyPage;

/// <summary>A bonus that was paid today.</summary>
public sealed class LoginBonusDataModel(LoginBonusDataRecord data, LoginBonusMstRecord? mst)
{
    public int LoginBonusMstId => data.loginBonusMstId;
    public int LoginBonusRewardMstId => data.loginBonusRewardMstId;

    /// <summary>From 1.</summary>
    public int DayCount => data.dayCount;
    [Spare] public int LastRewardDate => data.lastRewardDate;

    /// <summary>0 for a bonus that the master doesn't know.</summary>
    public int DisplayType => mst?.displayType ?? 0;
}

public sealed class LoginBonusDataModelFactory : ZephanSingleton<LoginBonusDataModelFactory>
{
    public LoginBonusDataModel Create(LoginBonusDataRecord data, LoginBonusMstRecord? mst) => new(data, mst);
}

public sealed class LoginBonusDataModelRepository : ZephanSingleton<LoginBonusDataModelRepository>
{
    public List<LoginBonusDataModel> GetAll(IEnumerable<LoginBonusDataRecord>? paid)
    {
        // A lookup gives an empty group for an unknown id where a dictionary would throw, so such
        // a bonus still gets a model, with a null master row.
        var kinds = Rdb.Instance.GetDataSync<LoginBonusMstRecord>().ToLookup(static row => row.loginBonusMstId);
        var factory = LoginBonusDataModelFactory.Instance;
        // Null counts as nothing paid and gives an empty list.
        return [.. (paid ?? []).Select(data => factory.Create(data, kinds[data.loginBonusMstId].FirstOrDefault()))];
    }
}
