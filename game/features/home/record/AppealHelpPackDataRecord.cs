/*
 * Carries the title, the picture and the showing time of a pack's poster.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.MyPage;

public class AppealHelpPackDataRecord : RecordBase
{
    public int viewDayNum { get; set; } // shown for so many days
    public string? title { get; set; }
    public string? assetBundleName { get; set; }
    public string? resourceName { get; set; }
}
