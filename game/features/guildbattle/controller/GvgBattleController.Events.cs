/*
 * Takes what the battle's buttons, the stage and failed calls report, and passes most of it to the
 * current state through Behaviour. A few things are settled here without a state: sounds, the
 * history and how-to popups, the quiz answer and the repeating of failed calls. The quiz answer
 * runs as a coroutine that waits, sends the answer and then shows the result in Ui. Ui turns null
 * when the scene is being left, so code that resumes after a wait or a reply has to look at it
 * again.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.GvgBattle;
using Duzoru.EventHandler.Deck;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Net.Http.Quiz;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using Engine;
using Zephan;
using Zephan.Http;
using Zephan.Http.Util;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle;

// What the player, the stage and failed calls tell the battle. Nearly all of it is the current state's business.
public sealed partial class GvgBattleController : IGvgBattleUiEventHandler, IDeckEditSetGvgEventHandler
{
    /// <summary>
    /// All three are in seconds: the pause before failed calls are repeated, the pause before an
    /// answer is sent, and how near an enemy's art must be for the answer to wait for it.
    /// </summary>
    const float SilentRetryDelay = 1, ThinkingTime = 1.5f, ArtWarningTime = 2;

    /// <summary>
    /// Compared with a call's age at each retry round. With rounds about one second apart, a call
    /// that keeps failing gets roughly ten of them before it is given up.
    /// </summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <summary>
    /// True from the first failed call until its delayed retry runs. Failures in between start no
    /// timer of their own.
    /// </summary>
    bool isRetryDue;

    /// <summary>
    /// Behaviour is null while the machine's current state is no GvgBattleFsmBase. A tap is then
    /// dropped, here and in the other handlers that forward to it.
    /// </summary>
    public void OnClickUseSkillAttack(int cardDataId) => Behaviour?.OnClickUseSkillCard(cardDataId);
    public void OnClickShowSkillDetail(int cardDataId) => Behaviour?.OnClickShowSkillDetail(cardDataId);
    public void OnClickUseNormalAttack() => Behaviour?.OnClickUseNormalAttack();
    public void OnClickUseNormalAttackSiege() => Behaviour?.OnClickUseNormalAttackSiege();
    public void OnClickUseRecoveryPlayer() => Behaviour?.OnClickUseRecoveryPlayer();
    public void OnClickSupplyCard() => Behaviour?.OnClickSupplyCard();
    public void OnClickEnoughSpMask() => Behaviour?.OnClickEnoughSpMask();
    public void OnClickChangeAiMode(bool? isNext) => Behaviour?.OnClickChangeAiMode(isNext);
    public void OnClickShowQuizButton() => Behaviour?.OnClickShowQuizButton();
    public void OnSetGvgDeck(int deckId) => Behaviour?.OnSetGvgDeck(deckId);

    public void OnClickShowConfirmArt(int artDataId) => Behaviour?.OnClickShowConfirmArt(artDataId);
    /// <summary>
    /// The list is opened from the callback of hiding, so it follows the confirmation instead of
    /// being opened beside it.
    /// </summary>
    public void OnClickHideConfirmArt(PopupView popupView) => OnHidePopup(popupView, () => OnShowPopup("ArtListPopup", null));
    public void OnClickPrepareArt(int artDataId) => Behaviour?.OnClickPrepareArt(artDataId);

    public void OnClickShowConfirmSequenceChangePopup(int userId, PopupView popupView) =>
        Behaviour?.OnClickShowConfirmSequenceChangePopup(userId, popupView);

    public void OnClickPartySequenceChange(int userId, PopupView popupView) => Behaviour?.OnClickPartySequenceChange(userId, popupView);

    public void OnClickNotifyToGuildMember() => Behaviour?.OnClickNotifyToGuildMember();
    /// <summary>
    /// Needs no state, only the current battle's id. The three-argument OnShowPopup is the one this
    /// controller overrides, so opening the history also ends the quiz view.
    /// </summary>
    public void OnClickGetBattleHistory() =>
        OnShowPopup("BattleLogPopup", new GvgBattleLogPopupView.InitialData(CurrentBattle.GvgDataId, isInGame: true), null);

    public void OnClickHowtoPlay() => MiniTutorialManager.Instance!.ShowGvgPopup(null);
    public void OnClickExitBattle() => Behaviour?.OnClickExitBattle();

    public void OnPlayMyAvatarVoice(VoiceComment comment) => GvgSounds.Say(OwnMember.FavoriteQiraMember, (int)comment);
    public void OnPlayAvatarVoiceAll(VoiceComment comment) => GvgSounds.SayTogether(comment);
    public void OnEndSiegeWinDrama() => Behaviour?.OnEndSiegeWinDrama();
    public void OnPlayCompleteGvgLoading() => Behaviour?.OnPlayCompleteGvgLoading();

    /// <summary>
    /// The answer goes out as 1 for AnswerYes and 2 for AnswerNo, one more than the enum's own 0
    /// and 1. Casting the enum instead would send the wrong numbers.
    /// </summary>
    public void OnClickQuizAnswerButton(QuizAnswerType type, int quizMstId, bool isRight)
    {
        GvgSounds.Click();
        Run(SendAnswerAndShowResult(quizMstId, [type == QuizAnswerType.AnswerYes ? 1 : 2], isRight));
    }

    /// <summary>
    /// Only the first error reaches the state. A missing or empty list is still reported, just
    /// without an error to read.
    /// </summary>
    public override void OnShowErrorPopup(IEnumerable<NubboResError>? errors) => Behaviour?.OnCauseAppError(errors?.FirstOrDefault());

    /// <summary>No question may cover the battle: a call is simply made again, and after a while its caller hears that it failed.</summary>
    public override void OnShowErrorRetryPopup(string message, Action okAct, bool isLock)
    {
        // The okAct of this later failure is dropped; the one already waiting serves for it too.
        if (isRetryDue) return;
        // one retry sends all calls that have failed meanwhile; it must come even if the scene has been left by then
        isRetryDue = true;
        // Run through ZephanCoroutine rather than this controller's own Run, so that the retry
        // doesn't depend on the scene.
        ZephanCoroutine.Process(Wait.Seconds(SilentRetryDelay), () =>
        {
            // Cleared before okAct, so that a call failing again at once can set up the next
            // round. Cleared afterwards, that failure would be swallowed.
            isRetryDue = false;
            // Comes before okAct, so that calls past their patience are failed first and not sent
            // once more.
            AppConfig.ErrorHandler.FailOlderThan(Patience, "通信できませんでした");
            okAct();
        });
    }

    /// <summary>
    /// Holds the answer back, sends it and shows the outcome. The result shown is the isRight
    /// handed in by the caller; the server's answer only confirms that the call went through.
    /// </summary>
    IEnumerator SendAnswerAndShowResult(int quizMstId, int[] answers, bool isRight)
    {
        Ui?.QuizWait();
        // an enemy's art that is about to strike comes first
        var untilArt = (float)(EnemyGuild.ArtStartTime - ServerTime.Now).TotalSeconds;
        Log.Debug($"diffTime:{untilArt}");
        // With 1.2 seconds left the answer waits 1.2 and then ThinkingTime, 2.7 in all. An art 5
        // seconds away, or one already begun (a negative number), adds no wait.
        if (untilArt is >= 0 and <= ArtWarningTime)
        {
            Log.Debug($"Wait {untilArt}s");
            yield return Wait.Seconds(untilArt);
        }
        yield return Wait.Seconds(ThinkingTime);
        // The scene may have been left during the waits. Nothing is sent then.
        if (Ui == null) yield break;
        QuizApi.AnswerForGvg(quizMstId, answers, isRight, _ => Ui?.ShowResult(isRight), errors =>
        {
            // The reply can come after the battle has been left; the refusal is then not told
            // either.
            if (Ui == null) return;
            Ui.QuizEnd();
            GvgBattleFsm.GvgBattleFsmBaseExt.TellRefusal(errors.FirstOrDefault());
        });
    }
}
