namespace Server.Login;

static class CoinCalls
{
    [Answers("/gamelib/queryBalance")]
    static object Balance(Call call) => BalanceOf(SdkAccount.Of(call));

    /// Numbers travel as texts.
    public static Dictionary<string, string> BalanceOf(SdkAccount account) => new()
    {
        ["balance_charge_gem"] = $"{account.BoughtGems}",
        ["balance_free_gem"] = $"{account.FreeGems}",
        ["balance_total_gem"] = $"{account.BoughtGems + account.FreeGems}",
    };
}
