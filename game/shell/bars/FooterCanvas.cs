using Engine;
using FooterButtonType = Duzoru.Controller.Common.BaseController.FooterButtonType;

namespace Duzoru.View.Common.Footer;

/// <summary>The places to go to at the foot of most screens, with marks on those where something waits.</summary>
public sealed class FooterCanvas : BarCanvas<FooterCanvas>
{
    // kept, since a tab may stand elsewhere for a while
    List<FooterTransitionSceneButton> footerTransitionSceneButtonList = [];

    /// <summary>The scene decides whether it lets the player go there.</summary>
    internal FooterTransitionSceneButton? Tapped { get; set; }

    [Authored] Node questBadgeImage = null!;
    [Authored] Node cardBadgeImage = null!;
    [Authored] Node chatBadgeImage = null!;
    [Authored] Node shopBadgeImage = null!;

    protected override void OnCreated() =>
        footerTransitionSceneButtonList = Node.FindAllDown<FooterTransitionSceneButton>(inactiveToo: true);

    /// <summary>Lights the tab that a scene belongs to.</summary>
    public void OnSceneTransition(string sceneName) => footerTransitionSceneButtonList.ForEach(tab => tab.OnTransitionScene(sceneName));

    /// <summary>The player goes there: if she tapped its tab, it is lit, and she may still choose another.</summary>
    internal void OnLeave(string sceneName)
    {
        if (Tapped?.SceneName != sceneName) return;
        footerTransitionSceneButtonList.ForEach(tab => tab.SwitchState(isInteractive: tab != Tapped, isChild: true));
    }

    /// <summary>Lights a tab in a scene that isn't known to belong to it.</summary>
    public void SetFooter(FooterButtonType current) =>
        footerTransitionSceneButtonList.ForEach(tab => tab.SwitchState(isInteractive: tab.FooterButtonType != current, isChild: false));

    public void SetFooterButtonInteractable(bool isInteractable) =>
        footerTransitionSceneButtonList.ForEach(tab => tab.SetFooterButtonInteractable(isInteractable));

    /// <summary>From now on a tap on the tab of the current scene loads it again.</summary>
    public void SetReloadParentScene() => footerTransitionSceneButtonList.ForEach(static tab => tab.isReloadParentScene = true);

    public void GetFooterActiveStatus(Action<FooterButtonType> callback) =>
        footerTransitionSceneButtonList.ForEach(tab => tab.GetFooterActiveButtonStatus(callback));

    public void SetQuestBadgeActive(bool active) => questBadgeImage.Active = active;
    public void SetCardBadgeActive(bool active) => cardBadgeImage.Active = active;
    public void SetChatBadgeActive(bool active) => chatBadgeImage.Active = active;
    public void SetShopBadgeActive(bool active) => shopBadgeImage.Active = active;
}
