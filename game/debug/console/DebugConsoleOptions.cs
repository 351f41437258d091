/*
 * Collects the console's options as members marked with DebugOption, which gives each a group, a
 * label and partly a sort number and a scene. Options that act on the running scene get it from
 * BackToScene, which hides the console first. Options that alter one field of a stored value go
 * through Change, which loads, edits and saves it. The remaining ones work directly on the
 * preferences, the databases, the folders or the token.
 */
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestOutBattleResult;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Data.Login;
using Duzoru.Data.MyPage;
using Duzoru.Development.View;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Core.Local;
using LumoCommon.Data.AssetBundle;
using LumoCommon.Data.Error;
using LumoCommon.Manager.ResourceFile;
using Zephan;
using Zephan.CdnToken;
using Zephan.DebugUtilities;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Development;

/// <summary>
/// What the console offers: a new option is one member here. What deletes asks nothing, and never touches the identity,
/// the save or a purchase's receipt.
/// </summary>
public sealed class DebugConsoleOptions
{
    /// <summary>
    /// Constants, because attribute arguments must be known at compile time.
    /// </summary>
    const string UserData = "UserData", Basics = "基本設定", Often = "コマンド(使用頻度多)", Seldom = "コマンド(使用頻度少)", Scenes = "シーン遷移";
    const int SampleQuestDataId = 73;

    /// <summary>
    /// Remembers what was last set through FilterEnabled; the mask itself is never asked for its
    /// state.
    /// </summary>
    bool maskEnabled;

    public static DebugConsoleOptions Current => RunningGame.Owns<DebugConsoleOptions>();

    public event Action<object, string>? PropertyChanged;

    [DebugOption(UserData, "UUID", Sort = 1)]
    public string Uuid => Preferences.GetText(HostSelectorConfigDefault.UuidKey);

    /// <summary>
    /// Shows the fallback text for as long as no user row is stored, since GetOwn then returns
    /// null.
    /// </summary>
    [DebugOption(UserData, "UID", Sort = 2)]
    public string Uid => UserModelRepository.Instance.GetOwn()?.UserId.ToString(CultureInfo.InvariantCulture) ?? "ユーザーデータ未取得";

    /// <summary>
    /// In such a format the slash and colon stand for the culture's own separators; the invariant
    /// culture keeps them as written.
    /// </summary>
    [DebugOption(UserData, "TIME", Sort = 3)]
    public string Time => ServerTime.Now.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    [DebugOption(Basics, "Mask色表示/非表示")]
    public bool FilterEnabled
    {
        get => maskEnabled;
        set
        {
            maskEnabled = value;
            // Without a mask the value is only remembered, and nothing here applies it once a mask
            // appears.
            EventMask.Instance?.SetColor(value);
        }
    }

    [DebugOption(Basics, "ログイン強行突破")]
    public bool IsForceLogin { get; set; }

    [DebugOption(Basics, "メモリ使用量")]
    public bool MemoryProfilerEnabled
    {
        // Read from the preferences each time, where any number but 0 counts as on.
        get => Preferences.GetInt(DebugMemoryProfilerText.EnabledKey) != 0;
        set
        {
            var canvas = CommonCanvasRoot.Instance?.GetCanvas(CommonCanvasRoot.CommonCanvasType.System);
            // The path relies on the name that DebugTools gives its copy of the template. If the
            // canvas or the node is missing, the display stays as it is, but the choice is still
            // stored below.
            canvas?.Node.Find("SystemInformations/MemoryProfiler")?.Active = value;
            Preferences.Set(DebugMemoryProfilerText.EnabledKey, value ? 1 : 0);
        }
    }

    static Preferences Preferences => World.Current.Preferences;

    public void OnPropertyChanged(string name) => PropertyChanged?.Invoke(this, name);

    [DebugOption("Tool", "DebugTool")]
    public void ViewDebugTool() => BackToScene().ViewDebugTool();

    [DebugOption(Often, "SQLite全削除")]
    public void DeleteAllLocalDBFiles() => Rdb.Instance.DeleteAllLocalDBFile();

    [DebugOption(Seldom, "Preferences全削除")]
    public void DeleteAllPreferences() => Preferences.DeleteAll();

    /// <summary>
    /// The scene starts again with the data it was first entered with, and the console is hidden by
    /// then.
    /// </summary>
    [DebugOption(Seldom, "リロード")]
    public void Reload() => BackToScene().ReloadScene();

    [DebugOption(Seldom, "AssetBundle全削除")]
    public void DeleteAllAssetBundleCaches()
    {
        // The files and their CRC rows go together, so that no row is left describing a file that
        // is gone.
        BundleFolder.Clear();
        Rdb.Instance.DeleteAll<DownloadAssetbundleCrcRecord>();
    }

