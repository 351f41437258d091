using Duzoru.Config;
using Duzoru.Config.Common;
using Duzoru.View.Common;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

/// <summary>What both ways of writing share: the check before a post, and the question before a draft is left.</summary>
public abstract class BbsPostController : BbsSceneController
{
    /// <summary>From the tap until the post is refused; one that succeeds leaves the scene. So one tap counts.</summary>
    protected bool onProcess;

    /// <summary>Where going back leads.</summary>
    protected abstract SceneType Origin { get; }

    public abstract bool IsEditing();

    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName == Origin.ToString()) GoToOrigin();
        else base.OnTransitionSceneStart(sceneName);
    }

    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(Origin);

    protected abstract void GoToOrigin();

    protected override void BeforeLeaving(Action leave)
    {
        if (IsEditing() && !onProcess) OnShowConfirmPopup(CommonMessageConfig.AskToDiscard, leave, null, null);
        else leave();
    }

    protected void Post(string[] texts, Action send)
    {
        if (onProcess) return;
        if (texts.Any(string.IsNullOrWhiteSpace))
        {
            OnShowOkPopup(CommonMessageConfig.SpaceErrorMessage, null, null);
            return;
        }
        onProcess = true;
        JudgeFrom(0);

        void JudgeFrom(int next)
        {
            if (next == texts.Length) send();
            else TypedText.Check(texts[next], () => JudgeFrom(next + 1), () => onProcess = false);
        }
    }

    /// <summary>The text stays in its field.</summary>
    protected void OnRefused(IEnumerable<NubboResError> errors)
    {
        onProcess = false;
        OnShowErrorPopup(errors);
    }
}
