/*
 * Builds the stage list of one area and keeps its state. Begin starts loading the decks, waits for
 * the server's answer, and from it sets up the area, its difficulties and its event; once pictures
 * and decks are through, it fills the list and plays the transition. The answer stays in
 * getStageListRes, which the tap handlers and the later reward loading read again. For a key quest
 * a countdown runs beside all this, and isTimeOver tells the handlers when to refuse.
 */
using System.Collections;
using System.Globalization;
using Duzoru.AssetBundle;
using Duzoru.Controller.QuestBattle;
using Duzoru.Model.Banner;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Util;
using Duzoru.View.QuestMenu;
using Engine;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Config.TextColorConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

/// <summary>The stages of one area, the newest on top. One answer holds all its difficulties.</summary>
public sealed partial class QuestMenuStageSelectController : QuestMenuBaseController
{
    const string LimitTimeTextFormat = "あと {0}";

    /// <summary>
    /// Null until the server has answered. If it is still null after the request, Begin stops
    /// there.
    /// </summary>
    GetStageListRes getStageListRes = null!;
    QuestAreaMstModel areaMstData = null!;
    BannerDataModel? bannerDataModel;
    /// <summary>
    /// The upper limit for ChangeDifficulty, taken by ShowArea from the stages in the answer.
    /// </summary>
    QuestMapGroupLv hardest;
    /// <summary>
    /// Null for an area that no key has opened; such an area has no countdown and no time over.
    /// </summary>
    DateTime? keyEnd;
    /// <summary>
    /// 0 means no event: the event's buttons stay hidden and the background goes by the map.
    /// </summary>
    int questEventMstId;
    bool isEvent;

    [Authored] Image stageBackgroundImage = null!;
    [Authored] Text areaNameText = null!;
    [Authored] QuestMenuStageSelectScroller stageListScroll = null!;
    [Authored] TowerMedalButton towerMedalButton = null!;

    // of a key quest
    [Authored] Node limitTimeTextParts = null!;
    [Authored] Text limitTimeText = null!;

    // of an event
    [Authored] Node questEventButtonGroup = null!;
    [Authored] Text questEventDataText = null!;
    [Authored] Node eventDetailButton = null!;
    [Authored] Node[] rankingButtons = [];
    [Authored] Node eventNoneMessage = null!;
    [Authored] Text eventNoneMessageText = null!;

    public override bool IsAutoTransition => false;

    QuestEventMstModel? HeldEvent => QuestEventMstModelRepository.Instance.GetOne(questEventMstId);
    /// <summary>
    /// Fractions are cut off, so with 0.9 seconds left this is 0 and the time already counts as
    /// over. Without a keyEnd the difference is null and the result is int.MaxValue.
    /// </summary>
    int SecondsLeft => (int)((keyEnd - ServerTime.Now)?.TotalSeconds ?? int.MaxValue);
    bool isTimeOver => SecondsLeft < 1;

    /// <summary>After a quest the way back leads past its result, to where the area was chosen.</summary>
    protected override void GoBack()
    {
        SaveLastViewQuestMapValue();
        // Any other scene before this one is returned to through the history. Coming from a result
        // leads to the scene where the area was chosen, and with no scene before, to MyPage.
        if (SceneBefore is not (null or nameof(SceneType.QuestOutBattleResult)))
        {
            GoBackInHistory();
            return;
        }
        var chosenAt = isEvent ? SceneType.QuestMenuEventQuest : SceneType.QuestMenuWorldSelect;
        var instead = SceneBefore == null ? SceneType.MyPage : chosenAt;
        RemoveLastInitialData();
        OnTransitionSceneStart(instead);
    }

    /// <summary>
    /// The order matters: ShowArea reads the answer, ShowEvent reads what ShowArea has set, and the
    /// list is filled only after the pictures that are waited for.
    /// </summary>
    protected override IEnumerator Begin()
    {
        SetupVoice(userModel.FavoriteQiraMember1);
        // the list tells its stories only once, so a failure of the decks doesn't lead away from it: a tap asks for them again
        var decks = Run(Departure.LoadDecks(IsTutorial ? GiveUpOrRepeat : OnShowErrorPopup));
        yield return QuestOutBattleApi.GetStageList(initialData.questAreaMstId, answer => getStageListRes = answer, GiveUpOrRepeat);
        if (getStageListRes == null) yield break;

        // The event named by the answer wins; the one handed over by the scene before only fills
        // in when the answer has 0.
        questEventMstId = getStageListRes.questEventMstId != 0 ? getStageListRes.questEventMstId : initialData.questEventMstId;
        var map = ShowArea();
        ShowEvent();
        // The clear rewards are named before LoadSprite starts, and Begin waits for that load,
        // unlike the one in LoadLaterRewards.
        foreach (var stage in getStageListRes.stageList ?? []) DivisionRewardMstId(stage.clearRewardObjectType, stage.clearRewardObjectId);
        yield return this.Await(this.RunAll(LoadSprite(null),
            questEventMstId != 0 ? WorldPicture.Load(HeldEvent, ShowWorld) : WorldPicture.Load(map.MapGroup, ShowWorld)));
        // The decks have been loading since the start, so this waits only for what is left of it.
        yield return decks;
        // The tutorial can't go on without decks. Outside it the list appears all the same, and
        // Confirm loads them on a tap.
        if (IsTutorial && !Departure.HasDecks) yield break;

        UpdateDifficultyView();
        StartTransitionInAnimation();
        // Started without waiting, so the stories or the tutorial can begin meanwhile.
        Run(LoadLaterRewards());
        QuestBattleController.LoadResourcePreTransition(0);
        if (IsTutorial) yield return CheckTutorial();
        else yield return TellStories();
    }

