using Duzoru.Config;
using Server.Shop;

namespace Server.Rings;

/// There is room for a ring that the player has already, or it would wait in the present box for ever: it becomes medals.
sealed class RingGoods : IGoods
{
    public IEnumerable<ObjectType> Types => [ObjectType.Job];

    public int Most(Call call, int id) => 1;
    public int Held(Call call, int id) => new Rings(call).Find(id) == null ? 0 : 1;

    public void Give(Call call, int id, int number, string reason)
    {
        if (Held(call, id) > 0) Doublet.Replace(call, Reward.Ring(id));
        else new Rings(call).Give(id);
    }
}

/// The rings that come with the coach's levels; the others are traded.
static class RingGifts
{
    static readonly Dictionary<int, int> ByLevel = new() { [5] = 2, [10] = 3, [15] = 4, [40] = 7 };

    [Hears(Deed.LevelReached)]
    static void Send(Call call, Announcement news)
    {
        if (ByLevel.TryGetValue(news.Subject, out var ring)) new Presents(call).Keep(Reward.Ring(ring), $"コーチLv.{news.Subject}のお祝い");
    }
}
