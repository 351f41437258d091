using System.Collections;
using Duzoru.Model.Tips;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Login;

// Something to read while much is loaded.
public sealed partial class LoginController
{
    /// <summary>Only then the gauge's pace can be told.</summary>
    const float Patience = 0.7f;

    /// <summary>What takes less isn't worth a page that would only flash up.</summary>
    const float ReadingTime = 3;

    Routine? tips;

    /// <summary>Of the present phase, if it goes on as it has begun.</summary>
    float SecondsLeft => PhaseSeconds * (LoadingGaugeMax - LoadingGaugeValue) / Math.Max(LoadingGaugeValue, 1);

    void ShowLoadingTips()
    {
        tips = Run(Steps());

        IEnumerator Steps()
        {
            yield return Wait.Until(() => PhaseSeconds > Patience && SecondsLeft > ReadingTime);
            if (LoadingTipsView.Instance is not { } view) yield break;
            loginParts.HidePoster();
            view.Show(TipsType.All);
            // the gauge stays in front of them
            loginParts.Node.MoveToFront();
        }
    }

    void HideLoadingTips(Action callback)
    {
        var isShown = tips is { Ended: true };
        tips?.Stop();
        loginParts.FadeOutLoading();
        if (isShown && LoadingTipsView.Instance is { } view) view.Hide(callback);
        else callback();
    }
}
