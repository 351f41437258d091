using Duzoru.Config;
using Duzoru.Controller.Common;
using Engine;

/// <summary>For a button that leads to a scene by its number.</summary>
public sealed class Navigator : Component
{
    public void NavigateTo(int level) => BaseController.Instance?.OnTransitionSceneStart((AppDefine.SceneType)level);
}
