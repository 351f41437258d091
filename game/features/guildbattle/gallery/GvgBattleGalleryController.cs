/*
 * Builds a guild battle's scenes around sample data and lays a panel of tabs and buttons over
 * them. Begin waits for the common scene and the sound, makes the pages and builds the first
 * stage. Build tears the last stage down, fills the battle data, loads HUD and stage and then sets
 * them up, with the panel hidden meanwhile. The added scenes are kept so that TearDown can unload
 * them, before the next build or on leaving.
 */
using System.Collections;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle;

/// <summary>The guild battle's stages and HUD without a server, with a button for all that they can show.</summary>
public sealed partial class GvgBattleGalleryController : BaseController, IGvgLoadingEventHandler
{
    /// <summary>
    /// In the order of AddPage. Add puts its buttons on the last one, so a page must be begun
    /// before its buttons.
    /// </summary>
    readonly List<Node> pages = [];

    /// <summary>
    /// The last three are templates. Their copies go under the panel, the tabs and the current
    /// page.
    /// </summary>
    [Authored] Node panel = null!, tabs = null!, page = null!, tab = null!, button = null!;

    /// <summary>
    /// The scenes that the last Build loaded, and so the ones that TearDown has to unload.
    /// </summary>
    Scene[] added = [];

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>
    /// These three need the scenes that Build loads, so they are of use only once it has got that
    /// far.
    /// </summary>
    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;
    static GvgBattlePlayManager Stage => GvgBattlePlayManager.Instance!;
    static GvgBattleMonitorContentsManager Monitor => GvgBattleMonitorContentsManager.Instance!;

    public void OnPlayCompleteGvgLoading()
    {
        Ui.HideGvgFirstTimeLoading();
        panel.Active = true;
    }

    /// <summary>
    /// The battle's scenes were added beside this one, so they are unloaded here before the gallery
    /// is left.
    /// </summary>
    public override void PreTransitionSceneAction() => TearDown();

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene && SoundManager.Instance!.IsReady);
        BackCanvas.Instance?.Add(null, null);
        SoundManager.Instance!.LoadCueSheet("login/se_gvg_common", isStreamingFiles: false);
        AddStages();
        AddNotices();
        AddSieges();
        AddCutins();
        Turn(pages[0]);
        yield return Build(SceneType.GvgBattleStage, GvgBattleEventType.Normal);
    }

    /// <summary>Stage and HUD anew, as a battle's first state builds them.</summary>
    IEnumerator Build(SceneType stage, GvgBattleEventType eventType)
    {
        // Hidden until the end, so that no tap starts a second build or reaches a stage that is
        // half made.
        panel.Active = false;
        TearDown();
        // Must follow TearDown, which clears the same data manager, and precede the reads of
        // OwnGuild and EnemyGuild below.
        GvgSampleBattle.Hold((int)eventType, ServerTime.Now);
        var before = World.Scenes.ToList();
        yield return Together.Await(done => OnAddSceneStart(nameof(SceneType.GvgBattleUI), done));
        yield return Together.Await(done => OnAddSceneStart(stage.ToString(), done));
        // Whatever was not there before the two loads belongs to this build. The gallery's own
        // scene and the common one are in the earlier list and so stay out.
        added = [.. World.Scenes.Except(before)];
        // Gives the new scenes a frame before their managers are used.
        yield return null;

        Ui.Node.Find("Main/View")!.Active = Ui.BattleChatTop.Node.Active = false;
        Ui.SetGuildNames(OwnGuild.GuildName, EnemyGuild.GuildName);
        Ui.UpdateHeader(false, false);
        Ui.InitHeaderStatueBrokenCommentPartsView();
        yield return this.RunAll(Stage.Init(static () => { }), Stage.CreateCharacterForStart(static () => { }));
        yield return Stage.SetupBackgroundForStart(null);
        Stage.SetupMemberPosition(OwnGuild.SiegeMode);
        Stage.HideGvgLoadingCover();
        Ui.HideGvgLoadingCover();
        Ui.EnabledSwipe();
        panel.Active = true;
    }

    void TearDown()
    {
        foreach (var scene in added) World.Unload(scene);
        // Emptied so that a second call, such as leaving after a rebuild, does not unload a scene
        // twice. On the first build the list is empty and nothing is unloaded.
        added = [];
        GvgBattleResourceCacheManager.Instance.Clear();
        GvgBattleDataManager.Instance.Clear();
    }

    /// <summary>Begins a page of buttons, with a tab that turns to it.</summary>
    void AddPage(string name, string title)
    {
        var next = page.Copy(panel);
        pages.Add(next);
        Label(tab.Copy(tabs), name, title, () => Turn(next));
    }

    void Add(string name, string title, Action act) => Label(button.Copy(pages[^1]), name, title, act);

    /// <summary>
    /// Shows one page and hides the rest, so it also sets the first state after all pages are made.
    /// </summary>
    void Turn(Node shown) => pages.ForEach(one => one.Active = one == shown);

    /// <summary>
    /// Tabs and buttons both go through here. A template needs a Button on its own node and a Text
    /// somewhere below, which may be inactive.
    /// </summary>
    static void Label(Node copy, string name, string title, Action act)
    {
        copy.Name = name;
        copy.Active = true;
        copy.FindDown<Text>(inactiveToo: true)!.Content = title;
        copy.Get<Button>()!.OnClick.Add(act);
    }
}
