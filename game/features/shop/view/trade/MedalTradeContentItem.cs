/*
 * Draws one offer in a list and carries what its buttons need. SetView gives the row its offer;
 * the pictures come separately, through SetContentSprite, SetContentItemSprite and SetMedalSprite,
 * since they may load later. Each picture is also passed to the trade button, which hands it on
 * with the offer's id when the popup is asked for.
 */
using Duzoru.EventHandler.MedalTrade;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>The row of an offer. It is used again for others.</summary>
public sealed class MedalTradeContentItem : Component
{
    [Authored] Text nameText = null!, requiredNumText = null!, tradeLimitNumText = null!;
    [Authored] Image requiredMedalImage = null!, contentImage = null!;
    [Authored] MedalTradeContentDetailButton contentDetailButton = null!;
    [Authored] ShowTradePopupButton enabledTradeButton = null!;
    [Authored] Node disabledTradeButton = null!;

    /// <summary>
    /// The offer that the row shows now, against which late pictures are checked.
    /// </summary>
    int medalTradeMstId;

    public void SetView(int medalTradeMstId, string name, int requiredNum, bool canTrade, string tradeLimit, int objectType, int objectId)
    {
        // Row and button get the same id in one step, so that a reused row can't open the popup
        // for its former offer.
        enabledTradeButton.SetMedalTradeMstId(this.medalTradeMstId = medalTradeMstId);
        Node.Name = $"Offer{medalTradeMstId}";
        nameText.Content = name;
        requiredNumText.Content = requiredNum.Grouped();
        // Exactly one of the two nodes is active, so the row keeps a button in either state.
        enabledTradeButton.Node.Active = canTrade;
        disabledTradeButton.Active = !canTrade;
        // An empty limit hides the whole text node.
        tradeLimitNumText.Node.Active = tradeLimit != "";
        tradeLimitNumText.Content = tradeLimit;
        contentDetailButton.SetValue(objectType, objectId);
    }

    public void SetContentSprite(Sprite? sprite)
    {
        contentImage.Fit(sprite);
        enabledTradeButton.SetContentSprite(sprite);
    }

    /// <summary>For a picture that may arrive when the row shows another offer.</summary>
    public void SetContentItemSprite(int medalTradeMstId, Sprite? sprite)
    {
        // A picture asked for offer 5 is dropped if the row has since been given offer 8.
        if (medalTradeMstId == this.medalTradeMstId) SetContentSprite(sprite);
    }

    public void SetMedalSprite(Sprite? sprite)
    {
        requiredMedalImage.Fit(sprite);
        enabledTradeButton.SetMedalSprite(sprite);
    }
}

public sealed class MedalTradeContentDetailButton : BaseButton<IMedalTradeContentEventHandler>
{
    int objectType, objectId;

    public void SetValue(int objectType, int objectId) => (this.objectType, this.objectId) = (objectType, objectId);
    public override void Execute(IMedalTradeContentEventHandler controller) => controller.OnClickContentDetailButton(objectType, objectId);
}

public sealed class ShowTradePopupButton : BaseButton<IMedalTradeEventHandler>
{
    [Authored] string pagePopUpName = "";

    int medalTradeMstId;
    /// <summary>
    /// Null until the pictures arrive, so a quick click hands null to the handler.
    /// </summary>
    Sprite? contentSprite, medalSprite;

    public void SetMedalTradeMstId(int id) => medalTradeMstId = id;
    public void SetContentSprite(Sprite? sprite) => contentSprite = sprite;
    public void SetMedalSprite(Sprite? sprite) => medalSprite = sprite;
    public override void Execute(IMedalTradeEventHandler controller) =>
        controller.OnShowPopup(pagePopUpName, medalTradeMstId, contentSprite, medalSprite);
}
