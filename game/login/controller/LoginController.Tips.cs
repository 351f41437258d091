using System.Collections;
using Duzoru.Model.Tips;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Login;

// Something to read while much is loaded.
public sealed partial class LoginController
{
    /// <summary>What is over in a moment doesn't let them flash up.</summary>
    const float Patience = 0.7f;

    Routine? tips;

    void ShowLoadingTips()
    {
        tips = Run(Steps());

        IEnumerator Steps()
        {
            yield return Wait.Seconds(Patience);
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