    /// <summary>
    /// A difficulty of 0 means there is nothing to switch to. Otherwise the base takes its step,
    /// and a level beyond hardest goes round to Normal.
    /// </summary>
    protected override void ChangeDifficulty()
    {
        if (difficulty == 0) return;
        base.ChangeDifficulty();
        if (questMapGroupLv > hardest) SetLevel(QuestMapGroupLv.Normal);
    }

    QuestMapMstModel ShowArea()
    {
        var world = QuestModelRepository.Instance;
        areaMstData = world.GetAreaMstByQuestAreaMstId(initialData.questAreaMstId);
        areaNameText.Content = areaMstData.Name;
        var map = world.GetMapMstByQuestMapMstId(areaMstData.QuestMapMstId);
        isEvent = map.IsEvent;

        // The stage with the highest area id stands for the hardest difficulty, so harder areas
        // must have higher ids. With no stages the opened area itself decides.
        var deepestArea = getStageListRes.stageList?.MaxBy(static stage => stage.questAreaMstId)?.questAreaMstId;
        hardest = (QuestMapGroupLv)world.GetMapMstByQuestAreaMstId(deepestArea ?? areaMstData.QuestAreaMstId).MapGroupLv;
        // The list opens in the level of the area that was chosen, even where harder ones exist.
        SetLevel((QuestMapGroupLv)map.MapGroupLv);
        // Set before the panel is updated, and read by ChangeDifficulty, which then does nothing.
        if (hardest == QuestMapGroupLv.Normal) difficulty = 0;
        UpdateDifficultyPanel();
        // events have one difficulty, and need its place for their own things
        if (isEvent) difficultyPanelParts?.Node.Active = false;
        towerMedalButton.SetValue(areaMstData.QuestAreaMstId);

        keyEnd = OpenItemQuestListModelRepository.Instance.GetByQuestAreaMstId(areaMstData.QuestAreaMstId)?.EndDate;
        limitTimeTextParts.Active = keyEnd != null;
        if (keyEnd != null) Run(CountDown());
        return map;
    }

    void ShowEvent()
    {
        bannerDataModel = isEvent ? BannerDataModelRepository.Instance.GetByQuestAreaMstId(areaMstData.QuestAreaMstId) : null;
        eventDetailButton.Active = bannerDataModel != null;
        questEventButtonGroup.Active = questEventMstId != 0;
        questEventDataText.Content = HeldEvent?.EndTime.ToString("yyyy/MM/dd HH:mmまで", CultureInfo.InvariantCulture) ?? "";
        // The ranking buttons show only if the event has at least one ranking row.
        var isRanked = QuestRankingMstModelRepository.Instance.GetListByQuestEventMstId(questEventMstId).Count > 0;
        foreach (var button in rankingButtons) button.Active = isRanked;
    }

    /// <summary>Only the confirmation shows these, so the list doesn't wait for them.</summary>
    IEnumerator LoadLaterRewards()
    {
        foreach (var drop in getStageListRes.dropRewardList ?? []) DivisionRewardMstId(drop.objectType, drop.objectId);
        foreach (var cell in getStageListRes.stageRewardList ?? []) DivisionRewardMstId(cell.objectType, cell.objectId);
        // There is no yield in this method, so both loops have run before Run receives the loading
        // itself.
        return LoadSprite(null);
    }

    /// <summary>
    /// Without a picture the image is switched off, so no empty one is drawn.
    /// </summary>
    void ShowWorld(Sprite? world)
    {
        stageBackgroundImage.Sprite = world;
        stageBackgroundImage.Enabled = world != null;
    }

    IEnumerator CountDown()
    {
        while (true)
        {
            // Written before the check for the end, so the last text shows zero. Math.Max keeps a
            // key that ran out earlier from showing a negative time.
            limitTimeText.Content = LimitTimeTextFormat.Filled(QuestMenuMiscUtil.SecondToString(Math.Max(SecondsLeft, 0)));
            if (isTimeOver) break;
            yield return Wait.Seconds(1);
        }
        limitTimeText.Color = GetRgbColor(TextColor.Red);
    }
}
