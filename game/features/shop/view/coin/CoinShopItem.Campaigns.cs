/*
 * Dresses a coin shop entry for its campaign. SetCampaign sets outline and background, then picks
 * one of the Set methods by sale type, and each of those hands its label and end time to
 * Advertise. Advertise writes the label, where asked the increase into the title, and the time
 * left.
 */
using Duzoru.Config.Shop;
using Duzoru.View.Common;
using Zephan.Http.Util;
using Zephan.Purchase;

namespace Duzoru.View.Shop;

public sealed partial class CoinShopItem
{
    /// <summary>An end that is farther off is none worth telling.</summary>
    const int YearsOfForever = 10;

    DateTime? End => GameLibDateTimeConverter.Read(product.getEndDatetime());
    /// <summary>
    /// A missing end compares as false and gives null, just like one 11 years away; either way no
    /// time limit is written.
    /// </summary>
    DateTime? NearEnd => End <= ServerTime.Now.AddYears(YearsOfForever) ? End : null;

    public void SetFirstLimitedInfomation() => Advertise("初回限定", End);
    public void SetCountLimitedInformation() => Advertise("数量限定", GameLibDateTimeConverter.Read(product.getLimitedDatetime()));
    public void SetIncreaseInformation() => Advertise("増量", End, tellsIncrease: true);
    public void SetPriceDownInformation() => Advertise("値引き", null, tellsIncrease: true);
    public void SetIncreaseLimitedInformation() => Advertise("期間限定増量", NearEnd);
    public void SetPriceDownLimitedInformation() => Advertise("期間限定値引き", NearEnd);

    /// <summary>
    /// The first arm that fits wins: 90 minutes ahead is told as time left, 30 seconds ahead falls
    /// through to the last arm, which writes the product's end itself.
    /// </summary>
    public string CreateDaysLeftText(DateTime truncateDate) => (truncateDate - ServerTime.Now) switch
    {
        { Days: < 0 } => "期限切れ",
        { TotalMinutes: >= 1 } left => SpanWords.LeftInMinutes.Of(left),
        _ => "{0}まで".Filled(GameLibDateTimeConverter.ConvertStandardDateTime(product.getEndDatetime())),
    };

    /// <summary>
    /// Exception has no case below, yet it differs from CampaignNone, so it gets the campaign
    /// outline and background without a label.
    /// </summary>
    void SetCampaign(GameLibProductSaleType kind)
    {
        var isCampaign = kind != GameLibProductSaleType.CampaignNone;
        SetTextOutlineColor(isCampaign);
        ChangedSelfBackgroudImage(isCampaign ? ShopConfig.SpriteType.Limited : ShopConfig.SpriteType.Defalut);
        switch (kind)
        {
            case GameLibProductSaleType.FirstLimited: SetFirstLimitedInfomation(); break;
            case GameLibProductSaleType.CountLimited: SetCountLimitedInformation(); break;
            case GameLibProductSaleType.Increase: SetIncreaseInformation(); break;
            case GameLibProductSaleType.PriceDown: SetPriceDownInformation(); break;
            case GameLibProductSaleType.IncreaseLimited: SetIncreaseLimitedInformation(); break;
            case GameLibProductSaleType.PriceDownLimited: SetPriceDownLimitedInformation(); break;
        }
    }

    void Advertise(string label, DateTime? until, bool tellsIncrease = false)
    {
        Label(label);
        // An increase of 50 on a product named Pack turns the title into "Pack(50個増量)".
        if (tellsIncrease) Write(title, "{0}({1}個増量)".Filled(product.getName(), product.getIncreaseGem()));
        if (until is { } end) SetInformation(timeLimit, timeLimitText, CreateDaysLeftText(end));
    }
}
