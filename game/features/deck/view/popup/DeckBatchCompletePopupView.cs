using Duzoru.Config.Deck;
using Duzoru.Controller.Common;
using Duzoru.Model.Deck;
using Duzoru.Net.Http.Deck;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>Sub decks are saved: this is how strong each team has become, and all of them together.</summary>
public sealed class DeckBatchCompletePopupView : PopupView
{
    /// <summary>One team was saved, or all were filled by recommendation.</summary>
    public enum ViewType { Normal = 0, Batch = 1 }

    public sealed record InitData(
        IReadOnlyList<TeamSubDeckPower>? teamSubDeckPowerList, ViewType viewType, QiraTeam qiraTeam, Action? action);

    [Authored] Text complateMessageText = null!;
    [Authored] DeckFigure teamTotalPower = null!;

    /// <summary>By the teams' numbers, so with a hole at 0.</summary>
    [Authored] DeckBatchTotalTeamParts?[] deckBatchTotalTeamParts = [];

    [Authored] HidePagePopupButton hidePagePopupButton = null!;

    Action? closeAction;

    public static string Saved(QiraTeam team) => $"サブデッキ[{team}]を編成しました";

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData result) return;
        complateMessageText.Content =
            result.viewType == ViewType.Batch ? DeckConfig.SetSubDeckRecommendCompleteMessage : Saved(result.qiraTeam);
        hidePagePopupButton.SetAction(closeAction = result.action);
        if (result.teamSubDeckPowerList is { } teams)
        {
            var (before, after) = DeckBatchTotalTeamParts.Show(deckBatchTotalTeamParts.OfType<DeckBatchTotalTeamParts>(), teams);
            teamTotalPower.Show(after, before);
        }
        base.Show(container, data, action);
    }

    /// <summary>As by its own button.</summary>
    public override void Close() => BaseController.Instance?.OnHidePopup(this, closeAction);
}
