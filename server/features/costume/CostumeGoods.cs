/*
 * Lets costumes be given as goods, with a player holding none or one of each. Give adds a new id
 * to the Wardrobe and passes a repeat to Doublet.Replace.
 */
using Duzoru.Config;
using Server.Shop;

namespace Server.Costume;

/// A costume that the player has already becomes medals.
sealed class CostumeGoods : IGoods
{
    public IEnumerable<ObjectType> Types => [ObjectType.Costume];

    public int Held(Call call, int id) => call.Player.Get<Wardrobe>().CostumeMstIds.Contains(id) ? 1 : 0;

    public void Give(Call call, int id, int number, string reason)
    {
        if (Held(call, id) > 0) Doublet.Replace(call, Reward.Costume(id));
        else call.Player.Get<Wardrobe>().CostumeMstIds.Add(id);
    }
}
