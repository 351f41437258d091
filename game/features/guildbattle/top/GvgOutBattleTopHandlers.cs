/*
 * Lets the buttons of the guild battle top reach their controller through two narrow interfaces,
 * so that they needn't hold the controller itself.
 */
using Duzoru.Controller.GvgOutBattle;

namespace Duzoru.EventHandler.GvgOutBattle;

public interface IGvgOutBattleTopEventHandler
{
    void OnShowRewardPopup();
    void OnTransitionSceneGuildTop(int guildDataId, bool isDeletedGuild);
}

public interface IGvgBattleEventResultSwitchButtonEventHandler
{
    void OnClickDisplaySwitch(GvgOutBattleTopController.DisplayType displayType);
}
