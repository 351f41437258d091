using Duzoru.Model.Tips;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Login;

// Something to read while much is loaded.
public sealed partial class LoginController
{
    void ShowLoadingTips()
    {
        if (LoadingTipsView.Instance is not { } view) return;
        loginParts.HidePoster();
        view.Show(TipsType.All);
        // the gauge stays in front of them
        loginParts.Node.MoveToFront();
    }

    void HideLoadingTips(Action callback)
    {
        loginParts.FadeOutLoading();
        if (LoadingTipsView.Instance is { } view) view.Hide(callback);
        else callback();
    }
}
