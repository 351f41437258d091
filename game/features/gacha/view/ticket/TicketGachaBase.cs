/*
 * Shows one ticket-paid series: the ticket's picture and count, one or two draw buttons, and a row
 * of pickup cards. The group that builds the page copies it from a prefab and calls its setters,
 * after which GachaCoverFlowPool looks after the cards. The heading, detail text and countdown
 * come from the base class.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.Config.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>A series that is paid with tickets. Its pickups lie in a row to drag through.</summary>
public sealed class TicketGachaBase : GachaSeriesView
{
    [Authored] Image ticketImage = null!;
    [Authored] Text ticketNumberText = null!;
    [Authored] Node ticketCardPartsPrefab = null!;

    [Authored] public GachaCoverFlowPool GachaCoverFlowPool { get; private set; } = null!;

    /// <summary>
    /// Hides the whole pickup area when there is nothing to put in it.
    /// </summary>
    public void InitPickupList(int pickupCount) => content.Active = pickupCount > 0;

    public void SetTicketNumberText(int itemNum) =>
        ticketNumberText.Content = GachaConfig.TicketNumberText.Filled(itemNum.Grouped());

    /// <summary>A series with one offer has one button.</summary>
    public void SetGachaButtons(IEnumerable<GachaModel> gachaModelList, ItemModel itemModel)
    {
        // The lower id becomes the single draw and the higher the successive one. At least one
        // offer is required, since index 0 is read unchecked. With just one, gachas[^1] is the
        // same offer, so both buttons are filled alike and the second is then hidden.
        GachaModel[] gachas = [.. gachaModelList.OrderBy(static gacha => gacha.GachaMstId).Take(2)];
        SetGachaEventCountDownDateValueText(EvaluateMostNearEndDate(gachas[0].EndTime, gachas[^1].EndTime));
        oneTimeGachaButtonView.InitializeView(gachas[0], itemModel);
        successiveGachaButtonView.InitializeView(gachas[^1], itemModel);
        successiveGachaButtonView.Node.Active = gachas.Length > 1;
        SetItemImage(itemModel.ItemMstId);
    }

    /// <summary>
    /// One load serves three places, so the buttons get their icon when the picture arrives, not
    /// when this returns.
    /// </summary>
    public void SetItemImage(int itemMstId) => GachaPictures.Load(ItemAssetLoader.Instance.LoadItemSSprite(itemMstId, sprite =>
    {
        ticketImage.Reveal(sprite);
        oneTimeGachaButtonView.SetIconImage(sprite);
        successiveGachaButtonView.SetIconImage(sprite);
    }));

    public void SetPickupList(List<int> cardMstIdList)
    {
        foreach (var id in cardMstIdList)
        {
            var card = ticketCardPartsPrefab.Copy(CardIntroductionParent).Get<GachaCoverFlowElement>()!;
            // Set before the card is handed on, because its Init reads the id for both name and
            // picture.
            card.CardMstId = id;
            GachaCoverFlowPool.Add(card);
        }
    }

    protected override void OnStarted() => GachaCoverFlowPool.CheckArrows();
}
