/*
 * Lets the player pick events, read about them, open areas and change tabs. Each button keeps an
 * id or a tab type and hands it to the controller through its handler interface, where it is
 * decided what follows. The ids come from the setter of each button, which has to run before a
 * click, or 0 is handed on.
 */
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

public sealed class QuestMenuEventBanner : BaseButton<IQuestMenuEventQuestBannerEventHandler>
{
    int questAreaMstId, questEventMstId;

    /// <summary>Lies over the picture while it leads nowhere.</summary>
    [Authored] Node veil = null!;

    /// <summary>
    /// Both ids are set together, as the controller receives them as a pair.
    /// </summary>
    public void Setup(int questAreaMstId, int questEventMstId) =>
        (this.questAreaMstId, this.questEventMstId) = (questAreaMstId, questEventMstId);

    /// <summary>
    /// Click, veil and animation change together, so that a banner that leads nowhere doesn't move
    /// as if it could be pressed.
    /// </summary>
    public void SetEnabled(bool isEnabled)
    {
        (Button.Interactable, veil.Active) = (isEnabled, !isEnabled);
        SetButtonAnimationType(isEnabled ? ButtonAnimationType.Basic : ButtonAnimationType.None);
    }

    public override void Execute(IQuestMenuEventQuestBannerEventHandler controller) =>
        controller.OnSelectEventQuestBanner(questAreaMstId, questEventMstId);
}

public sealed class QuestMenuEventDetailButton : BaseButton<IQuestMenuEventQuestBannerEventHandler>
{
    /// <summary>
    /// The announcement's id and not the event's, since the details are looked up by it.
    /// </summary>
    int announceMstId;

    public void Setup(int announceMstId) => this.announceMstId = announceMstId;

    public override void Execute(IQuestMenuEventQuestBannerEventHandler controller) =>
        controller.OnSelectEventQuestDetailButton(announceMstId);
}

/// <summary>
/// Reports to OnSelectEventOpenButton, while QuestMenuEventOpenPopupButton hands the same kind of
/// id to OnSelectEventOpenPopupButton. Swapping the two types would take the player to the wrong
/// step.
/// </summary>
public sealed class QuestMenuEventOpenButton : BaseButton<IQuestMenuEventQuestBannerEventHandler>
{
    int questAreaMstId;

    public void Setup(int questAreaMstId) => this.questAreaMstId = questAreaMstId;

    public override void Execute(IQuestMenuEventQuestBannerEventHandler controller) => controller.OnSelectEventOpenButton(questAreaMstId);
}

public sealed class QuestMenuEventOpenPopupButton : BaseButton<IQuestMenuEventQuestBannerEventHandler>
{
    int questAreaMstId;

    /// <summary>
    /// Has to be called again when the popup is used for another area, as the button keeps the last
    /// id.
    /// </summary>
    public void SetQuestAreaMstId(int questAreaMstId) => this.questAreaMstId = questAreaMstId;

    public override void Execute(IQuestMenuEventQuestBannerEventHandler controller) =>
        controller.OnSelectEventOpenPopupButton(questAreaMstId);
}

public sealed class QuestMenuEventTabButton : BaseButton<IQuestMenuEventCategoryTabEventHandler>
{
    /// <summary>
    /// Authored with the button and never changed in code, so a tab stands for one type throughout.
    /// </summary>
    [Authored] QuestEventTabType selectType;

    public QuestEventTabType GetQuestEventTabType() => selectType;
    /// <summary>
    /// Changes only the look; the controller hears of a tab through a click alone.
    /// </summary>
    public void SetChosen(bool isChosen) => Node.ShowChosen(isChosen);

    public override void Execute(IQuestMenuEventCategoryTabEventHandler controller) => controller.OnClickCategoryTab(selectType);
}
