/*
 * Joins an item kind with the player's stock row and reads both through on each access, so that
 * callers need only one object.
 */
using Duzoru.Data.Item;

namespace Duzoru.Model.Item;

/// <summary>An item and how many of it the player has.</summary>
public sealed class ItemModel(ItemMstModel itemMst, ItemDataRecord? itemDataRecord)
{
    public ItemMstModel ItemMst => itemMst;
    /// <summary>
    /// Without a stock row the player has none.
    /// </summary>
    public int Count => itemDataRecord?.num ?? 0;

    public int ItemMstId => itemMst.ItemMstId;
    public int Type => itemMst.Type;
    public int EffectType => itemMst.EffectType;
    public int EffectValue => itemMst.EffectValue;
    public string Name => itemMst.Name;
    public string Description => itemMst.Description;
    public int MaxNum => itemMst.MaxNum;
    public DateTime StartTime => itemMst.StartTime;
    public DateTime EndTime => itemMst.EndTime;
    public string? AssetBundleName => itemMst.AssetBundleName;
    public string? ResourceName => itemMst.ResourceName;

    /// <summary>
    /// Looks at the period only; an item with Count 0 can pass.
    /// </summary>
    public bool IsUseItem() => itemMst.IsUseItem();
}
