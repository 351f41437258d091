/*
 * Keeps the choice of centre content and when appeals were last watched. Unset, the choice reads
 * Unknown, which is 0, and the list is null.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.MyPage;

public class MyPageSettingValue : ExcludeDeleteStoredValueBase
{
    public CenterContentType centerContentType { get; set; }
    public List<AppealWatchLog>? appealWatchLogList { get; set; }

    public class AppealWatchLog
    {
        public DateTime latestWatchTime { get; set; }
        public int appealMstId { get; set; }
    }
}

public enum CenterContentType
{
    Unknown = 0,
    AppealCardSimple = 1,
    DeckCard = 2,
}
