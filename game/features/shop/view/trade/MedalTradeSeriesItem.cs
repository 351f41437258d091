/*
 * Fills the row of one card series and gives its id to the select button, which reports it to the
 * handler on a click. The button also owns the limit text, so the row passes that on instead of
 * writing it.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>The row of a series of members' cards, with one of them as its cover.</summary>
public sealed class MedalTradeSeriesItem : Component
{
    [Authored] Text titleText = null!;
    [Authored] Image cardSImage = null!;
    [Authored] MedalTradeSeriesSelectButton selectButton = null!;

    public void SetView(int medalTradeSeriesMstId, string title, CardMstModel? cardMstModel, string limitText)
    {
        Node.Name = $"Series{medalTradeSeriesMstId}";
        titleText.Content = title;
        selectButton.SetLimitParts(limitText);
        selectButton.SetMedalTradeSeriesMstId(medalTradeSeriesMstId);
        // Without a card no load starts, and the image keeps what it had.
        if (cardMstModel != null) Run(CardAssetLoader.Instance.LoadCardSSprite(cardMstModel, cardSImage.Fit));
    }
}

/// <summary>Leads to the offers of a series, and tells when it ends.</summary>
public sealed class MedalTradeSeriesSelectButton : BaseButton<IMedalTradeSeriesEventHandler>
{
    [Authored] Node limitParts = null!;
    [Authored] Text limitText = null!;

    /// <summary>
    /// Set by the row in SetView; a click before that would report 0.
    /// </summary>
    int medalTradeSeriesMstId;

    public void SetMedalTradeSeriesMstId(int id) => medalTradeSeriesMstId = id;
    [Spare] public void HideLimitParts() => SetLimitParts("");
    /// <summary>
    /// An empty text hides the whole limit part, so no separate flag is needed for a series without
    /// an end.
    /// </summary>
    public void SetLimitParts(string text) => (limitParts.Active, limitText.Content) = (text != "", text);
    public override void Execute(IMedalTradeSeriesEventHandler controller) => controller.OnSeriesSelect(medalTradeSeriesMstId);
}
