using Duzoru.Controller.Common;
using Duzoru.EventHandler.Home;
using Duzoru.Net.Http.GvgBattle;

namespace Duzoru.Controller.Home;

/// <summary>A plain hall with two doors, from before the stage was built.</summary>
public sealed class HomeController : BaseController, IHomeEventHandler
{
    const string GuildBattleScene = "GvgPlayBattleLogic";

    /// <summary>The battle counts on its records being there.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName == GuildBattleScene) GvgBattleApi.GetInfo(_ => base.OnTransitionSceneStart(sceneName), OnShowErrorPopup);
        else base.OnTransitionSceneStart(sceneName);
    }
}
