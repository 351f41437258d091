/*
 * One choice of the event rank filter. SetData ties it to its popup and id, and a press reports
 * the id back to the popup, which repaints the choices.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Ranking;

public sealed class QuestRankingEventRankingFilterParts : ChoiceParts<int>
{
    QuestRankingEventRankFilterPopup popup = null!;

    public QuestRankingEventRankingFilterParts SetData(QuestRankingEventRankFilterPopup popup, int questRankingMstId, string buttonText,
        bool isEnabled)
    {
        this.popup = popup;
        // Must come before SetButtonText, which passes the stored value on along with the text.
        value = questRankingMstId;
        Node.Active = true;
        SetButtonText(buttonText);
        SetButtonEnabled(isEnabled);
        return this;
    }

    public void SetButtonText(string buttonText) => SetValue(value, buttonText);

    /// <summary>The one that can't be chosen is the chosen one.</summary>
    public void SetButtonEnabled(bool isEnabled) => Node.ShowChosen(!isEnabled);

    public void SetQuestRankingMstId() => popup.SetQuestRankingMstId(value);
    public override void OnSetButton() => SetQuestRankingMstId();
}