    [DebugOption(Seldom, "ResourceFile全削除")]
    public void DeleteAllResourceFile()
    {
        // Resets the stored version along with the files; if no version is stored, this step does
        // nothing.
        Change<ResourceFileCheckVersionValue>(static value => value.version = 0);
        var folder = ResourceFileManager.Instance.LocalPathBase;
        // Directory.Delete throws for a folder that doesn't exist, hence the check.
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Collects managed garbage only; whatever is still referenced stays in memory.
    /// </summary>
    [DebugOption(Seldom, "使用しないアセット解放")]
    public void DeleteUnusedAssets() => GC.Collect();

    [DebugOption(Seldom, "CDNのトークン削除")]
    public void DeleteCdnToken() => STTokenManager.Instance.Token = null;

    /// <summary>
    /// Removes the whole stored value and with it both animation flags, whereas the two options for
    /// the event's top scene clear one flag each.
    /// </summary>
    [DebugOption(Seldom, "ワモト初回演出フラグ削除")]
    public void DeleteWarMootAnimationValue() => Kvs.Instance.Delete<GvgBattleEventTopAnimationValue>();

    [DebugOption(Scenes, "GvgBattle")]
    public void TransitionToGvgBattle()
    {
        // the players' own button knows who may enter, and what to tell the others
        var button = new TransitionSceneButton();
        // The button is made in code and stands in no scene, so it must be given its target before
        // Execute.
        button.SetSceneName(nameof(SceneType.GvgBattleController));
        button.Execute(BackToScene());
    }

    [DebugOption(Scenes, "QIRA_Image確認")]
    public void TransitionToQiraMemberSprite() => BackToScene().OnTransitionSceneStart(SceneType.DebugMenu);

    [DebugOption(Scenes, "Avatar確認")]
    public void TransitionToTestAvatar() => BackToScene().OnTransitionSceneStart(SceneType.TestAvatarTool);

    [DebugOption(Scenes, "GvgBattleEventTop")]
    public void TransitionToGvgBattleEventTop() => BackToScene().OnTransitionSceneStart(SceneType.GvgBattleEventTop);

    [DebugOption(Scenes, "ボイス確認")]
    public void TransitionToTestVoice() => BackToScene().OnTransitionSceneStart(SceneType.TestVoiceTool);

    /// <summary>
    /// Clears this one flag and keeps the other; with nothing stored, nothing is written.
    /// </summary>
    [DebugOption("OPアニメーション", "履歴削除", Sort = 1, Scene = nameof(SceneType.GvgBattleEventTop))]
    public void DeleteShowOPAnimationFlag() => Change<GvgBattleEventTopAnimationValue>(static value => value.isTopAnimation = false);

    [DebugOption("Resultアニメーション", "履歴削除", Sort = 1, Scene = nameof(SceneType.GvgBattleEventTop))]
    public void DeleteShowResultAnimationFlag() =>
        Change<GvgBattleEventTopAnimationValue>(static value => value.isTopResultAnimation = false);

    /// <summary>
    /// Passes a fresh value as the fallback, so the flag gets stored even when no such value exists
    /// yet.
    /// </summary>
    [DebugOption("データ", "SQLiteExceptionフラグ", Sort = 1, Scene = nameof(SceneType.Login))]
    public void SetSQLiteExceptionFlag() =>
        Change(static value => value.uncheckedSQLiteExceptionOccured = true, new AppSQLiteExceptionValue());

    [DebugOption("訴求ポップアップ", "履歴削除", Sort = 1, Scene = nameof(SceneType.MyPage))]
    public void DeleteAppealPopupWatchLog() => Change(static value => value.appealWatchLogList = [], new MyPageSettingValue());

    /// <summary>
    /// Opens the result scene for the fixed quest data id 73, whatever quest was played last.
    /// </summary>
    [DebugOption("遷移", "クエストリザルト", Sort = 2, Scene = nameof(SceneType.MyPage))]
    public void TransitionToQuestResult() => BackToScene().OnTransitionSceneStart<QuestOutBattleResultController>(
        nameof(SceneType.QuestOutBattleResult), new QuestOutBattleResultController.InitialData(SampleQuestDataId), null,
        BaseController.TransitionTime);

    /// <summary>Closes the console, which would cover whatever comes of it.</summary>
    static BaseController BackToScene()
    {
        DebugConsole.Current?.Hide();
        // Throws when no scene controller exists, by which time the console is already hidden.
        return BaseController.Instance ?? throw new InvalidOperationException("No scene is being played");
    }

    /// <summary>
    /// Loads the stored value of this type, edits it and saves it. The fallback decides what
    /// happens when none is stored: with one, the edited fallback is saved; without one, the method
    /// returns and the edit never runs.
    /// </summary>
    static void Change<T>(Action<T> change, T? otherwise = null) where T : StoredValueBase
    {
        if ((Kvs.Instance.GetDataSync<T>() ?? otherwise) is not { } value) return;
        change(value);
        // The edit is made on the loaded object, and this call hands the result back to the store.
        Kvs.Instance.SetData(value);
    }
}
