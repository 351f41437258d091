/*
 * Shows one area of a map as a row, and sends the area's id to the world select handler when
 * pressed. Setup takes the texts from the area, the background from the map's level, and the
 * badge, the campaign mark and the id from the listed record; it has to run before a press, as the
 * id is 0 until then.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

public sealed class QuestMenuAreaSelectButton : BaseButton<IQuestMenuWorldSelectEventHandler>
{
    int questAreaMstId;

    [Authored] Image listBackgroundImage = null!;
    [Authored, ForEach(typeof(QuestMenuConfig.QuestMapGroupLv))] Sprite[] difficultySpriteList = [];
    [Authored] Text areaNameText = null!;
    [Authored] Text descriptionText = null!;
    [Authored] StatusBadge statusBadge = null!;
    [Authored] Node campaignImage = null!;

    public void Setup(QuestMapMstModel map, QuestAreaMstModel area, AreaListRecord listed)
    {
        questAreaMstId = listed.questAreaMstId;
        // Levels count from 1 and pictures from 0, so level 2 takes picture 1. A level of 0, or
        // one above the number of pictures, would throw.
        listBackgroundImage.Sprite = difficultySpriteList[map.MapGroupLv - 1];
        areaNameText.Content = area.Name;
        descriptionText.SetLine(area.Description);
        statusBadge.Show(listed.areaStatus);
        campaignImage.Active = listed.questCampaign;
    }

    public override void Execute(IQuestMenuWorldSelectEventHandler controller) => controller.OnSelectAreaSelectButton(questAreaMstId);
}
