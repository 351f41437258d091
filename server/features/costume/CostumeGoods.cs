using Duzoru.Config;

namespace Server.Costume;

/// A costume that the player owns already is taken and changes nothing.
sealed class CostumeGoods : IGoods
{
    public IEnumerable<ObjectType> Types => [ObjectType.Costume];

    public int Held(Call call, int id) => call.Player.Get<Wardrobe>().CostumeMstIds.Contains(id) ? 1 : 0;

    public void Give(Call call, int id, int number, string reason)
    {
        if (Held(call, id) == 0) call.Player.Get<Wardrobe>().CostumeMstIds.Add(id);
    }
}
