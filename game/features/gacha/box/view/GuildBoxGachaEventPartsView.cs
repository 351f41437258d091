/*
 * Fills the guild box page from values that the controller passes in. Initialize sets the texts,
 * the draw button, the web link and the notes, and starts loading the ticket's picture, which
 * arrives through a callback. The background has its own method, because the controller loads it
 * before it calls Initialize. SpriteImage keeps the ticket's picture so that the confirmation can
 * show the same one.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.Config.Gacha;
using Duzoru.View.Gacha;
using Duzoru.View.GuildBoxGacha;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.Manager.GuildBoxGacha;

public sealed class GuildBoxGachaEventPartsView : Component
{
    const string announceUrl = "/web/announce/body?isHideBackButton=1&announceMstId=";

    /// <summary>Its minutes have no leading zero.</summary>
    const string Period = "期間:{0:yyyy/M/d H:m}まで!!";

    [Authored] Text eventPeriodDateText = null!, gachaDetailValueText = null!, ticketNumberText = null!;
    [Authored] Image contentBackgroundImage = null!, ticketImage = null!;
    [Authored] GuildBoxGachaButtonView guildBoxGachaButton = null!;
    [Authored] ShowWebViewPopupButton webViewButton = null!;
    [Authored] GachaNoteScrollView notesScrollView = null!;

    /// <summary>The ticket's picture, once it is there.</summary>
    public Sprite? SpriteImage { get; private set; }

    /// <param name="count">The player's tickets.</param>
    public void Initialize(DateTime eventPeriodDate, string? gachaDetailValue, int count, int payItemNum, int payItemMstId,
        int announceMstId, bool isJoinGuild, string? gachaNotice)
    {
        eventPeriodDateText.Content = Period.Filled(eventPeriodDate);
        gachaDetailValueText.Content = gachaDetailValue ?? "";
        ticketNumberText.Content = GachaConfig.TicketNumberText.Filled(count.Grouped());
        SetItemImage(payItemMstId);
        // Sets the ticket flag that the green face goes by, so it comes before the image is
        // chosen.
        guildBoxGachaButton.Initialize();
        // With a price of 3, a member holding 3 tickets passes; one holding 2, or a player without
        // a guild, doesn't.
        guildBoxGachaButton.SetGachaButtonImage(isJoinGuild && count >= payItemNum, isLimited: false);
        guildBoxGachaButton.SetGachaButtonTicketCountText(payItemNum.Grouped());
        webViewButton.SetUrl("{0}{1}".Filled(announceUrl, announceMstId));
        SetNotesScrollView(gachaNotice);
    }

    public void SetItemImage(int itemMstId) => GachaPictures.Load(ItemAssetLoader.Instance.LoadItemSSprite(itemMstId, sprite =>
    {
        // Stores the sprite and hands it to the button in one step. Until this runs, SpriteImage
        // is null and the confirmation is given no picture.
        guildBoxGachaButton.SetIconImage(SpriteImage = sprite);
        ticketImage.Reveal(sprite);
    }));

    public void SetContentBackgroundImage(Sprite? sprite) => contentBackgroundImage.Reveal(sprite);

    public void SetNotesScrollView(string? noticeMessage) => notesScrollView.SetGachaNoteScrollView(noticeMessage);
}
