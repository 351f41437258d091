using System.Globalization;
using System.Text.Json.Nodes;

namespace HarkinGameLib;

/// <summary>The player's coins: those that were bought, those that were given, and both together.</summary>
public class Balance(JsonObject data) : PluginObjectBase(data)
{
    public int getCharge() => Number("balance_charge_gem");
    public int getFree() => Number("balance_free_gem");
    public int getTotal() => Number("balance_total_gem");

    int Number(string key) => int.TryParse(readAsString(key), CultureInfo.InvariantCulture, out var number) ? number : 0;
}

/// <summary>What is paid back when the service ends.</summary>
public sealed class RefundBalance(JsonObject data) : Balance(data)
{
    public string getPaybackCode() => optString("payback_code");
}

/// <summary>Coins that lapse on the same day.</summary>
public sealed class FixedTermBalance(JsonObject data) : PluginObjectBase(data)
{
    public int getCharge() => optInt("amount_charge");
    public int getFree() => optInt("amount_free");
    public string getExpireCharge() => optString("expire_charge");
    public string getExpireFree() => optString("expire_free");
}

public sealed class BalanceList(JsonObject data) : PluginObjectBase(data)
{
    public int getOffset() => optInt("offset");
    public int getLimit() => optInt("limit");
    public bool hasMore() => optBool("has_next");
    public List<FixedTermBalance> getBalances() => readList("balances", static balance => new FixedTermBalance(balance));
}
