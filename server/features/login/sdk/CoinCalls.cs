using System.Globalization;

namespace Server.Login;

/// The player's crystals and where they went.
static class CoinCalls
{
    const int Spent = 1, Bought = 2, Given = 3;

    sealed record Page(int Offset, int Limit);

    [Answers("/gamelib/queryBalance")]
    static object Balance(Call call) => BalanceOf(SdkAccount.Of(call));

    [Answers("/gamelib/queryHistory")]
    static object History(Call call, Page page)
    {
        var moves = SdkAccount.Of(call).Moves;
        return new Dictionary<string, object>
        {
            ["offset"] = page.Offset,
            ["limit"] = page.Limit,
            ["has_next"] = moves.Count > page.Offset + page.Limit,
            ["transactions"] = moves.Skip(page.Offset).Take(page.Limit).Select(m => new Dictionary<string, object>
            {
                ["transaction_type"] = m.Bought > 0 ? Bought : m.Free > 0 ? Given : Spent,
                ["date"] = m.At.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
                ["reason"] = m.Reason,
                ["balance_change_charge"] = m.Bought,
                ["balance_change_free"] = m.Free,
            }),
        };
    }

    /// Numbers travel as texts.
    public static Dictionary<string, object> BalanceOf(SdkAccount account) => new()
    {
        ["balance_charge_gem"] = $"{account.BoughtGems}",
        ["balance_free_gem"] = $"{account.FreeGems}",
        ["balance_total_gem"] = $"{account.BoughtGems + account.FreeGems}",
    };
}
