using System.Globalization;

namespace HarkinGameLib;

/// <summary>The player's coins. The service tells numbers as texts; one that is none counts as 0.</summary>
public partial class Balance
{
    public string? balance_charge_gem { get; set; }
    public string? balance_free_gem { get; set; }
    public string? balance_total_gem { get; set; }

    public int getCharge() => Number(balance_charge_gem);
    public int getFree() => Number(balance_free_gem);
    public int getTotal() => Number(balance_total_gem);

    static int Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
