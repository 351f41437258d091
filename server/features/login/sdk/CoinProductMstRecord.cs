using System.Globalization;

namespace Server.Login;

sealed record CoinProductMstRecord(string ProductId, string Name, string Description, string Thumbnail, double Price,
    int ChargeGem, int FreeGem,
    int IncreaseGem, int CampaignMode, int Priority, int Consumable, int LimitedCount, int ProductType,
    string? AmenityLabel, int TicketValidDays, int TicketIssuingGem, DateTime EndTime, DateTime LimitedTime)
{
    public int Gems => ChargeGem + FreeGem;

    /// How often this player may still buy it; 0 where nobody counts.
    public int LeftFor(SdkAccount account, Calendar calendar) => LimitedCount == 0 ? 0 : LimitedCount - BoughtBy(account, calendar);

    /// The Monday on which the shop has enough for it, if it hasn't now. A ticket has its own time.
    public DateTime ArrivesFor(SdkAccount account, Calendar calendar)
    {
        var missing = TicketValidDays > 0 ? 0 : Gems - account.Stock(calendar);
        return missing <= 0 ? default : calendar.Monday.AddDays(7 * Math.Ceiling((double)missing / SdkAccount.WeeklyStock));
    }

    public bool IsSoldTo(SdkAccount account, Calendar calendar) =>
        calendar.Runs(default, EndTime) && calendar.Runs(default, LimitedTime) && IsLeftFor(account, calendar);

    /// What isn't consumable and names no count is sold once.
    public bool IsLeftFor(SdkAccount account, Calendar calendar) =>
        LimitedCount > 0 ? LeftFor(account, calendar) > 0 : Consumable != 0 || BoughtBy(account, calendar) == 0;

    /// Of a ticket; null for a pack.
    public Purchase? LatestOf(SdkAccount account) => TicketValidDays > 0 ? account.Purchases.FindLast(p => p.ProductId == ProductId) : null;

    public DateTime LastDayOf(Purchase ticket) => ticket.At.Date.AddDays(TicketValidDays - 1);

    /// A ticket can be bought again from its last day on.
    public bool StillRuns(SdkAccount account, Calendar calendar) => LatestOf(account) is { } ticket && calendar.Today < LastDayOf(ticket);

    public static string Text(DateTime time) => time == default ? "" : time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    public Dictionary<string, object?> Told(SdkAccount account, Calendar calendar) => new()
    {
        ["product_id"] = ProductId,
        ["name"] = Name,
        ["description"] = Description,
        ["thumbnail_url"] = Thumbnail,
        ["price"] = Price,
        ["formatted_price"] = FormattableString.Invariant($"¥{Price:#,0}"),
        ["currency_code"] = "JPY",
        ["charge_gem"] = ChargeGem,
        ["free_gem"] = FreeGem,
        ["total_gem"] = Gems,
        ["increase_gem"] = IncreaseGem,
        ["campaign_mode"] = CampaignMode,
        ["priority"] = Priority,
        ["consumable"] = Consumable,
        ["start_datetime"] = Text(ArrivesFor(account, calendar)),
        ["end_datetime"] = Text(EndTime),
        ["limited_datetime"] = Text(LimitedTime),
        ["limited_count"] = LeftFor(account, calendar),
        ["product_type"] = ProductType,
        ["amenity_label"] = AmenityLabel ?? "",
        ["ticket_valid_days"] = TicketValidDays,
        ["ticket_issuing_gem"] = TicketIssuingGem,
    };

    /// A sale that ends with the week begins anew with the next.
    int BoughtBy(SdkAccount account, Calendar calendar) => account.Purchases.Count(p =>
        p.ProductId == ProductId && (EndTime == default && LimitedTime == default || p.At >= calendar.Monday));
}
