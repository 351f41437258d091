/*
 * Lets the player choose a map by turning pages, and an area from the list below. Begin asks for
 * the open maps, builds a page for each and fills the list; from then on a turned page or another
 * difficulty refills it through UpdateDifficultyView. normalMapIndex says which page is on show,
 * tmpMapGroupLv which level the player wants, and questMapGroupLv which level the page really
 * shows. A tap on an area stores the place for the next visit, locks the list and leaves the
 * scene.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Quest;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Manager.Tutorial.TutorialManager;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

/// <summary>The maps of the story as pages, and below them the areas of the one on show, in the chosen difficulty.</summary>
public sealed partial class QuestMenuWorldSelectController : QuestMenuBaseController, IQuestMenuWorldSelectEventHandler
{
    /// <summary>
    /// Rows are named by their place from the top, so the fourth is "003ButtonAreaSelectParts".
    /// </summary>
    const string SelectPartsNameFormat = "{0:d3}ButtonAreaSelectParts";
    const int GuideGroup = 2;

    OpenMaps maps = null!;
    ListEntrance areaList = null!;

    /// <summary>The level that the player chose last. Each page shows it as far as its map has it.</summary>
    QuestMapGroupLv tmpMapGroupLv;

    /// <summary>
    /// Can be one past the last map, on the page for what is still to come; PageMap is null there.
    /// </summary>
    int normalMapIndex;
    /// <summary>
    /// Set by the first tap on an area and not taken back here, since the scene is being left. It
    /// stops further taps and refills during the fade.
    /// </summary>
    bool isAreaSelectLock;

    [Authored] QuestMenuMapSelectPanelParts questMenuMapSelectPanelParts = null!;
    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] ScrollSnapPager scrollSnapPager = null!;
    [Authored] QuestMenuAreaSelectButton areaSelectButtonParts = null!;
    [Authored] Node commingSoonParts = null!;
    [Authored] ScrollView worldListScrollView = null!;
    [Authored] Node worldListScrollViewLock = null!;
    [Authored] Image worldImage = null!;

    public override bool IsAutoTransition => false;

    /// <summary>Nothing on the last page, which promises more.</summary>
    QuestMapMstModel? PageMap => maps.Pages.ElementAtOrDefault(normalMapIndex);

    public void OnSelectAreaSelectButton(int questAreaMstId)
    {
        if (isAreaSelectLock || PageMap is not { } page) return;
        isAreaSelectLock = worldListScrollViewLock.Active = true;
        // The id is that of the map in the shown difficulty, not of the page's own map. Begin
        // hands it to FirstPage, so a return opens the same page.
        lastViewAreaMapValue.lastViewQuestMapMstId = maps.Variant(page, questMapGroupLv).QuestMapMstId;
        lastViewAreaMapValue.mapGroupLv = (int)questMapGroupLv;
        SaveLastViewQuestMapValue();
        // The scene changes only when the rows have faded out.
        worldListScrollView.ElementsFadeOut(() => GoTo(NextSceneName, new InitialData(questAreaMstId)));
    }

    /// <summary>For the arrows beside the pages.</summary>
    public void Turn(int by)
    {
        if (by > 0) scrollSnapPager.Next();
        else scrollSnapPager.Prev();
        // The arrows don't end a drag, so the turn has to be reported here.
        OnPageTurned();
    }

    protected override void GoBack() => OnTransitionSceneStart(SceneType.QuestMenuTop);

    protected override IEnumerator Begin()
    {
        GetAreaMapRes? answer = null;
        yield return QuestOutBattleApi.GetAreaMap(told => answer = told, GiveUpOrRepeat);
        if (answer == null) yield break;

        maps = new(answer);
        areaList = new(worldListScrollView);
        // Both this and normalMapIndex have to be set before the pages and the list are built,
        // which read them.
        tmpMapGroupLv = questMapGroupLv;
        normalMapIndex = maps.FirstPage(lastViewAreaMapValue.lastViewQuestMapMstId);
        yield return BuildPages();
        StartTransitionInAnimation();
        UpdateDifficultyView();
        Announce(answer.effectList ?? new());
        if (tutorialType != TutorialType.QuestPlay1) yield break;
        // The lock opens when the refill is done; only then is there a first row to point at.
        yield return Wait.Until(() => !worldListScrollViewLock.Active);
        yield return Guide(GuideGroup, worldListScrollView.Content.Children.FirstOrDefault());
    }

    /// <summary>
    /// Steps within what the page's map has and goes round to Normal beyond it. Only here does a
    /// page's level become the player's choice.
    /// </summary>
    protected override void ChangeDifficulty()
    {
        if (PageMap is not { } page) return;
        base.ChangeDifficulty();
        if (questMapGroupLv > maps.Hardest(page)) SetLevel(QuestMapGroupLv.Normal);
        tmpMapGroupLv = questMapGroupLv;
    }

    protected override void UpdateDifficultyView()
    {
        if (isAreaSelectLock) return;
        // This settles the level first, because SetupAreaList picks the map's variant by it.
        UpdateAreaData();
        // Locked until the refill reports its end, so that rows being exchanged can't be scrolled
        // or tapped.
        worldListScrollViewLock.Active = true;
        areaList.Refill(SetupAreaList, () => worldListScrollViewLock.Active = false);
    }

    IEnumerator BuildPages()
    {
        var pictures = QuestMenuPartsAssetLoader.Instance;
        // ConvertAll calls AddPage for each map at once, so the pages stand in the order of the
        // maps, whichever picture comes first.
        List<IEnumerator> monitors = maps.Pages.ConvertAll(map =>
            AddPage(map.Name, maps.Progress(map), show => pictures.LoadQuestWorldMonitor(map.MapGroup, show)));
        if (maps.IsMoreToCome) monitors.Add(AddPage("", null, show => pictures.LoadQuestCommonMonitor(1, show)));
        yield return this.Await(monitors.GetEnumerator());

        // Counted after all pages are added, the one for more to come included, and before the
        // index is set.
        scrollSnapSelector.HorizontalPages = scrollSnapSelector.Content.Children.Count;
        scrollSnapSelector.UpdateParPage();
        scrollSnapSelector.SetHorizontalIndex(normalMapIndex);
        scrollSnapSelector.onDragEndDelegate += OnPageTurned;
        PlayFlickOn(scrollSnapSelector);
        scrollSnapPager.UpdatePager();

        // Not an iterator: the page is copied and named at once, and only the loading of its
        // picture is returned. When that arrives, the same data is set again with it.
        IEnumerator AddPage(string name, List<int>? progress, Func<Action<Sprite?>, IEnumerator> load)
        {
            var page = questMenuMapSelectPanelParts.Node.Copy(scrollSnapSelector.Content).Get<QuestMenuMapSelectPanelParts>()!;
            page.SetData(null, name, progress);
            return load(monitor => page.SetData(monitor, name, progress));
        }
    }

    void OnPageTurned()
    {
        // A drag that falls back to the same page changes nothing, so the list isn't refilled.
        if (normalMapIndex == scrollSnapSelector.HIndex) return;
        normalMapIndex = scrollSnapSelector.HIndex;
        UpdateDifficultyView();
    }

    void UpdateAreaData()
    {
        if (PageMap is not { } page) return;
        var hardest = maps.Hardest(page);
        // The lower of the two levels is shown. If the player wants level 3 and the map ends at 2,
        // it shows 2; tmpMapGroupLv stays 3, so a later page that has 3 shows it again.
        SetLevel(tmpMapGroupLv < hardest ? tmpMapGroupLv : hardest);
        if (hardest == QuestMapGroupLv.Normal) difficulty = 0;
        UpdateDifficultyPanel();
        Run(WorldPicture.Load(page.MapGroup, world =>
        {
            // The page may have been turned while the picture was loading; a late one must not
            // cover the new page's.
            if (PageMap == page) (worldImage.Sprite, worldImage.Enabled) = (world, world != null);
        }));
    }

    /// <summary>The newest area first.</summary>
    void SetupAreaList()
    {
        areaList.Clear();
        if (PageMap is not { } page)
        {
            commingSoonParts.Copy(worldListScrollView.Content);
            return;
        }
        var map = maps.Variant(page, questMapGroupLv);
        // Reversed before it is numbered, so index 0 belongs to the newest area.
        foreach (var (index, area) in maps.Areas(map).Reverse().Index())
        {
            var row = areaList.Add(areaSelectButtonParts, SelectPartsNameFormat.Filled(index));
            row.Setup(map, QuestModelRepository.Instance.GetAreaMstByQuestAreaMstId(area.questAreaMstId), area);
        }
    }
}
