using Duzoru.EventHandler.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Common.Footer;

/// <summary>A tab of the footer. It is lit in its scene and those that belong to it, from which it leads back.</summary>
public sealed class FooterTransitionSceneButton : TransitionSceneButton
{
    [Authored] Node[] footerButtonTurnOnParts = [];
    [Authored] Node[] footerButtonTurnOffParts = [];

    public void OnTransitionScene(string currentScene)
    {
        if (currentScene == SceneName) SwitchState(isInteractive: false, isChild: false);
        else SwitchState(isInteractive: !HasChild(currentScene), isChild: true);
    }

    public void SwitchState(bool isInteractive, bool isChild)
    {
        foreach (var part in footerButtonTurnOnParts) part.Active = !isInteractive;
        foreach (var part in footerButtonTurnOffParts) part.Active = isInteractive;
        Button.Interactable = isInteractive || isChild;
    }

    public override void Execute(ITransitionSceneStartEventHandler controller)
    {
        base.Execute(controller);
        foreach (var tab in Node.Parent!.FindAllDown<FooterTransitionSceneButton>()) tab.SwitchState(isInteractive: tab != this, isChild: true);
    }

    bool HasChild(string scene) => SceneName switch
    {
        nameof(SceneType.MyPage) => Holds<MyPageChildSceneType>(scene),
        nameof(SceneType.QuestMenuTop) => Holds<QuestMenuTopChildSceneType>(scene),
        nameof(SceneType.CardMenu) => Holds<CardMenuChildSceneType>(scene),
        nameof(SceneType.GachaEvent) => Holds<GachaEventChildSceneType>(scene),
        nameof(SceneType.LibraryMemberDetail) => Holds<MemberChildSceneType>(scene),
        nameof(SceneType.AppMenu) => Holds<AppMenuChildSceneType>(scene),
        _ => false,
    };
}
