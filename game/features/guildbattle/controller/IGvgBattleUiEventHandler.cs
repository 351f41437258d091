using Duzoru.Config.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.GvgBattle;

public enum QuizAnswerType { AnswerYes = 0, AnswerNo = 1 }

/// <summary>Hears when the stage may be shown, also where it stands without a battle.</summary>
public interface IGvgLoadingEventHandler
{
    void OnPlayCompleteGvgLoading();
}

/// <summary>What the battle's buttons and views tell the scene's controller.</summary>
public interface IGvgBattleUiEventHandler : ISkillCardEventHandler, IGvgLoadingEventHandler
{
    void OnClickUseNormalAttack();
    void OnClickUseNormalAttackSiege();
    void OnClickUseRecoveryPlayer();
    void OnClickSupplyCard();
    void OnClickEnoughSpMask();

    /// <param name="isNext">Nothing to switch to the other mode.</param>
    void OnClickChangeAiMode(bool? isNext);

    void OnClickShowQuizButton();
    void OnClickQuizAnswerButton(QuizAnswerType type, int quizMstId, bool isRight);

    void OnClickShowConfirmArt(int artDataId);
    void OnClickHideConfirmArt(PopupView popupView);
    void OnClickPrepareArt(int artDataId);

    /// <param name="popupView">The list that the partner was chosen from.</param>
    void OnClickShowConfirmSequenceChangePopup(int userId, PopupView popupView);

    void OnClickPartySequenceChange(int userId, PopupView popupView);

    void OnClickNotifyToGuildMember();
    void OnClickGetBattleHistory();
    void OnClickHowtoPlay();
    void OnClickExitBattle();

    // what the stage and the cut-ins report

    void OnPlayMyAvatarVoice(VoiceComment comment);
    void OnPlayAvatarVoiceAll(VoiceComment comment);
    void OnEndSiegeWinDrama();
}
