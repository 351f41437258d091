/*
 * Runs the scene that lists the entries of one help category. Build fills the page, called by
 * Initialize with the category handed over, or by OnStarted with a usual one if Initialize hasn't
 * run; isDecided tells the two apart. A tap on an entry reaches OnHelpItemButtonClick, which opens
 * the text popup or, if the entry names a resource, asks and then plays the film.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Help;
using Duzoru.Model.Help;
using Duzoru.View.Common;
using Duzoru.View.Common.Transition;
using Duzoru.View.Help;
using Engine;
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Help;

/// <summary>The entries of one category: each opens its text, or plays its film.</summary>
public sealed class HelpSubController : BaseController, IHelpItemButtonEventHandler
{
    const int UsualCategory = 2;
    const string AskForFilm = "動画を見ますか？\n※動画は横向きに再生されます", FilmIsMissing = "動画が見つかりませんでした";
    const string FilmMusicSheet = "login/bgm_gvg", FilmMusic = "bgm_gvg_001";

    static readonly Popup<HelpItemPopupView.HelpItemPopupData> Entry = new(HelpItemPopupView.TemplateName);

    public sealed record HelpSubInitialData(HelpMstModel? selectedMainCategory) : BaseInitialData;

    bool isDecided;
    MovieParts? movieParts;

    [Authored] Text pageTitle = null!;
    [Authored] Node helpSubCategoryList = null!;
    [Authored] HelpItem helpItemTemplate = null!;
    [Authored] MovieParts moviePartsTemplate = null!;

    /// <summary>
    /// Missing data, or data of another type, becomes a null category, which leads back to the list
    /// of categories and not to the usual one. This has to run before OnStarted, or the list would
    /// be filled twice.
    /// </summary>
    public override void Initialize(BaseInitialData data) => Build((data as HelpSubInitialData)?.selectedMainCategory);

    public void OnHelpItemButtonClick(HelpMstModel helpMstModel)
    {
        if (helpMstModel.ResourceName is { Length: > 0 } film) OnShowConfirmPopup(AskForFilm, () => PlayFilm(film), null, null);
        else Open(Entry, new(helpMstModel));
    }

    public override void OnPressAndroidBackKey()
    {
        // While the film shows, the back key skips it and doesn't leave the scene.
        if (movieParts is { Node.Active: true }) movieParts.AllSkip();
        else base.OnPressAndroidBackKey();
    }

    protected override void OnStarted()
    {
        if (!isDecided) Build(HelpMstModelRepository.Instance.GetMainCategory(UsualCategory));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The player hangs below TransitionCanvas and not below this scene, so it has to be
        // destroyed by hand.
        if (movieParts.IsAlive()) movieParts.Node.Destroy();
    }

    void Build(HelpMstModel? category)
    {
        // Set for a null category too, or OnStarted would still fill the page while the scene is
        // being left.
        isDecided = true;
        if (category == null)
        {
            // or the way back from there would lead here again
            RemoveLastInitialData();
            OnTransitionSceneStart(SceneType.Help);
            return;
        }
        pageTitle.Content = category.Title ?? "";
        var entries = HelpMstModelRepository.Instance.GetSubCategoriesByMainCategoryId(category.MainCategoryId);
        helpItemTemplate.CopyFor(entries.OrderBy(static entry => entry.SubCategoryOrder), helpSubCategoryList);
    }

    void PlayFilm(string name)
    {
        // the name comes from the server: one that leads out of the folder doesn't exist
        if (!ResourceFileManager.Instance.IsExist(name))
        {
            OnShowOkPopup(FilmIsMissing, null, null);
            return;
        }
        // Copied at the first film and used again for later ones.
        var player = movieParts ??= moviePartsTemplate.Node.Copy(TransitionCanvas.Instance!.Node).Get<MovieParts>()!;
        var sounds = SoundManager.Instance!;
        player.Node.Active = true;
        CommonBelt.Instance?.Show();
        sounds.StopBgmAll();
        sounds.LoadCueSheet(FilmMusicSheet, isStreamingFiles: true);
        sounds.Play(FilmMusicSheet, FilmMusic);
        player.Play(ResourceFileManager.Instance.GetLocalPath(name), () =>
        {
            // Only hidden, so that movieParts can serve the next film.
            player.Node.Active = false;
            PlayBgm();
            CommonBelt.Instance?.Hide();
        });
    }
}
