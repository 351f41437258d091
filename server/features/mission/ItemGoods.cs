using Duzoru.Config;
using Duzoru.Data.Mst;

namespace Server.Items;

sealed class ItemGoods : IGoods
{
    public IEnumerable<ObjectType> Types => [ObjectType.Item, ObjectType.RareItem];

    public int Room(Call call, int id) => Most(call, id) - Held(call, id);

    /// None of an item that only another build knows: it waits for that one.
    public int Most(Call call, int id) => call.Master.Find<ItemMstRecord>(id)?.maxNum ?? 0;

    public int Held(Call call, int id) => new Stock(call).Count(id);
    public void Give(Call call, int id, int number, string reason) => new Stock(call).Add(id, number);
    public void Take(Call call, int id, int number, string reason) => new Stock(call).Add(id, -number);
}
