using Duzoru.Controller.Common;
using Duzoru.Development.View;
using Duzoru.View.Common;
using Duzoru.View.WebView;
using Engine;
using LumoCommon;
using LumoCommon.Core.Common;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Manager.Common;

/// <summary>Brings the back key to whom it concerns: the popup on top, or the scene.</summary>
public sealed class AndroidBackKeyManager : SceneSingleton<AndroidBackKeyManager>
{
    /// <summary>A tutorial may run in these: they decide whether their popups may be closed.</summary>
    static readonly string[] tutorialScenes = Names(
        SceneType.Login, SceneType.DataDownload, SceneType.MyPage, SceneType.Mission, SceneType.GachaEvent, SceneType.GachaTimesResult,
        SceneType.QuestOutBattleResult, SceneType.QuestMenuTop, SceneType.QuestMenuWorldSelect, SceneType.QuestMenuStageSelect,
        SceneType.ChangeFavoriteMember, SceneType.CardMaterialSelection, SceneType.TutorialStory);

    static readonly string[] exceptionScenes = Names(SceneType.DeckCardSelect, SceneType.HomeCardsSelect);

    bool wasTaken;

    protected override void OnCreated()
    {
        if (Instance is { } first && first != this) Node.Destroy();
        else DontDestroyWrapper.DontDestroyOnLoad(Node);
    }

    protected override void OnFrame()
    {
        // the key that ends typing, or closes the console, does nothing else
        var ignored = wasTaken;
        wasTaken = World.Typing != null || DebugConsole.Current?.IsOpen == true;
        if (ignored || !World.Happened.Any(static input => input is KeyPressed { Key: "Escape", Repeated: false })) return;
        if (EventMask.Instance?.IsLoading() == true || BaseController.Instance is not { } controller) return;

        if (PopupList.Instance is not { Popup: { } popup } popups) controller.OnPressAndroidBackKey();
        // pressed twice, it shall not be answered twice
        else if (popups.IsClosing(popup)) return;
        else if (popup.Node.FindDown<WebViewParts>() is { } page) page.OnPressAndroidBackKey();
        // what ends at the title does so on every way out
        else if (BaseController.errorPopupSingleton) popup.OnClickAndroidBackKey();
        else if (DecidesItself(controller.Scene?.Name)) controller.OnPressAndroidBackKey();
        else popup.Close();
    }

    static bool DecidesItself(string? scene) => IsTutorialScene(scene) || IsQuestBattleScene(scene) || IsExceptionScene(scene);

    static bool IsTutorialScene(string? scene) => tutorialScenes.Contains(scene);
    static bool IsQuestBattleScene(string? scene) => scene == nameof(SceneType.QuestPlayBattleController);
    static bool IsExceptionScene(string? scene) => exceptionScenes.Contains(scene);

    static string[] Names(params SceneType[] scenes) => [.. scenes.Select(static scene => scene.ToString())];
}
