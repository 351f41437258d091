using System.Collections;
using Duzoru.Config;
using Duzoru.Development.View;
using Duzoru.Net.Http.GvgBattle;
using Engine;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Development.Controller;

/// <summary>The launch pad: a button for each tool, gallery and tab of the footer, and one for the guild battle.</summary>
public sealed class TopController : DebugSceneController
{
    const string GuildBattle = nameof(SceneType.GvgBattleController);

    [Authored] ScrollView scrollObj = null!;
    [Authored] Node heading = null!, row = null!;
    [Authored] string[] gameScenes = [];

    public override void OnTransitionSceneStart(string sceneName) => WhenKnown(sceneName, () => base.OnTransitionSceneStart(sceneName));

    public override void OnTransitionSceneStart<T>(string sceneName, BaseInitialData? data, Action? callback, float time) =>
        WhenKnown(sceneName, () => base.OnTransitionSceneStart<T>(sceneName, data, callback, time));

    protected override IEnumerator Begin()
    {
        List("ツール", DebugScenes.Tools);
        List("ゲーム", gameScenes);
        List("ギャラリー", Galleries());
        scrollObj.Node.Active = true;
        PlayBgm(DefaultContainer.Resolve<ICommonBgmConfig>().BgmCommon);
        yield break;
    }

    /// <summary>The battle begins with what the server has told of it, whether or not the player may take part.</summary>
    void WhenKnown(string sceneName, Action leave)
    {
        if (sceneName == GuildBattle) GvgBattleApi.GetInfo(_ => leave(), OnShowErrorPopup);
        else leave();
    }

    /// <summary>Found by the end of their names, so that a new one needn't be listed anywhere.</summary>
    IEnumerable<string> Galleries() => ((World.Files as ContentFiles)?.ScenePaths.Keys ?? [])
        .Where(static scene => scene.EndsWith("Gallery", StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    void List(string title, IEnumerable<string> scenes)
    {
        heading.Copy(scrollObj.Content).Get<Text>()!.Content = title;
        foreach (var scene in scenes)
        {
            var added = row.Copy(scrollObj.Content);
            added.Name = added.Find("Title")!.Get<Text>()!.Content = scene;
            added.Get<TestTransitionSceneButton>()!.SetSceneName(scene);
        }
    }
}
