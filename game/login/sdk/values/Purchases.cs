/*
 * Gives typed access to the SDK's JSON about past transactions and purchase limits. Values are
 * read at each access, and a missing number is 0, a missing flag false. PurchaseAlertSetting can
 * also be built from plain values, which it first writes into JSON.
 */
using System.Text.Json.Nodes;

namespace HarkinGameLib;

/// <summary>A part of what came in and went out, newest first.</summary>
public sealed class TransactionHistory(JsonObject data) : PluginObjectBase(data)
{
    public bool hasMore() => optBool("has_next");
    /// <summary>
    /// Each call builds a new list in the array's order; entries that aren't JSON objects are left
    /// out.
    /// </summary>
    public List<Transaction> getTransactions() => readList("transactions", static transaction => new Transaction(transaction));
}

public sealed class Transaction(JsonObject data) : PluginObjectBase(data)
{
    /// <summary>
    /// A missing transaction_type reads as 0, which is none of these.
    /// </summary>
    public const int TYPE_CONSUME_GEM = 1, TYPE_PURCHASE_CHARGE_GEM = 2, TYPE_ISSUING_FREE_GEM = 3;

    public int getType() => readAsInt("transaction_type");
    public string? getDate() => readAsString("date");
    public string? getReason() => readAsString("reason");
    public int getCharge() => readAsInt("balance_change_charge");
    public int getFree() => readAsInt("balance_change_free");
}

/// <summary>Whether a purchase would go beyond what the player set as a limit.</summary>
public sealed class PurchaseAlert(JsonObject data) : PluginObjectBase(data)
{
    public bool AlertPurchase => optBool("purchaseAlert");
    public bool DisplayAlert => optBool("displayAlert");
}

public sealed class PurchaseAlertSetting(JsonObject data) : PluginObjectBase(data)
{
    /// <summary>
    /// Writes the same keys that the two properties below read. A key renamed here must be renamed
    /// there too, or the value reads as false or 0.
    /// </summary>
    public PurchaseAlertSetting(bool purchaseAlert, double thresholdAmount)
        : this(new JsonObject { ["purchaseAlert"] = purchaseAlert, ["thresholdAmount"] = thresholdAmount }) { }

    public bool AlertPurchase => optBool("purchaseAlert");
    public double ThresholdAmount => readAsDouble("thresholdAmount");
}
