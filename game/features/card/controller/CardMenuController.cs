/*
 * Shows the card menu with its badges and decides where its buttons lead. Begin waits for the
 * common scene, loads the player, sets the badges and only then slides the parts in and starts the
 * transition. Merging, evolution and limit break take a detour through Grow, which looks for a
 * stored base card; other scenes go straight to the base class.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Job;
using Duzoru.ControllerExtension.Footer;
using Duzoru.Data.Card;
using Duzoru.Data.Job;
using Duzoru.Model.User;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.Common.CardBaseSelectionController;

namespace Duzoru.Controller.Common;

/// <summary>The ways to everything that can be done with cards.</summary>
public sealed class CardMenuController : BaseController
{
    [Authored] Node cardButtonListRectTransform = null!;
    [Authored] Node titlePartsRectTransform = null!;
    [Authored] Node jobBadgeImage = null!;

    /// <summary>Tells that the player's decks have got room for supporters.</summary>
    [Authored] Node deckInfomationBadge = null!;

    [Authored] Node commonBackgroundPartsTemplate = null!;

    /// <summary>
    /// Begin calls StartTransitionInAnimation itself, after the badges have been dealt with.
    /// </summary>
    public override bool IsAutoTransition => false;

    /// <summary>A player who grows a card comes back to it, instead of choosing it again.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        switch (sceneName)
        {
            // Each way of growing has its own stored type, so the card merged last doesn't decide
            // which one is evolved next.
            case nameof(SceneType.CardMerge): Grow<CardMergeBaseValue>(sceneName, PageType.Merge); break;
            case nameof(SceneType.Evolution): Grow<CardEvolutionBaseValue>(sceneName, PageType.Evolution); break;
            case nameof(SceneType.LimitBreak): Grow<CardLimitBreakBaseValue>(sceneName, PageType.LimitBreak); break;
            default: base.OnTransitionSceneStart(sceneName); break;
        }
    }

    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.MyPage);

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        BackCanvas.Instance?.Add(commonBackgroundPartsTemplate.Copy(), null);
        UserModel? user = null;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, OnShowErrorPopup);
        // Skipped without a player; the badge below then follows whatever was stored before.
        if (user != null) yield return JobConfig.CheckJobLevelMaxBalloon(OnShowErrorPopup);
        // Read after the check has finished. If nothing is stored, the comparison with true hides
        // the badge.
        jobBadgeImage.Active = Kvs.Instance.GetDataSync<JobBadgeConfigValue>()?.isShowJobLevelMaxBalloon == true;
        // the footer wears the same badge
        footerExtension?.StopFooterPolling();
        footerExtension?.StartFooterPolloing(null);
        // The player can be null here after a failed download; the menu opens all the same.
        FooterControllerExtension.AskSubDeckNew(user, isNew => deckInfomationBadge.Active = isNew);

        cardButtonListRectTransform.Area!.SlideIn(isLeft: false);
        titlePartsRectTransform.Area!.SlideIn(isLeft: true);
        StartTransitionInAnimation();
        // Without a player 0 is passed as the favourite.
        Greet(user?.FavoriteQiraMember1 ?? 0, CommonVoiceConfig.CardMenuTransition);
    }

    /// <summary>The next scene finds out itself whether the card of the last time is still there.</summary>
    void Grow<TBase>(string sceneName, PageType page) where TBase : StoredValueBase
    {
        // With a stored CardMergeBaseValue, for example, the merge scene opens at once with no
        // materials chosen; without one the player first picks a base card on the Merge page.
        if (Kvs.Instance.GetDataSync<TBase>() != null) GoTo(sceneName, new CardGrowthInitialData([], isFromCardMenu: true));
        else GoTo(SceneType.CardBaseSelection, new InitialData(page, false, false, isFromCardMenu: true));
    }
}
