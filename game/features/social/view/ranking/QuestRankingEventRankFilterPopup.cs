/*
 * Builds the filter's lines from a list of ranking ids and labels, and keeps the chosen id until
 * the coach confirms. Show must receive an InitData, from which Initialize lays out the choices. A
 * pressed choice calls SetQuestRankingMstId, which repaints them all. OnClickButton then hands the
 * id to the scene together with this popup.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Ranking;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Ranking;

/// <summary>Asks which ranks of an event shall be listed: two choices to a line, with a rule between the lines.</summary>
public sealed class QuestRankingEventRankFilterPopup : PopupView
{
    /// <param name="rankingMstId">The filter in force.</param>
    public sealed record InitData(OrderedDictionary<int, string> rankingFilterTextList, int rankingMstId);

    /// <summary>
    /// The choices by their ranking ids, so that all can be repainted when another is pressed.
    /// </summary>
    readonly Dictionary<int, QuestRankingEventRankingFilterParts> buttonPartsList = [];
    InitData initData = null!;
    /// <summary>
    /// The id chosen now: first the filter in force, then whatever was pressed last.
    /// </summary>
    int questRankingMstId;

    [Authored] Node content = null!;
    [Authored] QuestRankingEventButtonRecordParts filterButtonRecordParts = null!;
    [Authored] Node borderLineImage = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        initData = given;
        Initialize();
        base.Show(container, data, action);
    }

    public void Initialize()
    {
        questRankingMstId = initData.rankingMstId;
        // Five entries make lines of two, two and one, in the order of the list.
        foreach (var pair in initData.rankingFilterTextList.Chunk(2))
        {
            // The dictionary is empty only before the first line, so the rule goes between lines
            // and not above the first.
            if (buttonPartsList.Count > 0) borderLineImage.Copy(content).Active = true;
            var line = filterButtonRecordParts.Node.Copy(content).Get<QuestRankingEventButtonRecordParts>()!;
            buttonPartsList[pair[0].Key] = line.SetLeftParts(this, pair[0].Key, pair[0].Value, pair[0].Key != questRankingMstId);
            // An odd last entry has no partner; the right half of its line is then never set and
            // stays as authored.
            if (pair is [_, var (key, label)]) buttonPartsList[key] = line.SetRightParts(this, key, label, key != questRankingMstId);
        }
    }

    /// <summary>
    /// The parameter hides the field of the same name, hence "this". The chosen choice is the one
    /// that is disabled.
    /// </summary>
    public void SetQuestRankingMstId(int questRankingMstId)
    {
        this.questRankingMstId = questRankingMstId;
        foreach (var (key, choice) in buttonPartsList) choice.SetButtonEnabled(key != questRankingMstId);
    }

    public void OnClickButton() =>
        BaseController.Tell<IQuestRankingEventEventHandler>(scene => scene.OnChangeFilter(this, questRankingMstId));
}

/// <summary>
/// One line of the filter. Each half returns its choice, which the popup keeps for repainting.
/// </summary>
public sealed class QuestRankingEventButtonRecordParts : Component
{
    [Authored] QuestRankingEventRankingFilterParts leftParts = null!, rightParts = null!;

    public QuestRankingEventRankingFilterParts SetLeftParts(QuestRankingEventRankFilterPopup popup, int questRankingMstId,
        string buttonText, bool isEnabled) => leftParts.SetData(popup, questRankingMstId, buttonText, isEnabled);

    public QuestRankingEventRankingFilterParts SetRightParts(QuestRankingEventRankFilterPopup popup, int questRankingMstId,
        string buttonText, bool isEnabled) => rightParts.SetData(popup, questRankingMstId, buttonText, isEnabled);
}
