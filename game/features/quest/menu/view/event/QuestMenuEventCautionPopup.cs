/*
 * Shows the title and text that come with an event's ranking info, and gives the OK button the
 * action that hides the page. Data of another type, or without ranking info, shows nothing.
 */
using Duzoru.View.Common;
using Engine;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestMenu;

/// <summary>Warns that the first start in an event's band chooses it.</summary>
public sealed class QuestMenuEventCautionPopup : PopupView
{
    public sealed record InitData(QuestRankingEventInfo questRankingEventInfo, Action hidePageAction);

    [Authored] Text titleText = null!;
    [Authored] HyphenationTextComponent descriotionText = null!;
    [Authored] HidePagePopupButton okButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // A null message still matches, so the popup then opens with an empty title.
        if (data is not InitData { questRankingEventInfo.popupMessage: var message } given) return;
        okButton.SetAction(given.hidePageAction);
        DoShow(container, action);
        titleText.Content = message?.title ?? "";
        descriotionText.SetText(message?.description);
    }
}
