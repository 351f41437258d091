namespace Duzoru.View.Common.Footer;

/// <summary>The places to go to at the foot of most screens.</summary>
public sealed class FooterCanvas : BarCanvas<FooterCanvas>
{
    /// <summary>Lights the tab that a scene belongs to.</summary>
    public void OnSceneTransition(string sceneName)
    {
        foreach (var tab in Node.FindAllDown<FooterTransitionSceneButton>()) tab.OnTransitionScene(sceneName);
    }
}
