/*
 * Runs the guild battle top screen from the player's arrival to her taps. Enter waits for the
 * common scene and asks the repository for the top model; Show then fills the parts view, awaits
 * the event pictures, starts the transition in and ends with either the rank popup or the deck
 * change tutorial. Taps come back from the buttons through the handler interfaces and switch the
 * slots, open the rewards, visit a guild or play the film. The two halves share guildRank, which
 * Show sets and the reward popup reads.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.GvgEvent;
using Duzoru.Config;
using Duzoru.Controller.GvgBattleEvent;
using Duzoru.Data.GvgOutBattle;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.GvgOutBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.GvgOutBattle;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using Duzoru.View.GvgOutBattle;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgOutBattle;

/// <summary>Whom the guild meets today and how it went. It shows what was so when the player came in: nothing polls.</summary>
public sealed class GvgOutBattleTopController : GvgTopController, IGvgOutBattleTopEventHandler, IMovieEventHandler,
    IGvgBattleEventResultSwitchButtonEventHandler
{
    /// <summary>
    /// Names the face that the slots show, and also what the switch button will ask for next.
    /// </summary>
    public enum DisplayType { Detail = 0, Point = 1 }

    const string BattleTitle = "ギルドバトル";
    const string MovieQuestion = "ギルドバトルについての説明動画を見ますか？\n※動画は横向きに再生されます";

    static readonly Popup<GvgOutBattleRankPopupView.InitialData> RankPopup = new("GvgResultRankPopup");
    static readonly Popup<GvgBattleRewardPopupView.InitialData> RewardPopup = new("GvgRewardPopup");

    /// <summary>That of the player's own guild, whichever she has visited last. None without a guild.</summary>
    int guildRank = -1;

    [Authored] Node backgroundTemplate = null!;
    [Authored] GvgOutBattleTopDataPartsView gvgOutBattleContentParts = null!;
    [Authored] GvgBattleEventResultSwitchButton resultSwitchButton = null!;

    public override void PlayBgm() => PlayBgm(DefaultContainer.Resolve<ICommonBgmConfig>().BgmGvgResult);

    /// <summary>
    /// Going back is treated as a start of MyPage, so the scene the player came from plays no part.
    /// </summary>
    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.MyPage);

    /// <summary>
    /// This one name has its own opener in the tutorial manager; other names go to the base class
    /// together with their action.
    /// </summary>
    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == "MiniTutorialPopup") MiniTutorialManager.Instance?.ShowGvgPopup(null);
        else base.OnShowPopup(pagePopupName, action);
    }

    /// <summary>
    /// The button has to hold the opposite of what is now on view: after a tap for Point the slots
    /// show Point and the button holds Detail, so the next tap leads back.
    /// </summary>
    public void OnClickDisplaySwitch(DisplayType displayType)
    {
        gvgOutBattleContentParts.ChangeResultDisplay(displayType);
        resultSwitchButton.SetDisplayType(displayType == DisplayType.Detail ? DisplayType.Point : DisplayType.Detail);
    }

    /// <summary>
    /// The rank passed on is still -1 when the schedule was empty or its first battle had no own
    /// guild id above 0.
    /// </summary>
    public void OnShowRewardPopup()
    {
        var rewards = GvgRewardMstModelRepository.Instance;
        Open(RewardPopup,
            new(rewards.GetResultRewardGroupByRank(), rewards.GetDestructionReward(), rewards.GetParticipationReward(), guildRank));
    }

    public void OnTransitionSceneGuildTop(int guildDataId, bool isDeletedGuild) => this.VisitGuild(guildDataId, isDeletedGuild);

    /// <summary>
    /// Nothing happens until the player agrees. The belt stays up for as long as the film runs, and
    /// its end callback undoes both changes made here, the belt and the music.
    /// </summary>
    public void OnClickMovieButton(string moviePath) => OnShowConfirmPopup(MovieQuestion, () =>
    {
        CommonBelt.Instance?.Show();
        PlayFilm(moviePath, () =>
        {
            // Without an argument this brings back the screen's own music, which the track for the
            // film had replaced.
            PlayBgm();
            CommonBelt.Instance?.Hide();
        });
        // this film brings no sound of its own
        PlayBgm(new SoundPlayData("login/bgm_gvg", "bgm_gvg_001"));
    }, null, null);

    protected override void OnStarted() => Run(Enter());

    IEnumerator Enter()
    {
        // Started without a yield, so the background doesn't hold up the request below.
        Run(SetBackground(backgroundTemplate.Copy(), null));
        yield return Wait.Until(static () => IsLoadCommonScene);
        // A failed request and an empty answer both end in GiveUp, and Show isn't started then.
        GvgOutBattleTopModelRepository.Instance.GetGvgBattleTopModel(top => Run(Show(top)), GiveUp);
    }

    IEnumerator Show(GvgOutBattleTopModel top)
    {
        var view = gvgOutBattleContentParts;
        var pictures = GvgEventResultAssetLoader.Instance;
        var phase = top.CurrentGvgEventScheduleType;
        // The rank is taken over only if the first battle has an own guild id above 0. An empty
        // schedule doesn't match the pattern either, so guildRank then keeps its -1.
        if (top.GvgSchedule is [{ guildDataIdA: > 0 }, ..]) guildRank = top.Rank;
        view.Init(top);
        // The first tap will ask for Point. Nothing in this method sets the face of the slots, so
        // their nodes have to start out in Detail for that tap to change what is seen.
        resultSwitchButton.SetDisplayType(DisplayType.Point);
        // The header picture is needed during and after the event, the banner before and during
        // it. While the event runs both are loaded, one after the other; without an event neither
        // is.
        if (top.IsGvgEventNow || top.IsGvgEventAfter)
            yield return this.Await(
                pictures.LoadGvgEventResultHeaderSprite(top.GvgEventAssetBundleName, top.GvgEventMstId, view.SetEventHeaderImage));
        if (top.IsGvgEventBefore || top.IsGvgEventNow)
            yield return this.Await(pictures.LoadGvgEventResultEventBanner(top.GvgEventAssetBundleName, top.GvgEventMstId, phase,
                view.SetEventBannerImage));
        // Header and banner are turned on only after the loads above have been awaited, and the
        // transition in comes after that, so the screen doesn't slide in while they are still
        // pending.
        view.ChangeEventHeaderImage(phase, null);
        view.ChangeBannerEvent(phase, null);
        StartTransitionInAnimation();
        // Null when nothing has been stored yet, which differs from every id, so the first result
        // is told as well.
        var seen = Kvs.Instance.GetDataSync<GvgOutBattleBaseValue>()?.lastGvgDataId;
        // With 41 stored and 42 as the last battle the popup opens; with 42 stored it doesn't, and
        // the tutorial gets its turn. One visit starts only one of the two.
        if (top.SelfRank is { } places && seen != top.LastGvgDataId) yield return TellPlaces(top, places);
        else yield return ExplainDeckChange();
    }

    IEnumerator TellPlaces(GvgOutBattleTopModel top, SelfRankRecord places) =>
        JobModelRepository.Instance.GetByJobMstId(top.JobMstId, ring =>
        {
            Open(RankPopup, new(BattleTitle, top.LastBattleTerm, ring, top.JobExp, places));
            // Stored only once the ring has arrived and the popup has been opened. If the job
            // can't be fetched the old id stays, and the places are told on the next visit
            // instead.
            Kvs.Instance.SetData(new GvgOutBattleBaseValue { lastGvgDataId = top.LastGvgDataId });
            JobModelRepository.Instance.DeleteJobDataRecord();
        }, OnShowErrorPopup);

    /// <summary>
    /// Players below the configured level get no tutorial, and the visit ends here without a popup.
    /// </summary>
    Routine ExplainDeckChange() => UserModelRepository.Instance.GetUserDataFromCacheOrDownload(static user =>
    {
        if (user.CoachLevel >= LoadedConfig.DeckChangeUserLevel)
            MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.DeckChange, static () => { });
    }, OnShowErrorPopup);
}
