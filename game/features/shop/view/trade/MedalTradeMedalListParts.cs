/*
 * Fills the row of one medal and passes its id to the select button, which reports it to the top
 * screen's handler on a click. The texts arrive ready made, and an empty one of the two limit
 * texts hides its part of the row.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>A medal, how many the player holds, and when it ends.</summary>
public sealed class MedalTradeMedalListParts : Component
{
    [Authored] Text medalNameText = null!, countText = null!, descriptionText = null!, limitText = null!, afterLimitText = null!;
    [Authored] Image medalImage = null!;
    [Authored] Node limitParts = null!, afterLimitParts = null!;
    [Authored] MedalTradeMedalSelectButton selectButton = null!;

    public void SetView(int medalItemMstId, string medalName, int count, string description, string limitText, string afterLimitText)
    {
        Node.Name = $"Medal{medalItemMstId}";
        medalNameText.Content = medalName;
        countText.Content = count.Grouped();
        descriptionText.Content = description;
        // The two limits are judged apart, so a row can show both, one or neither.
        limitParts.Active = limitText != "";
        this.limitText.Content = limitText;
        afterLimitParts.Active = afterLimitText != "";
        this.afterLimitText.Content = afterLimitText;
        // The picture is written when its load calls back, after the texts are in place.
        Run(ItemAssetLoader.Instance.LoadItemSSprite(medalItemMstId, medalImage.Fit));
        // The button keeps the id itself, so that a click needs nothing from the row.
        selectButton.SetMedalItemMstId(medalItemMstId);
    }
}

public sealed class MedalTradeMedalSelectButton : BaseButton<IMedalTradeTopEventHandler>
{
    int medalItemMstId;

    public void SetMedalItemMstId(int id) => medalItemMstId = id;
    public override void Execute(IMedalTradeTopEventHandler controller) => controller.OnMedalSelect(medalItemMstId);
}
