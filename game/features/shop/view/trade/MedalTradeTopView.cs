using Duzoru.AssetBundle.Item;
using Duzoru.Config.MedalTrade;
using Duzoru.Config.Shop;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.MedalTrade;

public sealed class MedalTradeTopView : Component
{
    [Authored] Node medalListContent = null!;
    [Authored] MedalTradeMedalListParts medalListPartsPrefab = null!;

    public void SetView(List<ItemModel> medalItemModelList)
    {
        foreach (var medal in medalItemModelList)
        {
            var (limit, left) = (MedalTradeConfig.LimitText(medal.EndTime), medal.EndTime - ServerTime.Now);
            var endsSoon = limit != "" && left.Days <= MedalTradeConfig.AfterLimitBaseDay;
            medalListPartsPrefab.Node.Copy(medalListContent).Get<MedalTradeMedalListParts>()!.SetView(
                medal.ItemMstId, medal.Name, medal.Count, medal.Description, limit,
                endsSoon ? MedalTradeConfig.ExtractionTimeLimit(left) : "");
        }
    }
}

public sealed class MedalTradeMedalListParts : Component
{
    [Authored] Text medalNameText = null!, countText = null!, descriptionText = null!, limitText = null!, afterLimitText = null!;
    [Authored] Image medalImage = null!;
    [Authored] Node limitParts = null!, afterLimitParts = null!;
    [Authored] MedalTradeMedalSelectButton selectButton = null!;

    public void SetView(int medalItemMstId, string medalName, int count, string description, string limitText, string afterLimitText)
    {
        Node.Name = $"Medal{medalItemMstId}";
        (medalNameText.Content, countText.Content, descriptionText.Content) = (medalName, count.Grouped(), description);
        (limitParts.Active, this.limitText.Content) = (limitText != "", limitText);
        (afterLimitParts.Active, this.afterLimitText.Content) = (afterLimitText != "", afterLimitText);
        Run(ItemAssetLoader.Instance.LoadItemSSprite(medalItemMstId, medalImage.Fit));
        selectButton.SetMedalItemMstId(medalItemMstId);
    }
}

public sealed class MedalTradeMedalSelectButton : BaseButton<IMedalTradeTopEventHandler>
{
    int medalItemMstId;

    public void SetMedalItemMstId(int id) => medalItemMstId = id;
    public override void Execute(IMedalTradeTopEventHandler controller) => controller.OnMedalSelect(medalItemMstId);
}
