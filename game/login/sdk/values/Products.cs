/*
 * Gives typed access to the SDK's JSON for products, their list, a begun order and a ticket. Most
 * getters read the JSON anew at each call through the readers of PluginObjectBase, so a missing or
 * unreadable number comes out as 0. ProductList differs: it builds its products once, at
 * construction, and hands out those same objects.
 */
using System.Text.Json.Nodes;

namespace HarkinGameLib;

/// <summary>Coins or a ticket that can be bought.</summary>
public sealed class Product(JsonObject data) : PluginObjectBase(data)
{
    public const int CAMPAIGN_TYPE_NOT_CAMPAIGN = 0, CAMPAIGN_TYPE_APPLYING_CAMPAIGN = 1, CAMPAIGN_TYPE_CAMPAIGN_ONLY = 2;
    public const int PRODUCT_TYPE_GEM = 0, PRODUCT_TYPE_TICKET = 1;

    /// <summary>
    /// Empty when the key is missing, while the other texts of a product are null then.
    /// </summary>
    public string getProductId() => optString("product_id");
    public string? getName() => readAsString("name");
    public string? getDescription() => readAsString("description");
    public string? getThumbnail() => readAsString("thumbnail_url");
    public double getPrice() => readAsDouble("price");
    public string? getFormattedPrice() => readAsString("formatted_price");
    public string? getCurrencyCode() => readAsString("currency_code");
    /// <summary>
    /// Whole numbers are read as a double and cut toward zero: 120, "120" and "120.5" all give 120.
    /// </summary>
    public int getCharge() => readAsInt("charge_gem");
    public int getFree() => readAsInt("free_gem");
    /// <summary>
    /// Read from its own key, not added up from the charged and the free coins.
    /// </summary>
    public int getTotal() => readAsInt("total_gem");
    public int getIncreaseGem() => readAsInt("increase_gem");
    public int getCampaignMode() => readAsInt("campaign_mode");
    public int getPriority() => readAsInt("priority");
    public int getConsumable() => readAsInt("consumable");

    /// <summary>When it can be bought, if that isn't now.</summary>
    public string? getStartDatetime() => readAsString("start_datetime");
    public string? getEndDatetime() => readAsString("end_datetime");
    public string? getLimitedDatetime() => readAsString("limited_datetime");
    public int getLimitedCount() => readAsInt("limited_count");
    public int getProductType() => readAsInt("product_type");
    public string? getAmenityLabel() => readAsString("amenity_label");
}

public sealed class ProductList : PluginObjectBase
{
    readonly List<Product> products;

    /// <summary>
    /// Entries that aren't JSON objects are left out and a missing array gives an empty list, so
    /// getProductCount can be lower than the array's length.
    /// </summary>
    public ProductList(JsonObject data) : base(data) => products = readList("products", static product => new Product(product));

    public int welcome => readAsInt("welcome");

    public int getProductCount() => products.Count;
    /// <summary>
    /// An index below 0 or past the end gives null and doesn't throw.
    /// </summary>
    public Product? getProduct(int index) => products.ElementAtOrDefault(index);
}

/// <summary>A purchase that has begun: the SDK gets it back to finish it.</summary>
public sealed class Order(JsonObject data) : PluginObjectBase(data)
{
    /// <summary>
    /// True for the JSON value true and for the text "true"; a missing key counts as false.
    /// </summary>
    internal bool NeedsCaution => optBool("need_caution");
}

/// <summary>An offer that works for some days.</summary>
public sealed class Ticket(JsonObject data) : PluginObjectBase(data)
{
    public const int TICKET_NEXT_PURCHASE_NOT_ALLOWED = 0, TICKET_NEXT_PURCHASE_ALLOWED = 1;

    /// <summary>
    /// The ticket's keys are in camel case where the product's have underscores. A key in the wrong
    /// style would simply read as missing.
    /// </summary>
    public string AmenityLabel => optString("amenityLabel");
    public string TicketEndDatetime => optString("ticketEndDatetime");
    public int AllowNextPurchase => readAsInt("allowNextPurchase");
}
