using Duzoru.Data.Item;
using Duzoru.Model.User;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Card;

/// <summary>Tells which cards the player could evolve at once. What the player has is read once for a whole list.</summary>
public sealed class EvolutionCheck
{
    readonly int money = UserModelRepository.Instance.GetOwn()?.Money ?? 0;
    readonly Dictionary<int, int> items = Rdb.Instance.GetDataSync<ItemDataRecord>()
        .DistinctBy(static item => item.itemMstId).ToDictionary(static item => item.itemMstId, static item => item.num);

    public bool CanEvolve(CardModel card) =>
        CardEvolutionMstModelRepository.Instance.GetByCardMstId(card.CardMstId) is { } evolution
        && card.IsMaxLevel(true)
        && money >= evolution.Money
        && evolution.Items.All(need => need.ItemMstId <= 0 || items.GetValueOrDefault(need.ItemMstId) >= need.ItemMstNum);
}
