using System.Globalization;
using System.Text.Json.Nodes;

namespace HarkinGameLib;

/// <summary>The player's coins: those that were bought, those that were given, and both together.</summary>
public sealed class Balance(JsonObject data) : PluginObjectBase(data)
{
    public int getCharge() => Number("balance_charge_gem");
    public int getFree() => Number("balance_free_gem");
    public int getTotal() => Number("balance_total_gem");

    int Number(string key) => int.TryParse(readAsString(key), CultureInfo.InvariantCulture, out var number) ? number : 0;
}
