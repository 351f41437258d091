/*
 * Takes a question from the click to its reward. AnswerWaiting sets isAnswered, and ShowResult
 * uses it up, plays the outcome, adds the SP and either starts the next question or ends the quiz.
 * nowSp is the view's own total, while nowSpCount is what the gauge starts its next rise from. The
 * rising and falling gauge share spTween, so each finishes the other before it begins.
 */
using System.Numerics;
using Duzoru.Config.GvgBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

// From the player's answer to the SP that it brings.
public sealed partial class GvgBattleQuizView
{
    const string rightAnswerTextColor = "#c1e7ff";
    const float characterShiftPositionX = 100, EffectTime = 1.5f;
    const float spRecoveryDuration = 1, spRecoveryDelay = 0.5f, spDownDuration = 0.5f, spDownDelay = 0.1f;
    const float spBarPartsTweenPositionOffset = 80, spBarPartsTweenDelay = 0.3f;

    static readonly Color recoveryColor = new(1, 246 / 255f, 0);

    [Authored] Node quizTrue = null!, quizFalse = null!, quizRightAnswer = null!, spBarParts = null!, damageObject = null!;
    [Authored] Node thinkEmotionContainer = null!, trueEmotionContainer = null!, falseEmotionContainer = null!, circleImageParts = null!;
    [Authored] Text quizRightAnswerText = null!, spCountText = null!;
    [Authored] Image spbar = null!;

    Tween? spTween;

    /// <summary>Ahead of the ticks, by the answers that none has told of yet.</summary>
    int nowSp;

    int rightAnswerRecoverSp, wrongAnswerRecoverSp;
    float nowSpCount;
    /// <summary>
    /// True from AnswerWaiting until ShowResult or EndQuiz.
    /// </summary>
    bool isAnswered;

    static int maxSp => OwnMember.GvgSpMax;

    public void AnswerWaiting(Node target)
    {
        (isAnswered, closeButton.Active) = (true, false);
        // The figure moves to 100 left of the chosen answer and keeps its starting height.
        skeletonCharacter!.Node.Position = skeletonStartPosition with { X = target.Position.X - characterShiftPositionX };
        ShowEmotion(thinkEmotionContainer);
    }

    public void WaitShowResult() => typing?.Complete();

    public void ShowResult(bool isRight)
    {
        // Drops a result that no answer waits for, such as one that comes after EndQuiz. Clearing
        // the flag next makes a repeated result do nothing, so the SP is added once.
        if (!isAnswered) return;
        isAnswered = false;
        skeletonCharacter!.animator?.SetBool("QuizResult", isRight);
        skeletonCharacter.animator?.SetTrigger("QuizAnswer");
        InstantiateEffect(isRight ? quizTrue : quizFalse, EffectTime);
        ShowEmotion(isRight ? trueEmotionContainer : falseEmotionContainer);
        GvgSounds.Play(sounds => isRight ? sounds.SeQuizCorrect : sounds.SeQuizWrong);
        var comment = isRight ? VoiceComment.QuizTrue : VoiceComment.QuizFalse;
        BaseController.Tell<IGvgBattleUiEventHandler>(handler => handler.OnPlayMyAvatarVoice(comment));
        Explain();

        // The gain is capped by what is missing: with 90 of 100 SP and a reward of 30, it is 10,
        // and the label shows +10.
        var gain = Math.Min(isRight ? rightAnswerRecoverSp : wrongAnswerRecoverSp, maxSp - nowSp);
        nowSp += gain;
        ShowRecoveryUIAnimation(nowSp, maxSp, null);
        ShowRecoverySp(gain);
        GvgSounds.Play(static sounds => sounds.SeQuizRecoverySp);
        const float risen = spRecoveryDelay + spRecoveryDuration;
        // The next step waits for the gauge to rise: 0.5 delay + 1 rise + 1 pause = 2.5 seconds.
        // At full SP there is nothing left to win, so the quiz closes instead.
        if (nowSp < maxSp) Run(StartQuiz(risen + quizEndDelay));
        else After(risen + quizEndDelay, EndQuiz);
    }

    /// <summary>Follows SP that the player has lost. While the gauge rises a tick may still tell what she had before her answer.</summary>
    public void setSp()
    {
        // With nowSp at 80, a tick of 60 lowers it, while 80 or 90 changes nothing. A loss passed
        // over during a tween isn't stored; a later call has to bring it.
        if (OwnMember.GvgSp >= nowSp || spTween is { Ended: false }) return;
        nowSp = OwnMember.GvgSp;
        ShowDownUIAnimation(nowSp, maxSp, null);
    }

