using System.Collections;
using Duzoru.Config.Battle;
using Duzoru.Model.Costume;
using Duzoru.Model.Guild;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.Net.Http.MyPage;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.Common.Header;
using Duzoru.View.MyPage;
using Engine;
using LumoCommon.Manager.Sound;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Duzoru.Controller.MyPage;

// The screen that stands when all greetings are over.
public sealed partial class MyPageController
{
    const string CommonMusicSheet = "login/bgm_common", CommonMusic = "bgm_common_001";

    /// <summary>With fewer whole days left than these, the medals' button counts down.</summary>
    const int DaysOfMedalWarning = 6;

    [Authored] MyPageBackgroundParts myPageBackgroundPartsPrefab = null!;

    /// <summary>What other screens expect behind them.</summary>
    [Authored] Node plainBackground = null!;

    MyPageBackgroundParts? mypageBackgroundParts;
    bool isMainViewShown;

    public IEnumerator AsyncInit()
    {
        yield return AsyncInitMyPageUi(userModel, mypageRes);
        yield return AsyncLoadCoverFlow(userModel);
        // its call has a mask of its own, which would swallow the player's first tap
        yield return LoadBanner();
    }

    public IEnumerator AsyncInitMyPageUi(UserModel userModel, MyPageApi.GetMyPageInfoRes res)
    {
        highPriorityComments = GetSystemMyPageComments(res.commentType);
        List<ItemModel> items = [];
        yield return Insist<List<CostumeDataModel>>(CostumeDataModelRepository.Instance.AsyncGetAllCostumeDataModel, static _ => { });
        yield return Insist<List<ItemModel>>(ItemModelRepository.Instance.GetAllFromCacheOrDownload, found => items = found);
        yield return headerUpdate;
        var guild = GuildDataModelRepository.Instance.GetOwnGuildDataModelFromCache();
        mainView.Setup(guild, res.isMissionClear, res.gvgWarmootScheduleType, res.guildMemberRanking, res.gvgWarmootEventType);
        FooterCanvas.Instance?.SetFooter(FooterButtonType.MyPage);
        var isAvatarReady = false;
        mainView.Show(res.gvgWarmootScheduleType, res.gvgWarmootEventType, MedalTimeLimit(items), () => isMainViewShown = true);
        skeletonAvatarParts.SetupFavoriteMemberAvatar(() => isAvatarReady = true);
        yield return Wait.Until(() => isMainViewShown && isAvatarReady);
        favoriteAvatarParts.Node.Active = true;
        favoriteAvatarParts.ShowCostumeButton();
        StartTalking(0);
    }

    public IEnumerator InitBackgroundImage(string eventName, bool isShowAppealCard)
    {
        // a part of this scene, and gone with it, until it has its pictures
        var background = mypageBackgroundParts = myPageBackgroundPartsPrefab.Node.Copy().Get<MyPageBackgroundParts>()!;
        // a name of its own: the canvas would take it for the one of the last visit, which may be of another hour
        background.Node.Name += background.Node.Id;
        var isLoaded = false;
        background.Setup(eventName, () => isLoaded = true);
        if (isShowAppealCard) background.ShowAppealCard();
        yield return Wait.Until(() => isLoaded);
        // no frame earlier: on no canvas yet, it would be drawn in the world's units and cover everything
        background.Get<Group>()!.Alpha = 1;
        BackCanvas.Instance!.Add(background.Node, null);
    }

    public void PlayBgm(string? cueName, string? cueSheetName)
    {
        if (SoundManager.Instance is not { } sounds) return;
        if (!sounds.IsReady) Run(Later());
        else if (!Plays(cueSheetName, cueName)) Plays(CommonMusicSheet, CommonMusic);

        IEnumerator Later()
        {
            yield return Wait.Until(() => sounds.IsReady);
            PlayBgm(cueName, cueSheetName);
        }

        bool Plays(string? sheet, string? cue)
        {
            if (string.IsNullOrEmpty(sheet) || cue == null || !sounds.IsAwbFileExist(sheet)) return false;
            sounds.LoadCueSheet(sheet, isStreamingFiles: true);
            if (!sounds.IsExist(sheet, cue)) return false;
            sounds.Play(sheet, cue);
            return true;
        }
    }

    public static bool IsUnderLimit(DateTime startTime, DateTime endTime) =>
        endTime == default || DateUtil.IsInfinite(endTime) || startTime <= ServerTime.Now && ServerTime.Now <= endTime;

    /// <summary>How long the medal lasts that ends first, if that is soon.</summary>
    static string? MedalTimeLimit(IEnumerable<ItemModel> items) => items
        .Where(static item => item.Type == (int)BattleConfig.ItemType.Medal && IsUnderLimit(item.StartTime, item.EndTime))
        .Select(static item => item.EndTime - ServerTime.Now)
        // those without an end, or with one that doesn't count, have it in the past
        .Where(static left => left >= TimeSpan.Zero && left.Days < DaysOfMedalWarning)
        .Order().Select(SpanWords.LeftInMinutes.Of).FirstOrDefault();

    static void FadeBars(bool isShown)
    {
        if (isShown)
        {
            HeaderCanvas.Instance?.FadeIn();
            FooterCanvas.Instance?.FadeIn();
            return;
        }
        HeaderCanvas.Instance?.FadeOut();
        FooterCanvas.Instance?.FadeOut();
    }
}
