/*
 * Provides the two popups around a guild box draw, the ticket question and the prize. Each gets
 * its own InitialData through Show and returns without opening when the data is of another type.
 * The question is filled by the inherited Ask, while the result builds a Reward from type, id and
 * count and takes both text and picture from it.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Duzoru.View.Gacha;
using Engine;

namespace Duzoru.View.GuildBoxGacha;

public sealed class GuildBoxGachaTicketGachaConfirmPopup : TicketConfirmPopupView
{
    const string gachaName = "ギルドボックスズモ";
    const int repeatCount = 1;

    public sealed record InitialData(ItemModel itemModel, int payItemNum, Sprite? ticketSprite);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData asked) return;
        Ask(gachaName, times: repeatCount, repeatCount, asked.itemModel, asked.payItemNum, asked.ticketSprite);
        base.Show(container, data, action);
    }
}

/// <summary>What came out of the box.</summary>
public sealed class GuildBoxGachaResultPopupView : PopupView
{
    const float CardTilt = -15, CardScale = 0.85f;

    /// <param name="action">Runs when it has closed.</param>
    public sealed record InitialData(int objectMstId, int objectType, int resultNum, Action? action);

    [Authored] Image itemImage = null!;
    [Authored] Text itemText = null!;
    [Authored] HidePagePopupButton hidePagePopupButton = null!;

    /// <summary>
    /// Sends closing through the back key's handler, so that both ways out end alike.
    /// </summary>
    public override void Close() => ClickBackKeyEvent();

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData result) return;
        // This action comes from the data; the one given to Show goes on to base.Show.
        hidePagePopupButton.SetAction(result.action);
        var prize = new Reward(result.objectType, result.objectMstId, result.resultNum);
        // The first matching arm wins. A card type whose Card is null fails the first one, and a
        // prize that matches none gets an empty text.
        itemText.Content = prize switch
        {
            { Type: ObjectType.Card or ObjectType.RareCard, Card: { } card } =>
                "{0} {1}×{2}".Filled(card.SeriesName, card.Name, prize.Count),
            { Type: ObjectType.Money } => $"C×{prize.Amount}",
            { IsItem: true } or { IsCrystal: true } => prize.Counted,
            _ => "",
        };
        if (prize.IsCard)
        {
            itemImage.Node.Turn = new Vector3(0, 0, CardTilt);
            itemImage.Node.Scale = new Vector3(CardScale, CardScale, 1);
        }
        base.Show(container, data, action);
        // An empty text means that no arm above knew the prize, so no picture is loaded for it
        // either.
        if (itemText.Content != "") Run(prize.LoadPicture(itemImage.Fit));
    }
}
