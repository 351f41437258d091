using Duzoru.Config.Battle;
using Duzoru.Config.QuestMenu;
using Duzoru.Data.Item;
using Duzoru.Model.Item;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.QuestMenu;

/// <summary>What the header's boosts, their list and its question know together.</summary>
public sealed class QuestMenuBoostItemPopupData
{
    List<UseBoostItemRecord> known = [];

    /// <summary>Those that run now, the first to end first.</summary>
    public IEnumerable<UseBoostItemRecord> BoostItemList => known
        .Where(static boost => boost.startTime <= ServerTime.Now && ServerTime.Now < boost.endTime)
        .OrderBy(static boost => boost.endTime);

    /// <summary>Every item of the game, with what the player has of it.</summary>
    public List<ItemModel> PossessionItemList { get; set; } = [];

    public IEnumerable<ItemModel> Boosts => PossessionItemList.Where(static item => item.Type == (int)BattleConfig.ItemType.Boost);
    public bool HasAny => Boosts.Any(static item => item.Count > 0);

    /// <summary>The item that the player is about to use, with its icon and its place in the list.</summary>
    public ItemModel? ItemModel { get; private set; }
    public Sprite? UseItemSprite { get; private set; }
    public int UseItemEntryNum { get; private set; } = QuestMenuConfig.UnSelectNum;

    public void SetBoostItemUseInfo(ItemModel? itemModel, Sprite? sprite) => (ItemModel, UseItemSprite) = (itemModel, sprite);
    public void SetBoostItemUseStatus(IEnumerable<UseBoostItemRecord> list) => known = [.. list];
    public void SetBoostItemSelectEntry(int n) => UseItemEntryNum = n;

    public void clear()
    {
        known = [];
        PossessionItemList = [];
        UseItemEntryNum = QuestMenuConfig.UnSelectNum;
        ItemModel = null;
    }
}
