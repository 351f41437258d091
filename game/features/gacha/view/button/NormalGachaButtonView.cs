/*
 * Fills an offer's button from its model, with one InitializeView for crystals and one for
 * tickets. Both start with Show, which stores the properties that later steps read, and then hand
 * the model to the button that opens the matching confirmation.
 */
using Duzoru.Config.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Engine;
using static Duzoru.View.Gacha.GachaWords;

namespace Duzoru.View.Gacha;

/// <summary>An offer on the top page. Its tap only asks: the button beside it opens the confirmation.</summary>
public class NormalGachaButtonView : Component
{
    [Authored] protected GachaButtonFace face = null!;

    public GachaModel? GachaData { get; private set; }

    /// <summary>Of a ticket offer: its cards.</summary>
    public int Price { get; set; }

    public bool IsTicket { get; set; }
    public int GachaMstId { get; set; }
    public GachaType Gachatype { get; set; }
    public int RepeatCount { get; set; }

    /// <summary>For crystals. It keeps the look of its template, also when they are too few.</summary>
    public virtual void InitializeView(GachaModel gachaModel)
    {
        Show(gachaModel, isTicket: false);
        SetGachaButtonBadgeText(gachaModel.MinRarity, gachaModel.MinRarityCount, gachaModel.NoticeMessage);
        // The confirmation button is optional; where there is none, the offer is shown but not
        // passed on.
        Get<GachaConfirmPopupButton>()?.SetGachaModel(gachaModel);
    }

    public void InitializeView(GachaModel gachaModel, ItemModel itemModel)
    {
        Show(gachaModel, isTicket: true);
        // Price was set by Show to the number of cards, one ticket for each: an offer of ten needs
        // ten tickets, and with nine the button is disabled.
        SetGachaButtonImage(itemModel.Count >= Price, isLimited: false);
        Get<TicketGachaConfirmPopupButton>()?.SetGachaMstId(gachaModel);
    }

    public void SetGachaButtonImage(bool isGachaButtonEnable, bool isLimited)
    {
        // Reads RepeatCount, so Show must have run: 1 gives the single look, any other number that
        // for several.
        if (isGachaButtonEnable) face.Enable(isSingle: RepeatCount == 1);
        else face.Disable();
    }

    public void SetGachaButtonCrystalCountText(bool isGachaButton, string? gachaButtonCrystalCountValueString) =>
        face.Price.Write(gachaButtonCrystalCountValueString);

    public void SetGachaButtonCountValueText(string? gachaButtonCountValueString) =>
        face.Label.Write(gachaButtonCountValueString is { } count ? GachaConfig.GachaText.Filled(count) : null);

    public void SetGachaButtonBadgeText(int minRarity, int minRarityCount, string? noticeMessage)
    {
        // A promise needs both numbers: rarity 4 with a count of 0 makes none.
        var promise = minRarity != 0 && minRarityCount != 0 ? Promise(minRarity, minRarityCount) : null;
        // The notice goes before the promise; an empty one counts as none. With neither, the badge
        // is hidden.
        face.ShowBadge(string.IsNullOrEmpty(noticeMessage) ? promise : noticeMessage, GachaButtonFace.BadgeWidth);
    }

    public void SetIconImage(Sprite? conImageSprite) => face.Icon.Reveal(conImageSprite);

    void Show(GachaModel gacha, bool isTicket)
    {
        GachaData = gacha;
        GachaMstId = gacha.GachaMstId;
        Gachatype = gacha.GachaType;
        RepeatCount = gacha.RepeatCount;
        IsTicket = isTicket;
        // Differs by kind because the ticket check compares it with the tickets owned; the price
        // text below uses gacha.Price for both.
        Price = isTicket ? gacha.RepeatCount : gacha.Price;
        SetGachaButtonCrystalCountText(true, gacha.Price.Grouped());
        SetGachaButtonCountValueText("{0}".Filled(gacha.RepeatCount));
    }
}
