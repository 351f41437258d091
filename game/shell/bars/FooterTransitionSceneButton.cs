using Duzoru.EventHandler.Common;
using Engine;
using static Duzoru.Config.AppDefine;
using FooterButtonType = Duzoru.Controller.Common.BaseController.FooterButtonType;

namespace Duzoru.View.Common.Footer;

/// <summary>A tab of the footer. It is lit in its scene and those that belong to it, from which it leads back.</summary>
public sealed class FooterTransitionSceneButton : TransitionSceneButton
{
    static readonly string[] tabScenes =
    [
        nameof(SceneType.MyPage), nameof(SceneType.QuestMenuTop), nameof(SceneType.CardMenu), nameof(SceneType.GachaEvent),
        nameof(SceneType.LibraryMemberDetail), nameof(SceneType.AppMenu),
    ];

    [Authored] Node[] footerButtonTurnOnParts = [];
    [Authored] Node[] footerButtonTurnOffParts = [];

    [Authored(Optional = true)] public FooterButtonType FooterButtonType { get; private set; }

    /// <summary>A tap in the tab's own scene loads that again.</summary>
    public bool isReloadParentScene { get; set; }

    public void OnTransitionScene(string currentScene)
    {
        if (currentScene == SceneName) SwitchState(isInteractive: false, isChild: false);
        else SwitchState(isInteractive: !IsFooterActiveButtonScene(currentScene, tabScenes.IndexOf(SceneName)), isChild: true);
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
        if (!Button.IsInteractable || (World.Main?.Name == SceneName && !isReloadParentScene)) return;
        FooterCanvas.Instance?.Tapped = this;
        base.Execute(controller);
    }

    /// <param name="sceneTypeID">The tab, counted from the left.</param>
    public static bool IsFooterActiveButtonScene(string childSceneName, int sceneTypeID) => sceneTypeID switch
    {
        0 => Holds<MyPageChildSceneType>(childSceneName),
        1 => Holds<QuestMenuTopChildSceneType>(childSceneName),
        2 => Holds<CardMenuChildSceneType>(childSceneName),
        3 => Holds<GachaEventChildSceneType>(childSceneName),
        4 => Holds<MemberChildSceneType>(childSceneName),
        5 => Holds<AppMenuChildSceneType>(childSceneName),
        _ => false,
    };
}
