using HarkinGameLib;

namespace Duzoru.Data.Coin;

// The payment service's last answers, for all screens that show the player's coins.
public class CoinData
{
    public static Balance? balance { get; set; }
    public static ProductList? productList { get; set; }
    public static List<Ticket>? ticketStatusList { get; set; }
}
