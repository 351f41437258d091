/*
 * Fills one row of the crystal history with date, reason, and the signed amounts of paid and free
 * crystals.
 */
using System.Text.RegularExpressions;
using Engine;
using HarkinGameLib;
using Zephan.Purchase;

namespace Duzoru.View.Coin;

/// <summary>One move of crystals: when, why, and how many of each kind.</summary>
public sealed partial class CoinHistoryListItemView : Component
{
    [Authored] Text coinHistoryItemDateText = null!, coinHistoryItemTitleText = null!;
    [Authored] Text coinHistoryItemCoinText = null!, coinHistoryItemFreeCoinText = null!;

    /// <summary>
    /// Matches half-width and full-width brackets with at least one character inside, up to the
    /// nearest closing one, so two bracketed parts are removed separately.
    /// </summary>
    [GeneratedRegex(@"[\(\（].+?[\)\）]", RegexOptions.Singleline)]
    private static partial Regex Bracketed { get; }

    public void SetData(Transaction transaction)
    {
        coinHistoryItemDateText.Content = GameLibDateTimeConverter.Write(transaction.getDate(), "yyyy年\nM月d日\nH:mm");
        // Line breaks go first, then the bracketed parts: 購入（特典） becomes 購入. A missing reason
        // gives a blank title.
        coinHistoryItemTitleText.Content = Bracketed.Replace((transaction.getReason() ?? "").ReplaceLineEndings(""), "");
        coinHistoryItemCoinText.Content = Signed(transaction.getCharge());
        coinHistoryItemFreeCoinText.Content = Signed(transaction.getFree());

        // An income of 50 reads +50. Zero and consumption get no added sign, so their number is
        // shown as the service gives it.
        string Signed(int amount) =>
            (amount == 0 || transaction.getType() == (int)GameLibCoinLogType.Consume ? "{0}" : "+{0}").Filled(amount);
    }

    /// <summary>
    /// Blanks the row, so a reused one does not show an earlier move.
    /// </summary>
    public void Reset() =>
        coinHistoryItemDateText.Content =
            coinHistoryItemTitleText.Content = coinHistoryItemCoinText.Content = coinHistoryItemFreeCoinText.Content = "";
}
