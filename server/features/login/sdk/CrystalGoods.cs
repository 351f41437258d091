using Duzoru.Config;

namespace Server.Login;

/// Crystals that are granted are free ones, and free ones are spent first.
sealed class CrystalGoods : IGoods
{
    const int FullJar = 9_999_999;

    public IEnumerable<ObjectType> Types => [ObjectType.FreeCoin, ObjectType.CurrentCoin];

    public int Room(Call call, int id) => FullJar - Held(call, id);
    public int Most(Call call, int id) => FullJar;
    public int Held(Call call, int id) => SdkAccount.Known(call) is { } account ? account.BoughtGems + account.FreeGems : 0;

    public void Give(Call call, int id, int number, string reason) => SdkAccount.OfPlayer(call).Move(0, number, reason, call.Now);

    public void Take(Call call, int id, int number, string reason)
    {
        var account = SdkAccount.OfPlayer(call);
        var free = Math.Min(number, account.FreeGems);
        account.Move(free - number, -free, reason, call.Now);
    }
}
