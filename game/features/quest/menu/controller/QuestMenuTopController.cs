using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.Controller.MedalTrade;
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
    public enum QuestButtonID { ButtonMain, ButtonEvent, ButtonJoin }

    const int MaxListNum = 15, GuideGroup = 1;

    List<BannerDataModel> bannerDataModelList = [];

    /// <summary>In the order of <see cref="QuestButtonID"/>, then the week's schedule.</summary>
    [Authored] QuestMenuAnimationButton[] entries = [];

    [Authored] Node campaignImage = null!;
    [Authored] Text joinQuestInfoText = null!;
    [Authored] CommonBannerParts bannerParts = null!;
    [Authored] JoinQuestBadges badges = null!;

    public void OnSelectQuestButton(int index)
    {
        switch ((QuestButtonID)index)
        {
            case QuestButtonID.ButtonMain: GoTo(SceneType.QuestMenuWorldSelect, initialData); break;
            case QuestButtonID.ButtonEvent: OnTransitionSceneStart(SceneType.QuestMenuEventQuest); break;
            case QuestButtonID.ButtonJoin: OnTransitionSceneStart(SceneType.QuestMenuJoinQuest); break;
            default: Log.Debug($"OnSelect QuestButton:{index}"); break;
        }
    }

    public void OnBanner(int bannerMstId)
    {
        if (bannerDataModelList.Find(shown => shown.BannerMstId == bannerMstId) is not { } banner) return;
        var target = banner.TransitionSceneName ?? "";
        switch ((BannerDataModel.BannerType)banner.Type)
        {
            case BannerDataModel.BannerType.Quest: Follow(new InitialData(banner.ObjectId, banner.ObjectId2)); break;
            case BannerDataModel.BannerType.MedalTrade:
                Follow(new MedalTradeBaseController.InitialData(banner.ObjectId,
                banner.ObjectId2)); break;
            case BannerDataModel.BannerType.Info: ShowAnnouncement(banner.AnnounceMstId); break;
            case BannerDataModel.BannerType.ExternalLink: World.Device.OpenLink(target); break;
            default: OnTransitionSceneStart(target); break;
        }

        void Follow(BaseInitialData data) => OnTransitionSceneStart<BaseController>(target, data, null, TransitionTime);
    }

    protected override void GoBack() => OnTransitionSceneStart(SceneType.MyPage);

    protected override IEnumerator Begin()
    {
        var join = entries[(int)QuestButtonID.ButtonJoin];
        foreach (var (index, entry) in entries.Index())
        {
            entry.Get<QuestMenuTopButton>()?.Setup(index);
            entry.Show();
        }
        joinQuestInfoText.Content = QuestMenuConfig.JoinQuestInfoMessage;
        badges.StartCheckJoinQuestBadge(marks => join.SetAttentionIcon(marks.isQuestFriendBadge || marks.isQuestGuildBadge));
        footerExtension?.StopFooterPolling();
        footerExtension?.StartFooterPolloing(badges.Check);
        QuestOutBattleApi.GetQuestTop(answer => campaignImage.Active = answer.isCampaign, OnShowErrorPopup);
        Run(BannerDataModelRepository.Instance.GetQuestBannerDataModelList(ShowBanners, OnShowErrorPopup));

        if (!IsTutorial) Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.QuestTopTransition);
        else if (tutorialType == TutorialType.QuestPlay1) yield return Guide(GuideGroup, entries[(int)QuestButtonID.ButtonMain].Node);
    }

    /// <summary>A key quest can't be entered from here: it must be opened first.</summary>
    void ShowBanners(IEnumerable<BannerDataModel> banners)
    {
        var keys = OpenItemQuestAreaMstModelRepository.Instance;
        bannerDataModelList = [.. banners.Where(banner => keys.GetByQuestAreaMstId(banner.ObjectId) == null).Take(MaxListNum)];
        bannerParts.SetData(bannerDataModelList, CommonBannerParts.BannerSize.LSize);
    }
}
