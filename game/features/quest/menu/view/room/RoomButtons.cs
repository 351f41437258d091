/*
 * Buttons of the room list, which pass a tap on to the controller that handles joining, and a line
 * of text for restrictions. The buttons decide nothing themselves: each Execute hands over what
 * the button was given, by SetData or in the scene, and the controller acts on it.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>
/// Carries the room that a tap will join. The panel around it calls SetData at each filling, and
/// Execute sends those values on unchanged.
/// </summary>
public sealed class QuestMenuJoinQuestSelectButton : BaseButton<IQuestMenuJoinQuestEventHandler>
{
    const int Unset = QuestMenuConfig.UnSelectNum;

    /// <summary>
    /// Until SetData has run, a tap would send UnSelectNum for each of these ids.
    /// </summary>
    int battleNum = Unset, questDataId = Unset, stageMstId = Unset, questEventMstId = Unset;
    DateTime endTime;

    /// <summary>
    /// The end time is a moment and not a number of seconds, so it stays right however long the
    /// button waits for a tap.
    /// </summary>
    public void SetData(int battleNum, int questDataId, int stageMstId, DateTime endTime, int questEventMstId)
    {
        this.battleNum = battleNum;
        this.questDataId = questDataId;
        this.stageMstId = stageMstId;
        (this.endTime, this.questEventMstId) = (endTime, questEventMstId);
    }

    public override void Execute(IQuestMenuJoinQuestEventHandler controller) =>
        controller.OnSelectJoinQuestSelectButton(battleNum, questDataId, stageMstId, endTime, questEventMstId);
}

/// <summary>
/// The filter is fixed for each button in the scene, so one class serves them all.
/// </summary>
public sealed class QuestMenuJoinQuestFilterModeButton : BaseButton<IQuestMenuJoinQuestEventHandler>
{
    [Authored] JoinFilterModeType type;
    [Authored(Optional = true)] Node? attentionIconImage;

    /// <summary>
    /// A button without an icon ignores the call, so callers needn't ask whether it has one.
    /// </summary>
    public void SetAttentionIcon(bool isShown) => attentionIconImage?.Active = isShown;

    public override void Execute(IQuestMenuJoinQuestEventHandler controller) => controller.OnSelectJoinQuestFilterModeButton(type);
}

public sealed class QuestMenuJoinQuestReloadButton : BaseButton<IQuestMenuJoinQuestEventHandler>
{
    public override void Execute(IQuestMenuJoinQuestEventHandler controller) => controller.OnReload();
}

/// <summary>A line that names what a stage asks for.</summary>
public sealed class QuestMenuJoinQuestRestrictionsInfoParts : Component
{
    [Authored] Text restrictionsText = null!;

    public void SetData(string text) => restrictionsText.Content = text;
}
