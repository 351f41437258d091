using LumoCommon.Core.Local;

namespace Duzoru.Data.MyPage;

public class LoginBonusDataRecord : RecordBase
{
    public int loginBonusMstId { get; set; }
    public int loginBonusRewardMstId { get; set; }
    public int dayCount { get; set; }
    public int lastRewardDate { get; set; } // a day written as a number
}
