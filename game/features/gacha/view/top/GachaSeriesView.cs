/*
 * Holds what crystal and ticket series have in common: heading, detail text, countdown,
 * announcement link and the two draw buttons. The derived views fill these through the setters
 * here and add their own pickup display.
 */
using Duzoru.Config.Gacha;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>A series on the top page, whether it is paid with crystals or with tickets.</summary>
public abstract class GachaSeriesView : Component
{
    [Authored] Text gachaEventHeadingText = null!, gachaEventCountDownDateValueText = null!, gachaDetailValueText = null!;
    [Authored] ShowWebViewPopupButton webViewButton = null!;

    [Authored] protected NormalGachaButtonView oneTimeGachaButtonView = null!, successiveGachaButtonView = null!;

    /// <summary>The area of the pickups.</summary>
    [Authored] protected Node content = null!;

    [Authored] public Node CardIntroductionParent { get; private set; } = null!;

    /// <summary>
    /// Ties the view to its gachas: the expiry check and the rate popup both go by it.
    /// </summary>
    public int SeriesMstId { get; set; }
    /// <summary>
    /// TicketGachaBase does not set this, so it stays 0 there.
    /// </summary>
    public int QiraMemberMstId { get; protected set; }

    public static DateTime EvaluateMostNearEndDate(DateTime endTime1, DateTime endTime2) => GachaWords.NearerEnd(endTime1, endTime2);

    public void SetHeadingText(string? headingText) => gachaEventHeadingText.Write(headingText);
    public void SetGachaDetail(string? text) => gachaDetailValueText.Write(text);
    public void SetAnnounceUrl(string url) => webViewButton.SetUrl(url);

    public void SetGachaEventCountDownDateValueText(DateTime dateTime) =>
        gachaEventCountDownDateValueText.WriteEnd(GachaConfig.GachaEventCountDownDateValueTextLeftSide, dateTime);
}
