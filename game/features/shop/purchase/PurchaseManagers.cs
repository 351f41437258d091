/*
 * Wraps the payment service's calls for balance, age, alert and products. Balance and age are
 * answered from PurchaseCaches when known; otherwise the service's answer is stored and passed on.
 * Alert and product queries go to the service each time. Whoever changes something on the
 * service's side has to clear the matching cache, as RegisterAge does for the age.
 */
using HarkinGameLib;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

// One call of the payment service each.

/// <summary>The answers that are kept, for as long as the game runs.</summary>
sealed class PurchaseCaches : ZephanSingleton<PurchaseCaches>
{
    /// <summary>
    /// Null means not known, and the next query then asks the service.
    /// </summary>
    public Balance? balanceCache;
    public AgeVerification? ageInfoCache;
    public Dictionary<int, TransactionHistory> historyCache = [];
}

public static class PurchaseGameLibBalanceManager
{
    const int AllDays = -1;

    /// <summary>
    /// A known balance reaches onSuccess before this method returns. A failure stores nothing, so
    /// the next call asks again.
    /// </summary>
    public static void QueryBalance(Action<Balance> onSuccess, Failure onFailure)
    {
        var caches = PurchaseCaches.Instance;
        if (caches.balanceCache is { } known) onSuccess(known);
        else Payment.queryBalance(balance => onSuccess(caches.balanceCache = balance), onFailure, AllDays);
    }

    /// <summary>
    /// Needed before a query that must show the current balance, and after an order has gone
    /// through.
    /// </summary>
    public static void ClearCache() => PurchaseCaches.Instance.balanceCache = null;
}

public static class PurchaseGameLibAgeManager
{
    /// <summary>
    /// Works as QueryBalance does: the answer is kept until ClearCache, whatever age group it
    /// holds.
    /// </summary>
    public static void VerifyAge(Action<AgeVerification> onSuccess, Failure onFailure)
    {
        var caches = PurchaseCaches.Instance;
        if (caches.ageInfoCache is { } known) onSuccess(known);
        else Payment.verifyAge(age => onSuccess(caches.ageInfoCache = age), onFailure);
    }

    /// <summary>Ends with the service's new view of the player in the cache.</summary>
    public static void RegisterAge(bool isMinor, string birthday, Action onSuccess, Failure onFailure)
    {
        // Without this, the VerifyAge below would answer with the age from before the
        // registration.
        ClearCache();
        // Success is reported only once the new age has been read back, so a failed reading counts
        // as a failure of the whole call.
        Payment.registerAge(isMinor, birthday, () => VerifyAge(_ => onSuccess(), onFailure), onFailure);
    }

    public static void ClearCache() => PurchaseCaches.Instance.ageInfoCache = null;
}

public static class PurchaseGameLibAlertManager
{
    public static void QueryPurchaseAlert(Product product, Action<PurchaseAlert> onSuccess, Failure onFailure) =>
        Payment.queryPurchaseAlert(product, onSuccess, onFailure);

    public static void QueryPurchaseAlertSetting(Action<PurchaseAlertSetting> onSuccess, Failure onFailure) =>
        Payment.queryPurchaseAlertSetting(onSuccess, onFailure);

    /// <summary>
    /// Packs both values into one setting, so a caller who changes only one has to pass the other
    /// along too.
    /// </summary>
    public static void UpdatePurchaseAlertSetting(bool alert, double thresholdAmount, Action onSuccess, Failure onFailure) =>
        Payment.updatePurchaseAlertSetting(new(alert, thresholdAmount), onSuccess, onFailure);
}

/// <summary>
/// GetProductSaleType depends on the order of its cases. Increase and bargain campaigns win over
/// everything else, an undefined mode gives Exception, and only then does a consumable other than 0
/// give CampaignNone. The limited kinds are thus reached only with consumable 0: a limited
/// price-down campaign gives PriceDownLimited, but CampaignNone when consumable is 1. For the
/// remaining modes, a limitedCount of 3 gives CountLimited and 0 gives FirstLimited.
/// </summary>
public static class PurchaseGameLibProductManager
{
    public static void GetProductList(Action<ProductList> onSuccess, Failure onFailure) => Payment.queryProductList(onSuccess, onFailure);

    public static void GetTicketStatusList(Action<List<Ticket>> onSuccess, Failure onFailure) =>
        Payment.queryTicketStatus(onSuccess, onFailure);

    /// <param name="consumable">Not 0 for what can be bought any number of times.</param>
    public static GameLibProductSaleType GetProductSaleType(int campaignMode, int consumable, int limitedCount) =>
        (GameLibCampaignMode)campaignMode switch
        {
            GameLibCampaignMode.CampaignIncrease => GameLibProductSaleType.Increase,
            GameLibCampaignMode.CampaignBargain => GameLibProductSaleType.PriceDown,
            var mode when !Enum.IsDefined(mode) => GameLibProductSaleType.Exception,
            _ when consumable != 0 => GameLibProductSaleType.CampaignNone,
            GameLibCampaignMode.CampaignLimitedAmountUp => GameLibProductSaleType.IncreaseLimited,
            GameLibCampaignMode.CampaignLimitedPriceDown => GameLibProductSaleType.PriceDownLimited,
            _ => limitedCount != 0 ? GameLibProductSaleType.CountLimited : GameLibProductSaleType.FirstLimited,
        };
}
