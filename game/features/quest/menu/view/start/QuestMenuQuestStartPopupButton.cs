using Duzoru.Config.QuestMenu;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Starts or joins the quest that the confirmation shows, with the deck that is in front.</summary>
public sealed class QuestMenuQuestStartPopupButton : BaseButton<IQuestMenuQuestStartPopupButtonEventHandler>
{
    const int Unset = QuestMenuConfig.UnSelectNum;

    QuestStartType questStartType;
    int questStageMstId = Unset, battleNum = Unset, questDataId = Unset, useDeckId = Unset;

    /// <summary>Kept from when the button lies in its own popup: the guide of the tutorial moves it into hers.</summary>
    PopupView? parentPopupView;

    public void Initialize() => SetData(QuestStartType.None, Unset, Unset, Unset, Unset);

    public void SetData(QuestStartType startType, int questStageMstId, int battleNum, int questDataId, int useDeckId)
    {
        questStartType = startType;
        this.questStageMstId = questStageMstId;
        this.useDeckId = useDeckId;
        this.battleNum = battleNum;
        this.questDataId = questDataId;
        parentPopupView = Node.FindUp<PopupView>();
    }

    public void SetUseDeckId(int id) => useDeckId = id;

    public override void Execute(IQuestMenuQuestStartPopupButtonEventHandler controller) =>
        controller.OnSelectQuestStartPopupButton(parentPopupView!, questStartType, questStageMstId, battleNum, questDataId, useDeckId);
}
