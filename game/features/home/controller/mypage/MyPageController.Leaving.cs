/*
 * Leads the player away from the home by banner, scene name or back key. LoadBanner fills the list
 * in which OnBanner looks up a tapped banner, and the banner's type decides between a scene, a web
 * popup and an outside link. Changes of scene by name pass through OnTransitionSceneStart, which
 * first checks whether they complete a tutorial step. PreTransitionSceneAction tidies up what the
 * entry and the carousel may have left behind.
 */
using Duzoru.Controller.Common;
using Duzoru.Controller.Gacha;
using Duzoru.Controller.MedalTrade;
using Duzoru.Controller.QuestMenu;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Banner;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.MyPage;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Model.Banner.BannerDataModel;

namespace Duzoru.Controller.MyPage;

// The ways out: buttons, banners and the back key.
public sealed partial class MyPageController
{
    [Authored] CommonBannerParts bannerParts = null!;

    /// <summary>
    /// Holds just the banners on show, so a tap on an id that was filtered out or isn't loaded yet
    /// does nothing.
    /// </summary>
    List<BannerDataModel> bannerDataModelList = [];

    /// <summary>Areas that are opened with a key are advertised only where the key is used.</summary>
    public Routine LoadBanner() => Run(BannerDataModelRepository.Instance.GetMypageBannerDataModelList(banners =>
    {
        // Drops a quest banner if its ObjectId is found among the areas opened with an item;
        // banners of other types stay.
        bannerDataModelList = [.. banners.Where(static banner => banner.Type != (int)BannerType.Quest
            || OpenItemQuestAreaMstModelRepository.Instance.GetByQuestAreaMstId(banner.ObjectId) == null)];
        bannerParts.SetData(bannerDataModelList, CommonBannerParts.BannerSize.LSize);
    }, null));

    public void OnBanner(int bannerMstId)
    {
        if (bannerDataModelList.Find(one => one.BannerMstId == bannerMstId) is not { } banner) return;
        var target = banner.TransitionSceneName ?? "";
        switch ((BannerType)banner.Type)
        {
            case BannerType.Quest:
                // No tab is handed to Follow here: the footer is set at once below, while the
                // other scenes set theirs in the callback.
                Follow(new QuestMenuBaseController.InitialData(banner.ObjectId, banner.ObjectId2), null);
                FooterCanvas.Instance?.SetFooter(FooterButtonType.Quest);
                break;
            case BannerType.Gacha: Follow(new GachaEventController.InitialData(banner.ObjectId2), FooterButtonType.Gacha); break;
            case BannerType.MedalTrade:
                Follow(new MedalTradeBaseController.InitialData(banner.ObjectId, banner.ObjectId2), FooterButtonType.Menu);
                break;
            case BannerType.Info:
                OnShowWebView(CommonWebViewPopupWithTitlePartsName, FavoriteAvatarParts.AnnounceUrlOf(banner.AnnounceMstId), null, "");
                break;
            case BannerType.ExternalLink: World.Device.OpenLink(target); break;
            // Unlisted types go through the override below, so such a banner can complete a
            // tutorial step too.
            default: OnTransitionSceneStart(target); break;
        }

        void Follow(BaseInitialData data, FooterButtonType? tab) => OnTransitionSceneStart<BaseController>(target, data, () =>
        {
            if (tab is not { } lit) return;
            FooterCanvas.Instance?.SetFooter(lit);
            FooterCanvas.Instance?.SetFooterButtonInteractable(true);
        }, TransitionTime);
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        // When the step is completed, TutorialTransition takes over and the base isn't called. For
        // example, Mission during QuestFinish advances the tutorial, while Mission at any other
        // time is a plain change of scene.
        if (EndsLesson(sceneName) && TutorialManager.Instance is { } tutorial) tutorial.UpdateTutorialStep(tutorialType, next =>
        {
            // Stored before the transition, so that checks made from then on see the new step.
            tutorialType = next;
            tutorial.TutorialTransition();
        });
        else base.OnTransitionSceneStart(sceneName);
    }

    /// <summary>There is nothing behind the home: going back means leaving.</summary>
    public override void OnTransitionSceneBackStart()
    {
        // During a tutorial the back key does nothing, so the lesson can't be left this way.
        if (!IsTutorial) ClosePopupOr(OnShowAppQuitPopup);
    }

    public override void PreTransitionSceneAction()
    {
        // The player can leave while the entry still runs, for instance to resume a quest. Until
        // IsEntering is false, OnLateFrame would raise the mask again.
        EndEntry();
        mainView.HideParticles();
        // An enlarged card has faded the header and footer out, and the next screen would be left
        // without them.
        if (!isEnableCoverFlow) FadeBars(isShown: true);
        BackCanvas.Instance?.Add(plainBackground.Copy(), null);
    }
}
