/*
 * Covers the shop's helper rules: sorting products into campaigns, reading a birthday, colouring a
 * bonus and rewriting dates. They are plain functions on their arguments, so no game world is set
 * up.
 */
using Duzoru.Controller.Coin;
using Duzoru.View.Shop;
using Zephan.Purchase;
using static Zephan.Purchase.GameLibProductSaleType;

namespace Tests.Shop;

public class PurchaseTests
{
    /// <summary>
    /// Modes 4 and 6 lower the price, 2 and 5 increase the content. The limited modes 5 and 6 need
    /// a product that is not consumable; with a consumable, mode 6 falls back to no campaign.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 3, CampaignNone)]
    [InlineData(0, 0, 0, FirstLimited)]
    [InlineData(0, 0, 3, CountLimited)]
    [InlineData(2, 1, 0, Increase)]
    [InlineData(4, 0, 0, PriceDown)]
    [InlineData(5, 0, 0, IncreaseLimited)]
    [InlineData(6, 0, 0, PriceDownLimited)]
    [InlineData(6, 1, 0, CampaignNone)]
    [InlineData(3, 1, 0, GameLibProductSaleType.Exception)]
    public void A_pack_is_sorted_into_its_campaign(int mode, int consumable, int limitedCount, GameLibProductSaleType kind) =>
        Assert.Equal(kind, PurchaseGameLibProductManager.GetProductSaleType(mode, consumable, limitedCount));

    /// <summary>
    /// 2000 is a leap year, so 29 February exists and the 30th does not. Years start at 1900, and
    /// text that is no number gives null, not an exception.
    /// </summary>
    [Theory]
    [InlineData("2000", "02", "29", true)]
    [InlineData("1900", "1", "1", true)]
    [InlineData("2000", "2", "30", false)]
    [InlineData("1899", "1", "1", false)]
    [InlineData("2000", "", "11", false)]
    [InlineData("二千", "1", "1", false)]
    public void Only_a_real_day_is_a_birthday(string year, string month, string day, bool isRead) =>
        Assert.Equal(isRead, PurchaseControllerExtension.ReadBirthday(year, month, day) != null);

    /// <summary>
    /// The colour goes around the digits; a text without digits comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData("おまけ+20個", "おまけ+<color=#fff600>20</color>個")]
    [InlineData("おまけ+個", "おまけ+個")]
    [InlineData("おまけ+", "おまけ+")]
    public void A_bonus_is_coloured_where_there_is_one(string description, string shown) =>
        Assert.Equal(shown, CoinShopItem.GetChangePortionTextColor(description));

    /// <summary>
    /// Seconds are dropped, and a text that is no date is passed through.
    /// </summary>
    [Theory]
    [InlineData("2030-01-20 23:59:00", "2030-01-20 23:59")]
    [InlineData("いつか", "いつか")]
    public void Dates_are_written_on_the_24_hour_clock(string told, string shown) =>
        Assert.Equal(shown, GameLibDateTimeConverter.ConvertStandardDateTime(told));
}
