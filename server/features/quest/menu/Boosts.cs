using Duzoru.Data.Item;
using Duzoru.Data.Mst;

namespace Server.Quest;

sealed class UsedBoosts
{
    /// The latest of each kind of effect.
    public Dictionary<int, UseBoostItemRecord> ByEffect { get; set; } = [];
}

/// The caller's boosts. Different kinds run side by side.
sealed class Boosts(Call call)
{
    readonly Dictionary<int, UseBoostItemRecord> used = call.Player.Get<UsedBoosts>().ByEffect;
    readonly DateTime now = call.Now.DateTime;

    public UseBoostItemRecord[] Running => [.. used.Values.Where(boost => now < boost.endTime).OrderBy(boost => boost.endTime)];

    /// Takes the place of the running one of its kind, and runs its full time from now.
    public void Start(ItemMstRecord item) => used[item.effectType] = new()
    {
        effectType = item.effectType,
        effectValue = item.effectValue,
        effectItemMstId = item.itemMstId,
        startTime = now,
        endTime = now.AddSeconds(item.effectTime),
    };
}
