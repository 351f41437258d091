using HarkinGameLib;
using Zephan;

namespace Duzoru.Data.Coin;

// The payment service's last answers, for all screens that show the player's coins.
public class CoinData
{
    public static ref Balance? balance => ref RunningGame.Keeps<Balance?>();
    public static ref ProductList? productList => ref RunningGame.Keeps<ProductList?>();
    public static ref List<Ticket>? ticketStatusList => ref RunningGame.Keeps<List<Ticket>?>();
}
