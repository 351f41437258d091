/*
 * Runs the quest menu's first scene. Begin prepares the buttons, starts the check for badges, asks
 * for the campaign flag and the banners, then greets the player or guides through the tutorial.
 * The answers arrive by callback: ShowBanners keeps the filtered list in bannerDataModelList, and
 * OnBanner later looks a tapped banner up in that list. Buttons and banners both end in a change
 * of scene, except for announcements and external links.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.MedalTrade;
using Duzoru.Data.Footer;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Banner;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.QuestMenu;

/// <summary>The ways to the story, to the events and to other coaches' rooms.</summary>
public sealed class QuestMenuTopController : QuestMenuBaseController, IQuestMenuQuestButtonEventHandller,
    IQuestMenuEventQuestBannerEventHandler, ICommonBannerEventHandler
{
    /// <summary>
    /// The values are also the positions in entries, so the order here and the order of the
    /// authored buttons must stay the same.
    /// </summary>
    public enum QuestButtonID { ButtonMain, ButtonEvent, ButtonJoin }

    const int MaxListNum = 15, GuideGroup = 1;

    /// <summary>
    /// Holds exactly what bannerParts was given, and is empty until the banners have arrived.
    /// </summary>
    List<BannerDataModel> bannerDataModelList = [];

    /// <summary>In the order of <see cref="QuestButtonID"/>, then the week's schedule.</summary>
    [Authored] QuestMenuAnimationButton[] entries = [];

    [Authored] Node campaignImage = null!;
    [Authored] Text joinQuestInfoText = null!;
    [Authored] CommonBannerParts bannerParts = null!;

    public void OnSelectQuestButton(int index)
    {
        switch ((QuestButtonID)index)
        {
            // Passes this scene's own initialData on, so an area or event given to the top menu
            // still reaches the world selection.
            case QuestButtonID.ButtonMain: GoTo(SceneType.QuestMenuWorldSelect, initialData); break;
            case QuestButtonID.ButtonEvent: OnTransitionSceneStart(SceneType.QuestMenuEventQuest); break;
            case QuestButtonID.ButtonJoin: OnTransitionSceneStart(SceneType.QuestMenuJoinQuest); break;
            // Reached by an index beyond the three, such as 3, the place of the schedule in
            // entries: it is logged and the scene stays.
            default: Log.Debug($"OnSelect QuestButton:{index}"); break;
        }
    }

    public void OnBanner(int bannerMstId)
    {
        // Only a banner from the current list is answered; a number that isn't in it does nothing.
        if (bannerDataModelList.Find(shown => shown.BannerMstId == bannerMstId) is not { } banner) return;
        var target = banner.TransitionSceneName ?? "";
        switch ((BannerDataModel.BannerType)banner.Type)
        {
            // For a quest banner the two object numbers are the area and its event, in the order
            // of InitialData.
            case BannerDataModel.BannerType.Quest: GoTo(target, new InitialData(banner.ObjectId, banner.ObjectId2)); break;
            case BannerDataModel.BannerType.MedalTrade:
                GoTo(target, new MedalTradeBaseController.InitialData(banner.ObjectId, banner.ObjectId2));
                break;
            case BannerDataModel.BannerType.Info: ShowAnnouncement(banner.AnnounceMstId); break;
            case BannerDataModel.BannerType.ExternalLink: World.Device.OpenLink(target); break;
            default: OnTransitionSceneStart(target); break;
        }
    }

    protected override void GoBack() => OnTransitionSceneStart(SceneType.MyPage);

    /// <summary>
    /// One icon stands for both sources: a mark from friends or from the guild is enough to light
    /// it.
    /// </summary>
    protected override void ShowJoinQuestBadges(FooterBadgeValue marks) =>
        entries[(int)QuestButtonID.ButtonJoin].SetAttentionIcon(marks.isQuestFriendBadge || marks.isQuestGuildBadge);

    protected override IEnumerator Begin()
    {
        foreach (var (index, entry) in entries.Index())
        {
            // An entry without a QuestMenuTopButton gets no index but is still shown.
            entry.Get<QuestMenuTopButton>()?.Setup(index);
            entry.Show();
        }
        joinQuestInfoText.Content = QuestMenuConfig.JoinQuestInfoMessage;
        StartCheckJoinQuestBadge();
        RefreshJoinQuestBadges();
        // Begin doesn't wait for this answer or for the banners, so the buttons can be used while
        // both are under way.
        QuestOutBattleApi.GetQuestTop(answer => campaignImage.Active = answer.isCampaign, OnShowErrorPopup);
        Run(BannerDataModelRepository.Instance.GetQuestBannerDataModelList(ShowBanners, OnShowErrorPopup));

        // The greeting is left out during the whole tutorial. Only its step QuestPlay1 is guided
        // here, to the story button; other steps pass without either.
        if (!IsTutorial) Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.QuestTopTransition);
        else if (tutorialType == TutorialType.QuestPlay1) yield return Guide(GuideGroup, entries[(int)QuestButtonID.ButtonMain].Node);
    }

    /// <summary>A key quest can't be entered from here: it must be opened first.</summary>
    void ShowBanners(IEnumerable<BannerDataModel> banners)
    {
        var keys = OpenItemQuestAreaMstModelRepository.Instance;
        // Filters before it cuts, so key quests don't use up places: of 20 banners with 3 key
        // quests, 17 remain and the first 15 are shown.
        bannerDataModelList = [.. banners.Where(banner => keys.GetByQuestAreaMstId(banner.ObjectId) == null).Take(MaxListNum)];
        bannerParts.SetData(bannerDataModelList, CommonBannerParts.BannerSize.LSize);
    }
}
