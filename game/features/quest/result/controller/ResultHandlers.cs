/*
 * Declares the calls by which buttons, popups and animated parts report back to the result.
 * QuestOutBattleResultController answers them, mostly to move on to its next step when an
 * animation has ended.
 */
using Duzoru.Controller.QuestOutBattleResult;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.QuestOutBattleResult;

public interface IQuestOutBattleResultButtonEventHandller
{
    void OnSelectQuestBattleResult(QuestOutBattleResultController.ResultPhase resultPhase);
    void NextAnimation();
}

public interface IGetItemPopupEventHandler
{
    void EndAnimation(PopupView popup);
}

public interface IDropRewardOpenEventHandler
{
    void EndDropOpenAnimation();
}

public interface ICoachLevelUpEventHandler
{
    void EndCoachLevelUpAnimation();
    void PlayCoachLevelUpVoice();
}

public interface IRingLevelUpEventHandler
{
    void EndRingLevelUpAnimation();
}

public interface IQuestOutBattleChangeAvatarEventHandler
{
    void EndAvatarChangeAnimation();
}
