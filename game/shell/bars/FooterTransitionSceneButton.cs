using Duzoru.EventHandler.Common;
using Engine;
using static Duzoru.Config.AppDefine;
using FooterButtonType = Duzoru.Controller.Common.BaseController.FooterButtonType;

namespace Duzoru.View.Common.Footer;

/// <summary>A tab of the footer. It is lit in its scene and those that belong to it, from which it leads back.</summary>
public sealed class FooterTransitionSceneButton : TransitionSceneButton
{
    [Authored] Node[] footerButtonTurnOnParts = [];
    [Authored] Node[] footerButtonTurnOffParts = [];

    [Authored(Optional = true)] public FooterButtonType FooterButtonType { get; private set; }

    /// <summary>A tap in the tab's own scene loads that again.</summary>
    public bool isReloadParentScene { get; set; }

    public void OnTransitionScene(string currentScene)
    {
        if (currentScene == SceneName) SwitchState(isInteractive: false, isChild: false);
        else SwitchState(isInteractive: !IsFooterActiveButtonScene(currentScene), isChild: true);
    }

    /// <param name="isInteractive">Plain instead of lit.</param>
    /// <param name="isChild">Can be pressed though it is lit.</param>
    public void SwitchState(bool isInteractive, bool isChild)
    {
        foreach (var part in footerButtonTurnOnParts) part.Active = !isInteractive;
        foreach (var part in footerButtonTurnOffParts) part.Active = isInteractive;
        SetFooterButtonInteractable(isInteractive || isChild);
    }

    public void SetFooterButtonInteractable(bool isInteractive) => Button.Interactable = isInteractive;

    public void GetFooterActiveButtonStatus(Action<FooterButtonType> callback)
    {
        if (footerButtonTurnOnParts.Any(static part => part.Active)) callback(FooterButtonType);
    }

    public override void Execute(ITransitionSceneStartEventHandler controller)
    {
        if (!Button.IsInteractable) return;
        if (World.Main?.Name != SceneName || isReloadParentScene) base.Execute(controller);
        FooterCanvas.Instance?.Light(this);
    }

    bool IsFooterActiveButtonScene(string childSceneName) => SceneName switch
    {
        nameof(SceneType.MyPage) => Holds<MyPageChildSceneType>(childSceneName),
        nameof(SceneType.QuestMenuTop) => Holds<QuestMenuTopChildSceneType>(childSceneName),
        nameof(SceneType.CardMenu) => Holds<CardMenuChildSceneType>(childSceneName),
        nameof(SceneType.GachaEvent) => Holds<GachaEventChildSceneType>(childSceneName),
        nameof(SceneType.LibraryMemberDetail) => Holds<MemberChildSceneType>(childSceneName),
        nameof(SceneType.AppMenu) => Holds<AppMenuChildSceneType>(childSceneName),
        _ => false,
    };
}
