using System.Collections;
using Duzoru.Config;
using Duzoru.ControllerExtension.Footer;
using Duzoru.Data.Card;
using Duzoru.Data.Job;
using Duzoru.Model.User;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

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

    public override bool IsAutoTransition => false;

    /// <summary>Who grows a card comes back to it, instead of choosing it again.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        switch (sceneName)
        {
            case nameof(SceneType.CardMerge): Grow(sceneName, CardBaseSelectionController.PageType.Merge, Kvs.Instance.GetDataSync<CardMergeBaseValue>()?.cardDataId); break;
            case nameof(SceneType.Evolution): Grow(sceneName, CardBaseSelectionController.PageType.Evolution, Kvs.Instance.GetDataSync<CardEvolutionBaseValue>()?.cardDataId); break;
            case nameof(SceneType.LimitBreak): Grow(sceneName, CardBaseSelectionController.PageType.LimitBreak, Kvs.Instance.GetDataSync<CardLimitBreakBaseValue>()?.cardDataId); break;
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
        jobBadgeImage.Active = Kvs.Instance.GetDataSync<JobBadgeConfigValue>()?.isShowJobLevelMaxBalloon == true;
        FooterControllerExtension.AskSubDeckNew(user, isNew => deckInfomationBadge.Active = isNew);

        Enter(cardButtonListRectTransform, isLeft: false);
        Enter(titlePartsRectTransform, isLeft: true);
        StartTransitionInAnimation();
        Greet(user?.FavoriteQiraMember1 ?? 0, CommonVoiceConfig.CardMenuTransition);
    }

    static void Enter(Node element, bool isLeft)
    {
        var area = element.Area!;
        area.ElementsEnter(area.ElementsConceal(new() { defaultPosition = area.AnchoredPosition, isLeft = isLeft }));
    }

    /// <summary>The card of the last time may be gone: sold, or used up for another.</summary>
    void Grow(string sceneName, CardBaseSelectionController.PageType page, int? cardDataId)
    {
        if (cardDataId is { } id && Rdb.Instance.GetDataSync<CardDataRecord>(card => card.cardDataId == id).Count > 0)
            OnTransitionSceneStart<BaseController>(sceneName, new CardGrowthInitialData([], isFromCardMenu: true), null, TransitionTime);
        else
            OnTransitionSceneStart<CardBaseSelectionController>(nameof(SceneType.CardBaseSelection),
                new CardBaseSelectionController.InitialData(page, isAfterEvolution: false, isAfterLimitBreak: false, isFromCardMenu: true), null, TransitionTime);
    }
}
