/*
 * Keeps a choice of music as two names, either of which may be null.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.MyPage;

public class MyPageBgmSettingValue : StoredValueBase
{
    public string? cueSheetName { get; set; }
    public string? cueName { get; set; }
}
