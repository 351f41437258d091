using System.Collections;
using Duzoru.Model.Common;
using Duzoru.Model.GvgOutBattle;
using Duzoru.Model.Item;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A list of the reward popup. Its look-ups answer once for every kind of reward.</summary>
public abstract class GvgBattleEventRewardScrollViewBase : Component
{
    [Authored(Optional = true)] GvgEventRewardTabViewType category;

    public bool IsInitialized { get; set; }

    public static ItemMstModel? GetItemMst(int itemMstId) => ItemMstModelRepository.Instance.GetByItemMstId(itemMstId);

    /// <summary>A card shows its own picture.</summary>
    public static IEnumerator GetItemData(int type, int id, Action<Sprite?, string> callback)
    {
        var reward = new Reward(type, id);
        return reward.LoadPicture(picture => callback(picture, reward.Name));
    }

    /// <summary>A card shows the back of its type and rarity.</summary>
    public static IEnumerator GetObjectData(int objectType, int objectId, Action<Sprite?, string> callback) =>
        new GvgRewardMstModel(new() { objectType = objectType, objectId = objectId }).GetObjectData(callback);

    public GvgEventRewardTabViewType GetGvgEventRewardTabViewType() => category;
}
