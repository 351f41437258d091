using System.Collections;
using Duzoru.Config.Job;
using Duzoru.Config.Shop;
using Duzoru.Controller.Common;
using Duzoru.ControllerExtension.PresentBox;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Duzoru.Data.Shop;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Costume;
using Duzoru.EventHandler.MyPage;
using Duzoru.Manager.Common;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.MyPage;
using Duzoru.Model.User;
using Duzoru.Net.Http.MyPage;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.Common.Header;
using Duzoru.View.MyPage;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using Zephan.Http;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.MyPage;

/// <summary>
/// The player's home, where all ways begin. This file is her way in; bonuses, notices, the screen, the favourite's talk and the
/// carousel each have one beside it.
/// </summary>
public sealed partial class MyPageController
    : BaseController, IMyPageEventHandler, ICommonBannerEventHandler, ILoginBonusEventHandler, IHideCostumePopupEventHandler
{
    public sealed record InitialData(bool transitionFromLogin = false, bool transitionFromGvgInitialError = false,
        bool transitionFromQuestInitialError = false) : BaseInitialData;

    public const string NOT_GVG_TRANSITION_BY_NOT_GUILD_MEMBER = "ギルドに加入するとギルドバトルに\n参加することができます";
    public const string NOT_GVG_TRANSITION_BY_NOT_GVG_ACTIVE = "ギルドに加入した当日は\nギルドバトルに参加できません\n翌日までお待ちください";

    const string TitleSounds = "buildin";

    [Authored] PresentBoxControllerExtention presentBoxControllerExtention = null!;
    [Authored] MyPageMainView mainView = null!;

    MyPageApi.GetMyPageInfoRes mypageRes = null!;
    UserModel userModel = null!;
    TutorialType tutorialType = TutorialType.Undefined;
    bool isShowAnnounce, isShowGuildRemind, isHideLoading;

    /// <summary>Until the screen answers taps.</summary>
    public bool IsEntering { get; private set; } = true;

    public bool IsTutorial => tutorialType is not (TutorialType.Finish or TutorialType.Undefined);

    public override void Initialize(BaseInitialData data)
    {
        var given = data as InitialData;
        isShowAnnounce = isShowGuildRemind = given is { transitionFromLogin: true };
        if (given != null) isHideLoading = given.transitionFromGvgInitialError || given.transitionFromQuestInitialError;
    }

    /// <summary>The screen that the player comes from may have put the bars away.</summary>
    public void OnSceneUnload(Scene scene)
    {
        World.Unloaded -= OnSceneUnload;
        if (IsLoadCommonScene) FadeBars(isShown: true);
    }

    // that screen goes before this one starts
    protected override void OnCreated()
    {
        base.OnCreated();
        World.Unloaded += OnSceneUnload;
    }

    protected override void OnStarted() => Run(Enter());

    protected override void OnDestroyed()
    {
        World.Unloaded -= OnSceneUnload;
        base.OnDestroyed();
    }

    protected override void OnRoutineFailed()
    {
        IsEntering = false;
        base.OnRoutineFailed();
    }

    /// <summary>Every popup lowers the mask when it has gone. Raised again in that very frame, it leaves no gap for a tap.</summary>
    protected override void OnLateFrame()
    {
        if (IsEntering && IsLoadCommonScene && popupParts?.Popup == null) EventMask.Instance?.Show(MaskType.Scene);
    }

    IEnumerator Enter()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        UnloadTitleSounds();
        // before anything can fail: nothing could be read or answered beneath it
        if (isHideLoading) LoadingScreenView.Instance?.Hide(null);
        // taken before it is asked: the answer may come after midnight
        var day = ServerTime.Now.Date;
        yield return Insist<MyPageApi.GetMyPageInfoRes>(MyPageApi.GetMyPageInfo, answer => mypageRes = answer);
        yield return Insist<UserModel>(
            static (found, failed) => UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found, failed), user => userModel = user);
        yield return Prepare();
        yield return Insist<TutorialType>(
            static (found, failed) => TutorialManager.Instance!.AsyncGetNowTutorial(found, () => failed([])), step => tutorialType = step);
        if (IsLesson)
        {
            Run(AsyncInit());
            Run(tutorialType == TutorialType.MypageSend ? StartMyPageSendTutorial() : StartQuestFinishTutorial());
            yield break;
        }
        yield return ShowLoginBonus();
        yield return ShowHelpPackLoginBonus();
        var isQuestSettled = false;
        InitQuestResume(() => isQuestSettled = true);
        yield return Wait.Until(() => isQuestSettled);
        yield return ShowAnnounce();
        if (mypageRes.orvendData != null)
        {
            OnTransitionSceneStart(SceneType.OrvendAwardReport);
            yield break;
        }
        yield return ShowAppealPopups(null);
        if (mypageRes.appealHelpPack is { } pack) yield return ShowHelpPackAppealPopups(pack, null);
        yield return AsyncInit();
        EndEntry();
        Run(EnterAnewAfter(day));
        if (isShowGuildRemind && mypageRes.isGuildJoinRemind) ShowGuildRemind();
    }

    /// <summary>The player may stay at home past midnight, and what the new day brings comes with an entry.</summary>
    IEnumerator EnterAnewAfter(DateTime day)
    {
        yield return Wait.Until(() => ServerTime.Now.Date != day && IsAtRest);
        OnTransitionSceneStart(SceneType.MyPage);
    }

    /// <summary>Nothing would be cut off: no enlarged card, no member's answer, no drag, and nothing that a tap has asked for.</summary>
    bool IsAtRest => popupParts?.Popup == null && isEnableCoverFlow && !IsTalking && !World.Pointer.IsDown
        && EventMask.Instance?.IsLoading() != true;

    /// <summary>What stands behind the greetings: bars, music and the hall.</summary>
    IEnumerator Prepare()
    {
        presentBoxControllerExtention.Enabled = true;
        HeaderCanvas.Instance?.GvgWarmootScheduleType = mypageRes.gvgWarmootScheduleType;
        PlayBgm(mypageRes.myPageBgmSetting?.cueName, mypageRes.myPageBgmSetting?.cueSheetName);
        FooterCanvas.Instance?.SetShopBadgeActive(ShopConfig.HasBadge(userModel));
        mainView.SetCenterContentButton(MyPageSetting.Center);
        yield return InitBackgroundImage(mypageRes.eventName ?? "", MyPageSetting.Center == CenterContentType.AppealCardSimple);
        SetReminders();
        comments = new([.. Rdb.Instance.GetDataSync<MyPageCommentMstRecord>()], mypageRes.commentType);
        profileComments = GetProfileAndRandomComments(userModel.FavoriteQiraMember1);
        profileAndIdleComments = GetProfileAndRandomAndIdleComments(userModel.FavoriteQiraMember1);
        IEnumerable<NubboResError>? failure = null;
        yield return JobConfig.CheckJobLevelMaxBalloon(errors => failure = errors);
        if (failure != null) yield return TellOf(failure);
    }

    /// <summary>There is no home without it, and nowhere to go back to: after a failure, OK asks again.</summary>
    /// <param name="load">Answers what is to be waited for: a call or a routine.</param>
    IEnumerator Insist<T>(Func<Action<T>, Errors, object> load, Action<T> keep)
    {
        var hasCome = false;
        while (!hasCome)
        {
            IEnumerable<NubboResError>? failure = null;
            yield return load(found => { keep(found); hasCome = true; }, errors => failure = errors);
            if (!hasCome) yield return Wait.Until(() => hasCome || failure != null);
            if (!hasCome) yield return TellOf(failure);
        }
    }

    IEnumerator TellOf(IEnumerable<NubboResError>? failure)
    {
        var isRead = false;
        OnShowErrorPopup(failure, () => isRead = true, null);
        yield return Wait.Until(() => isRead);
    }

    /// <summary>On a visit with bonuses, their popups see to the guild battles'.</summary>
    void SetReminders()
    {
        LocalPushManager.Instance?.AddEventLocalNotifications();
        if (mypageRes is not { guildData: not null, loginBonusDataList: [] }) return;
        if (NotificationHelper.TellsOfBattles) LocalPushManager.Instance?.AddGvgBattleStartTimeLocalNotifications();
    }

    static void UnloadTitleSounds()
    {
        if (SoundManager.Instance is not { } sounds) return;
        foreach (var sheet in sounds.GetCueSheetNames().Where(static name => name.Contains(TitleSounds, StringComparison.Ordinal)).ToList())
            sounds.UnloadCueSheet(sheet);
    }

    void EndEntry()
    {
        IsEntering = false;
        EventMask.Instance?.Hide(MaskType.Scene);
    }
}
