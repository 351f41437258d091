using Duzoru.View.Common;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    public virtual void OnPressAndroidBackKey() => OnTransitionSceneBackStart();

    /// <summary>The key was pressed in a page of the web: the popup that holds it closes.</summary>
    public virtual void OnPressAndroidBackKeyInWebView()
    {
        if (EventMask.Instance?.IsLoading() == true || SceneName == nameof(SceneType.Login)) return;
        popupParts?.Popup?.Close();
    }
}
