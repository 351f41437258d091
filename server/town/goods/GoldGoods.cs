using Duzoru.Config;

namespace Server;

/// <summary>
/// Keeps gold as a plain number on the caller's record, whatever the id.
/// </summary>
sealed class GoldGoods : IGoods
{
    /// As many digits as the header has.
    const int FullPurse = 999_999_999;

    public IEnumerable<ObjectType> Types => [ObjectType.Money];

    public int Room(Call call, int id) => FullPurse - call.User.money;
    public int Most(Call call, int id) => FullPurse;
    public int Held(Call call, int id) => call.User.money;
    /// <summary>
    /// Adds unchecked: `Exchange.Grant` has already cut the number to `Room`, so the sum stays
    /// within `FullPurse`.
    /// </summary>
    public void Give(Call call, int id, int number, string reason) => call.User.money += number;
    public void Take(Call call, int id, int number, string reason) => call.User.money -= number;
}
