using System.Text.Json.Serialization;
using Zephan.GameLib;

namespace Server.Login;

/// What the maker's SDK knows of a player: whose device it is, and the crystals.
sealed class SdkAccount
{
    /// What a coach earns in a week of playing: some 1,250 by quests, missions and bonuses, the rest by greetings and guild battles.
    public const int WeeklyStock = 1500;

    /// The largest pack and something beside it. A clock that is years ahead would fill the shop for years.
    const int MostStock = 10 * WeeklyStock;

    public int Xuid { get; set; }
    public string Device { get; set; } = "";

    /// Signs the device's requests to the game.
    public string Key { get; set; } = "";

    /// Leads to the account from another device.
    public string? TransferCode { get; set; }

    /// The token of the transfer that has brought the account here.
    public string? Transfer { get; set; }

    /// How many there were. Older builds only noted the last.
    public int Transfers { get => Math.Max(field, Transfer == null ? 0 : 1); set; }

    /// A mark for each, the newest first. Older builds noted none.
    public List<string> Logins { get; set; } = [];

    public int BoughtGems { get; set; }
    public int FreeGems { get; set; }
    public List<GemMove> Moves { get; set; } = [];

    public DateTime? Birthday { get; set; }
    public bool WarnsOfPurchases { get; set; } = true;
    public double WarnsFrom { get; set; }
    public List<Purchase> Purchases { get; set; } = [];

    /// The order that was opened last. It stays after it was submitted.
    public Receipt? Opened { get; set; }

    /// The account of the caller.
    public static SdkAccount Of(Call call) => call.World.Shared<SdkAccounts>().ByUuid.GetValueOrDefault(call.Uuid ?? "")
        ?? throw new Refusal((int)GameLibCommonError.COMMON_NOT_EXIST_USER, "Nobody is known by this uuid");

    /// The account of the player whose session it is, whatever uuid the call names. One who came without the SDK gets an empty one.
    public static SdkAccount OfPlayer(Call call)
    {
        var accounts = call.World.Shared<SdkAccounts>();
        return Known(call) ?? (accounts.ByUuid[UuidOfPlayer(call)] = new() { Xuid = ++accounts.LastXuid });
    }

    /// The same for whoever only looks: null where there is none yet.
    public static SdkAccount? Known(Call call) => call.World.Shared<SdkAccounts>().ByUuid.GetValueOrDefault(UuidOfPlayer(call));

    static string UuidOfPlayer(Call call) => call.World.Shared<PlayerList>().ByUuid.First(player => player.Value == call.UserId).Key;

    /// Crystals come and go by this alone, so that the player can read where they went.
    public void Move(int bought, int free, string reason, DateTimeOffset now)
    {
        (BoughtGems, FreeGems) = (BoughtGems + bought, FreeGems + free);
        Moves.Insert(0, new(now.DateTime, reason, bought, free));
    }

    /// Whether the player loses nothing by going on with this one: the other's transfers, newest login and newest move of crystals have
    /// happened here too.
    public bool Holds(SdkAccount other) =>
        Transfers >= other.Transfers && other.Logins.Take(1).All(Logins.Contains) && other.Moves.Take(1).All(Moves.Contains);

    public void Credit(string purchaseId, CoinProductMstRecord product, DateTimeOffset now)
    {
        Purchases.Add(new(purchaseId, product.ProductId, product.Price, now.DateTime));
        Move(product.ChargeGem, product.FreeGem, $"{product.Name}の購入", now);
    }

    /// How many crystals the shop has in packs for the player. What she leaves is still there the week after, so a large pack comes once
    /// in a while; what she took before there was a limit isn't held against her, nor what she will have taken if the clock is set back.
    public int Stock(Calendar calendar)
    {
        var past = Moves.Where(move => move.At <= calendar.Now).OrderBy(move => move.At).ToList();
        var (stock, monday) = (WeeklyStock, new Calendar(past.FirstOrDefault()?.At ?? calendar.Now).Monday);
        foreach (var move in past.Where(move => move.Bought > 0).Append(new(calendar.Now, "", 0, 0)))
        {
            var weeks = (new Calendar(move.At).Monday - monday).Days / 7;
            stock = Math.Max(Math.Min(stock + weeks * WeeklyStock, MostStock) - move.Bought - move.Free, 0);
            monday = monday.AddDays(7 * weeks);
        }
        return stock;
    }

    public double SpentInMonth(DateTimeOffset now) =>
        Purchases.Where(p => (p.At.Year, p.At.Month) == (now.Year, now.Month)).Sum(p => p.Price);
}

sealed record GemMove(DateTime At, string Reason, int Bought, int Free);

sealed record Receipt([property: JsonPropertyName("purchase_id")] string Id,
    [property: JsonPropertyName("product_id")] string ProductId);

sealed record Purchase(string Id, string ProductId, double Price, DateTime At);

sealed class SdkAccounts
{
    /// Whoever played here last: a device that has lost its identity gets her back.
    public string? LastUuid { get; set; }

    public int LastXuid { get; set; } = 70000;
    public Dictionary<string, SdkAccount> ByUuid { get; set; } = [];

    /// The server knows better than a device that missed the answer to a transfer, and still names whom it played before.
    /// Null for a device that has played nobody of this save, as when another one was put in its place: whoever played last in it plays
    /// on. Only where the save is empty has the player whom the device names been lost.
    public string? PlayedOn(string device, string? named)
    {
        var own = ByUuid.Where(account => device != "" && account.Value.Device == device).Select(account => account.Key).ToList();
        return own.Find(uuid => uuid == named) ?? own.FirstOrDefault() ?? (string.IsNullOrEmpty(named) || ByUuid.Count > 0 ? null : named);
    }

    /// Those of a save that no server has open here.
    public static SdkAccounts In(SaveFile save) => new Drawer(World.Nobody, save).Get<SdkAccounts>();
}
