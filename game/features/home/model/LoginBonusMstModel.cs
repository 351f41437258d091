/*
 * Gives read access to the master rows that describe each kind of login bonus, and finds them by
 * id. The model reads through to its row and changes nothing.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MyPage;

public sealed class LoginBonusMstModel(LoginBonusMstRecord mst)
{
    public int LoginBonusMstId => mst.loginBonusMstId;
    public string? Title => mst.title;
    public int CycleType => mst.cycleType;
    /// <summary>
    /// Cast to MyPageController.LoginBonusPopup, it names the popup that shows this bonus.
    /// </summary>
    public int DisplayType => mst.displayType;
    public DateTime StartTime => mst.startTime;
    public DateTime EndTime => mst.endTime;

    /// <summary>Whose birthday it is.</summary>
    public int QiraMemberMstId => mst.qiraMemberMstId;
    public string? ResourceName => mst.resourceName;
    public string? AssetBundleName => mst.assetBundleName;
}

public sealed class LoginBonusMstModelFactory()
    : ModelFactory<LoginBonusMstModelFactory, LoginBonusMstRecord, LoginBonusMstModel>(static row => new(row));

public sealed class LoginBonusMstModelRepository()
    : MstModelRepository<LoginBonusMstModelRepository, LoginBonusMstRecord, LoginBonusMstModel>(
        static row => new(row), static row => row.loginBonusMstId)
{
    /// <summary>
    /// Null when the master has no such id. StartTime and EndTime aren't tested, so a bonus that is
    /// over is found too.
    /// </summary>
    public LoginBonusMstModel? GetByLoginBonusId(int loginBonusMstId) => Find(loginBonusMstId);

    [Spare] public void DebugDeleteLoginBonusMstRecord() => Rdb.Instance.DeleteAll<LoginBonusMstRecord>();
}
