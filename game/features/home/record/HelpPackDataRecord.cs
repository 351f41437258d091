using System.Globalization;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Data.MyPage;

// A bought pack that hands out a ticket every day.
public class HelpPackDataRecord : RecordBase
{
    public int issuingResult { get; set; }
    public string? amenityLabel { get; set; }
    public DateTime ticketStartDatetime { get; set; }
    public DateTime ticketEndDatetime { get; set; }
    public int validDays { get; set; }
    public int allowNextPurchase { get; set; }
    public int amount { get; set; }
    public string? assetBundleName { get; set; }
    public string? resourceName { get; set; }

    // Whole days from this midnight to the last ticket, as text.
    public string getDaysLeft() =>
        ((int)(ticketEndDatetime - ServerTime.Now.Date).TotalDays).ToString(CultureInfo.InvariantCulture);
}