    void ShowRecoveryUIAnimation(int currentSp, int maxSp, Action? onFinish)
    {
        // The old tween is finished before nowSpCount is read, so that two tweens don't move the
        // gauge at once.
        spTween?.Finish();
        spTween = Tween.Value(nowSpCount, currentSp, spRecoveryDuration, sp => ShowSp(sp, maxSp)).On(this)
            .Delay(spRecoveryDelay).Ease(Ease.OutExpo).OnComplete(() => onFinish?.Invoke());
    }

    /// <summary>Only the gauge takes its time: the player counts on the number.</summary>
    void ShowDownUIAnimation(int currentSp, int maxSp, Action? onFinish)
    {
        spTween?.Finish();
        (nowSpCount, spCountText.Content) = (currentSp, $"{currentSp}");
        // Without the cast, the integer division would give 0 for any SP below the maximum; 30 of
        // 100 has to give 0.3.
        spTween = spbar.FillTo((float)currentSp / maxSp, spDownDuration).Delay(spDownDelay).Ease(Ease.OutExpo)
            .OnComplete(() => onFinish?.Invoke());
    }

    /// <summary>
    /// Bar and number come from the same value, the number rounded: 41.6 shows as 42.
    /// </summary>
    void ShowSp(float sp, int most)
    {
        nowSpCount = sp;
        spbar.FillAmount = sp / most;
        spCountText.Content = $"{MathF.Round(sp)}";
    }

    void ShowSpBar()
    {
        ShowSp(nowSp, maxSp);
        // From the second question on the bar is already there, so only its values are refreshed.
        if (spBarParts.Active) return;
        var (area, group) = (spBarParts.Area!, spBarParts.Get<Group>()!);
        Tween.Finish(spBarParts);
        // Read only after earlier tweens are finished, since a position caught in the middle of a
        // slide would become the new resting place.
        var rest = area.AnchoredPosition;
        spBarParts.Active = true;
        group.Alpha = 0;
        area.AnchoredPosition = rest + Vector2.UnitY * spBarPartsTweenPositionOffset;
        area.SlideTo(rest, 0.1f).Delay(spBarPartsTweenDelay);
        group.FadeTo(1, 0.3f).Delay(spBarPartsTweenDelay);
    }

    void ShowRecoverySp(int recoverySp)
    {
        var label = damageObject.Copy(spBarParts);
        var text = label.Get<Text>()!;
        label.Position = spCountText.Node.Position + new Vector3(-50, 36, 0);
        label.Scale = new Vector3(2);
        text.Content = $"+{recoverySp}";
        text.Color = Color.White.WithAlpha(0);
        label.PunchScale(Vector3.One, 0.2f, 8).Delay(spRecoveryDelay);
        label.Area!.SlideYTo(100, 6).Delay(spRecoveryDelay).Ease(Ease.InOutCubic);
        // The label lives 0.5 + 0.2 + 2 + 0.3 = 3 seconds and is destroyed while its 6-second
        // slide is still running. It starts transparent, so nothing is seen during the delay.
        new Sequence().Wait(spRecoveryDelay).Append(text.ColorTo(recoveryColor, 0.2f)).Wait(2).Append(text.FadeTo(0, 0.3f))
            .OnComplete(label.Destroy);
    }

    void Explain()
    {
        quizRightAnswerText.Content = $"<color={rightAnswerTextColor}>正解：</color>{nowQuizModel!.description}";
        quizRightAnswer.Active = true;
        quizRightAnswer.Scale = new Vector3(1, 0, 1);
        // The explanation unfolds at 0.8 seconds, folds from 2.5 to 2.7, and is then switched off.
        new Sequence().Insert(0.8f, quizRightAnswer.ScaleYTo(1, 0.2f)).Insert(2.5f, quizRightAnswer.ScaleYTo(0, 0.2f))
            .OnComplete(() => quizRightAnswer.Active = false);
    }

    /// <summary>
    /// Null hides all three marks and the circle. The figure isn't read in that case, so
    /// HideObjects can call this before a figure exists.
    /// </summary>
    void ShowEmotion(Node? shown)
    {
        foreach (var mark in new[] { thinkEmotionContainer, trueEmotionContainer, falseEmotionContainer }) mark.Active = mark == shown;
        circleImageParts.Active = shown == thinkEmotionContainer;
        shown?.Position = skeletonCharacter!.Node.Position;
    }
}
