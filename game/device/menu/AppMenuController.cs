/*
 * Runs the menu scene. Begin slides the menu in, waits for the common scene, sets footer and
 * background and then asks for the user, whose data Show puts on the page. Scene changes by name
 * pass through OnTransitionSceneStart, which adds initial data for the two member screens and
 * leaves the others to the base class.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Controller.FavoriteMember;
using Duzoru.Controller.MemberLibrary;
using Duzoru.Controller.Profile;
using Duzoru.Data.Shop;
using Duzoru.Model.User;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.AppMenu;

/// <summary>The ways to all that has no tab of its own.</summary>
public sealed class AppMenuController : BaseController
{
    const int ShopBadgeDays = 7;
    const string AllConsonants = "全て";

    [Authored] Node backgroundTemplate = null!;
    [Authored] TransitionSceneButtonWithValue profileButton = null!;
    [Authored] Text coachName = null!;
    [Authored] Node mainMenuButtonListRectTransform = null!;
    [Authored] Node titlePartsRectTransform = null!;
    [Authored] Node shopButtonBadge = null!;

    /// <summary>The members' screens belong to two tabs, and are told which one led there.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        switch (sceneName)
        {
            case nameof(SceneType.MemberTop): Enter(new MemberController.InitialData(AllConsonants, FooterButtonType.Menu)); break;
            case nameof(SceneType.FavoriteMemberTop): Enter(new FavoriteMemberController.InitialData(FooterButtonType.Menu)); break;
            default: base.OnTransitionSceneStart(sceneName); break;
        }

        // The footer answers through a callback. With another tab active, or without a footer, the
        // tap leads nowhere, since only the menu's own data is prepared here.
        void Enter(BaseInitialData data) => FooterCanvas.Instance?.GetFooterActiveStatus(tab =>
        {
            if (tab == FooterButtonType.Menu) GoTo(sceneName, data);
        });
    }

    /// <summary>
    /// Back leads to MyPage, whichever scene came before.
    /// </summary>
    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.MyPage);

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        mainMenuButtonListRectTransform.Area!.SlideIn(isLeft: false);
        titlePartsRectTransform.Area!.SlideIn(isLeft: true);
        // The slide-in doesn't wait for the common scene, but the footer and the background do.
        yield return Wait.Until(static () => IsLoadCommonScene);
        FooterCanvas.Instance?.SetFooter(FooterButtonType.Menu);
        BackCanvas.Instance?.Add(backgroundTemplate.Copy(), null);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(Show, OnShowErrorPopup);
    }

    void Show(UserModel userModel)
    {
        // The download may end after the scene has gone, and then its nodes must not be touched.
        if (!this.IsAlive()) return;
        profileButton.SetData(new ProfileController.InitialData(isSelfProfile: true, userModel.UserId));
        coachName.SetLine(userModel.Name);
        Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.MenuTransition);
        // Counted to the moment and not by calendar day: a tutorial finished on a Monday at 10:00
        // makes a newcomer up to and including the next Monday at 10:00.
        var isNewcomer = ServerTime.Now <= userModel.TutorialFinishTime.AddDays(ShopBadgeDays);
        // A shop setting that was never stored gives null, which counts as not watched, so the
        // badge shows.
        shopButtonBadge.Active = isNewcomer && Kvs.Instance.GetDataSync<ShopSettingValue>()?.isWatchShop != true;
    }
}
