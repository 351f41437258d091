/*
 * Names the payment service's numeric codes, for code that switches on them or casts them to
 * compare with a raw int.
 */
namespace Zephan.Purchase;

// As the payment service numbers them.

public enum GameLibProductType { General = 0, Ticket = 1 }

public enum GameLibCampaignMode
{
    CampaignNone = 0, CampaignIncrease = 2, CampaignBargain = 4, CampaignLimitedAmountUp = 5, CampaignLimitedPriceDown = 6,
}

/// <summary>
/// Don't cast from GameLibCampaignMode: an increase is 2 there and 3 here.
/// </summary>
public enum GameLibProductSaleType
{
    CampaignNone = 0, FirstLimited = 1, CountLimited = 2, Increase = 3, PriceDown = 4, IncreaseLimited = 5, PriceDownLimited = 6,
    Exception = 7,
}

public enum GameLibTicketAllowNextPurchaseType { Impossible = 0, Possible = 1 }

public enum GameLibOrderLimitType { Limited = 0, NoLimited = 1 }

public enum GameLibCoinLogType { Consume = 1, Charge = 2, Free = 3 }
