/*
 * Turns presses in the stage list into calls on the scene's IQuestMenuStageSelectEventHandler. The
 * stage button passes on the info that it was last set up with, while the other buttons carry no
 * argument. The medal button also has something to show: SetValue decides from the area whether it
 * is seen, and fills its icon and count before any press.
 */
using Duzoru.Config;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

public sealed class QuestMenuStageSelectButton : BaseButton<IQuestMenuStageSelectEventHandler>
{
    StageSelectButtonInfo stageSelectInfo = null!;

    /// <summary>
    /// Has to come before the first press, since Execute hands over whatever the field holds, and
    /// that is null until then.
    /// </summary>
    public void Setup(StageSelectButtonInfo info) => stageSelectInfo = info;

    public override void Execute(IQuestMenuStageSelectEventHandler controller) => controller.OnSelectStageSelectButton(stageSelectInfo);
}

public sealed class QuestStageSelectEventDetailButton : BaseButton<IQuestMenuStageSelectEventHandler>
{
    public override void Execute(IQuestMenuStageSelectEventHandler controller) => controller.OnSelectEventQuestDetailButton();
}

public sealed class QuestStageSelectRewardButton : BaseButton<IQuestMenuStageSelectEventHandler>
{
    public override void Execute(IQuestMenuStageSelectEventHandler controller) => controller.OnClickRewardButton();
}

/// <summary>Only in the tower: how many of its medals the player has, and the way to trade them.</summary>
public sealed class TowerMedalButton : BaseButton<IQuestMenuStageSelectEventHandler>
{
    const int MaxViewCount = 99999;

    [Authored] RewardIcon medalImage = null!;
    [Authored] Text medalCountText = null!;

    public void SetValue(int questAreaMstId)
    {
        // Outside the tower's area the button is hidden, and neither the icon nor the item request
        // is touched.
        Node.Active = questAreaMstId == LoadedConfig.TowerQuestAreaMstId;
        if (!Node.Active) return;
        var medal = new Reward(ObjectType.Item, LoadedConfig.TowerMedalItemMstId);
        medalImage.Show(medal);
        // The count is written when the item models have come, so the text keeps its former
        // content until then. Holding 99999 shows that number plainly; 120000 shows the cap with a
        // plus before it.
        Run(ItemModelRepository.Instance.GetAllFromCacheOrDownload(
            _ => medalCountText.Content = medal.Held > MaxViewCount ? $"+{MaxViewCount.Grouped()}" : medal.Held.Grouped(), onError: null));
    }

    public override void Execute(IQuestMenuStageSelectEventHandler controller) => controller.OnClickTowerMedalButton();
}
