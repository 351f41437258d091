/*
 * Answers the SDK's questions about the player's age and about warnings before a purchase. What it
 * knows lies on the caller's SdkAccount: Register and Set write there, while Age, Alert and
 * Setting only read. Alert weighs the month's spending against the player's own sum or the usual
 * one.
 */
using System.Globalization;
using Zephan.GameLib;

namespace Server.Login;

/// How old the player is, and from which sum on they want to be warned.
static class AgeCalls
{
    public const int Unknown = 0, Under16 = 1, Under20 = 2, Adult = 3;

    /// Yen in a month, for those who name no sum of their own.
    const double UsualThreshold = 10000;

    sealed record Told(bool IsMinor, string Birthday);

    // sums are read as decimals, which know no infinity
    sealed record Warning(bool PurchaseAlert, decimal ThresholdAmount);
    sealed record Chosen(Priced Product);
    sealed record Priced(decimal Price);

    /// <summary>
    /// The higher age is tested first, since an adult would pass the test for 16 too. The birthday
    /// itself counts, so a player moves up at its first moment.
    /// </summary>
    public static int GroupOf(SdkAccount account, DateTimeOffset now) => account.Birthday is not { } birthday ? Unknown
        : birthday.AddYears(20) <= now.DateTime ? Adult : birthday.AddYears(16) <= now.DateTime ? Under20 : Under16;

    [Answers("/gamelib/verifyAge")]
    static object Age(Call call)
    {
        // Without a registered birthday the answer is group 0 and an empty text, not a refusal.
        var account = SdkAccount.Of(call);
        return new Dictionary<string, object>
        {
            ["age_group"] = GroupOf(account, call.Now),
            ["birthday"] = account.Birthday?.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture) ?? "",
            ["limit"] = 0,
        };
    }

    [Answers("/gamelib/registerAge", Changes = true)]
    static object Register(Call call, Told told)
    {
        // Takes only the exact form and real days, so 30 February is refused like a day in the
        // future. A missing text fails to parse and ends here too.
        if (!DateTime.TryParseExact(told.Birthday, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birthday)
            || birthday > call.Now.DateTime)
            throw new Refusal((int)GameLibPaymentError.REGISTER_AGE_ERROR, $"{told.Birthday} is no birthday");
        // The first birthday is stored and then equals itself. A later one is only compared: the
        // same passes, another is refused and the stored one stays.
        var account = SdkAccount.Of(call);
        // the same one may come again, after a lost answer
        if ((account.Birthday ??= birthday) != birthday)
            throw new Refusal((int)GameLibPaymentError.REGISTER_AGE_ERROR, "A birthday is registered once");
        return new { };
    }

    [Answers("/gamelib/queryPurchaseAlert")]
    static object Alert(Call call, Chosen chosen)
    {
        var account = SdkAccount.Of(call);
        var total = account.SpentInMonth(call.Now) + (double)chosen.Product.Price;
        // A sum of 0 or less means that the player has named none.
        var threshold = account.WarnsFrom > 0 ? account.WarnsFrom : UsualThreshold;
        // The total includes the purchase in question, and reaching the threshold isn't enough.
        // With 9000 spent and a threshold of 10000, a price of 1000 shows no alert, but 1200 does.
        return new
        {
            totalAmount = total,
            thresholdAmount = threshold,
            price = chosen.Product.Price,
            purchaseAlert = account.WarnsOfPurchases,
            displayAlert = account.WarnsOfPurchases && total > threshold,
        };
    }

    /// <summary>
    /// Gives the stored sum as it is, so a player who named none doesn't see the 10000 that Alert
    /// would use.
    /// </summary>
    [Answers("/gamelib/queryPurchaseAlertSetting")]
    static object Setting(Call call) =>
        new { purchaseAlert = SdkAccount.Of(call).WarnsOfPurchases, thresholdAmount = SdkAccount.Of(call).WarnsFrom };

    [Answers("/gamelib/updatePurchaseAlertSetting", Changes = true)]
    static object Set(Call call, Warning warning)
    {
        var account = SdkAccount.Of(call);
        account.WarnsOfPurchases = warning.PurchaseAlert;
        // Setting 0 brings back the usual threshold.
        account.WarnsFrom = (double)warning.ThresholdAmount;
        return new { };
    }
}
