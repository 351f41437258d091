using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>Stands in for a scene that hasn't been made yet: tells its name, and leads to those that belong to it.</summary>
public sealed class UnbuiltController : BaseController
{
    const string Template = "Unbuilt";

    [Authored] Text title = null!;
    [Authored] Node links = null!;
    [Authored] Node link = null!;

    /// <summary>What a missing scene is made from.</summary>
    public static string? StandIn(string scene) => scene != Template && Enum.IsDefined(typeof(SceneType), scene) ? Template : null;

    public override void OnPressAndroidBackKey()
    {
        if (popupParts?.Popup is { } popup) popup.Close();
        else OnTransitionSceneBackStart();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        title.Content = SceneNames.Of(Scene!.Name) ?? Scene.Name;
        foreach (var scene in LinksOf(Scene.Name))
        {
            var row = link.Copy(links);
            row.Name = scene;
            row.Get<TransitionSceneButton>()!.SetSceneName(scene);
            row.Find("Title")!.Get<Text>()!.Content = SceneNames.Of(scene)!;
        }
    }

    /// <summary>The scenes of a tab; the menu's last entry leads to all that no tab leads to.</summary>
    static IEnumerable<string> LinksOf(string scene) => (scene switch
    {
        nameof(SceneType.MyPage) => Enum.GetNames<MyPageChildSceneType>(),
        nameof(SceneType.CardMenu) => Enum.GetNames<CardMenuChildSceneType>(),
        nameof(SceneType.GachaEvent) => Enum.GetNames<GachaEventChildSceneType>(),
        nameof(SceneType.AppMenu) => Enum.GetNames<AppMenuChildSceneType>(),
        nameof(SceneType.OtherMenu) => Enum.GetNames<SceneType>().Where(static name => !BelongsToTab(name)),
        _ => [],
    }).Where(static name => SceneNames.Of(name) != null);

    static bool BelongsToTab(string name) =>
        Holds<MyPageChildSceneType>(name) || Holds<QuestMenuTopChildSceneType>(name) || Holds<CardMenuChildSceneType>(name)
        || Holds<GachaEventChildSceneType>(name) || Holds<AppMenuChildSceneType>(name);
}
