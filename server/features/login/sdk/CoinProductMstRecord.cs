namespace Server.Login;

sealed record CoinProductMstRecord(string ProductId, string Name, string Description, string Thumbnail, double Price,
    int ChargeGem, int FreeGem,
    int IncreaseGem, int CampaignMode, int Priority, int Consumable, int LimitedCount, int ProductType,
    string? AmenityLabel, int TicketValidDays, int TicketIssuingGem)
{
    /// How often this player may still buy it; 0 where nobody counts.
    public int LeftFor(SdkAccount account) => LimitedCount == 0 ? 0 : LimitedCount - account.Purchases.Count(p => p.ProductId == ProductId);

    public bool IsSoldTo(SdkAccount account) => LimitedCount == 0 || LeftFor(account) > 0;

    public Dictionary<string, object?> Told(SdkAccount account) => new()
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
        ["total_gem"] = ChargeGem + FreeGem,
        ["increase_gem"] = IncreaseGem,
        ["campaign_mode"] = CampaignMode,
        ["priority"] = Priority,
        ["consumable"] = Consumable,
        ["end_datetime"] = "",
        ["limited_datetime"] = "",
        ["limited_count"] = LeftFor(account),
        ["product_type"] = ProductType,
        ["amenity_label"] = AmenityLabel ?? "",
        ["ticket_valid_days"] = TicketValidDays,
        ["ticket_issuing_gem"] = TicketIssuingGem,
    };
}
