using System.Collections.Frozen;
using Duzoru.Config;

namespace Server;

/// The one way to grant a reward and to take a price. The reason is read by the player, on a present or in the history of her crystals.
static class Exchange
{
    static readonly FrozenDictionary<ObjectType, IGoods> Kinds = (
        from kind in Marked.KindsOf<IGoods>()
        let goods = (IGoods)Activator.CreateInstance(kind)!
        from type in goods.Types
        select KeyValuePair.Create(type, goods)).ToFrozenDictionary();

    /// Null for a type that no feature keeps.
    public static IGoods? GoodsOf(ObjectType type) => Kinds.GetValueOrDefault(type);

    extension(Call call)
    {
        /// Gives at once what fits; the rest waits in the present box for ever. Tells how many went there.
        public int Grant(Reward reward, string reason)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(reward.Number);
            var fitting = Math.Min(reward.Number, call.RoomFor(reward));
            if (fitting > 0) Kinds[reward.Type].Give(call, reward.Id, fitting, reason);
            new Presents(call).Keep(reward with { Number = reward.Number - fitting }, reason);
            return reward.Number - fitting;
        }

        /// How many more of this thing fit, whatever its number.
        public int RoomFor(Reward thing) => Math.Max(GoodsOf(thing.Type)?.Room(call, thing.Id) ?? 0, 0);

        /// How many of this thing the player holds, whatever its number.
        public int Held(Reward thing) => GoodsOf(thing.Type)?.Held(call, thing.Id) ?? 0;

        public bool CanPay(Reward price) => price.Number >= 0 && call.Held(price) >= price.Number;

        /// Takes the whole price, or refuses the call with this code.
        public void Pay(Reward price, string reason, int codeOfShortage)
        {
            if (!call.CanPay(price)) throw new Refusal(codeOfShortage, $"{NameOf(call, price)}が足りません");
            if (price.Number > 0) Kinds[price.Type].Take(call, price.Id, price.Number, reason);
        }
    }

    static string NameOf(Call call, Reward price) => price.Type switch
    {
        ObjectType.Money => "ゴールド",
        ObjectType.CurrentCoin or ObjectType.FreeCoin => "クリスタル",
        _ => call.Master.Find<Duzoru.Data.Mst.ItemMstRecord>(price.Id)?.name ?? "アイテム",
    };
}
