/*
 * Holds what the scenes with a draw share: the offer they are about, the way back to the top page,
 * and the showing of background, cards and rewards. A request for the top page by scene name is
 * turned into TransitionGachaEvent, which opens the tab of GachaModel, or the plain page while no
 * offer is set. Derived scenes therefore set GachaModel before they offer that way back.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Coin;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Gacha;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Gacha;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.View.CardDetail.CardDataDetailPopupParts;

namespace Duzoru.Controller.Gacha;

/// <summary>What the top page and both results have in common: each of them offers a draw.</summary>
public abstract partial class GachaBaseController : BaseController, IGachaExecEventHandler, IItemDetailPopupEventHandler
{
    static readonly Popup<InitData> CardPopup = new(nameof(CardDataDetailPopupParts));

    [Authored(Optional = true)] Node? backgroundParts;
    [Authored(Optional = true)] Node? medalTradeButton;

    /// <summary>The offer that the scene is about.</summary>
    public GachaModel? GachaModel { get; protected set; }

    public bool IsTutorial { get; protected set; }
    public bool IsFinishViewTutorialPopup { get; set; }

    /// <summary>To the top page, on the tab of the offer.</summary>
    public virtual void TransitionGachaEvent()
    {
        if (GachaModel == null) TransitionPlainGachaEvent();
        else GoTo(SceneType.GachaEvent, new GachaEventController.InitialData(GachaModel.GachaGroupId));
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        // TransitionPlainGachaEvent calls the base method instead of this one, or a scene without
        // an offer would go round in circles here.
        if (sceneName == nameof(SceneType.GachaEvent)) TransitionGachaEvent();
        else base.OnTransitionSceneStart(sceneName);
    }

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // A missing extension gives null, which counts as not opened, so the popup still reaches
        // the base.
        if (Get<PurchaseControllerExtension>()?.TryOpen(pagePopupName) != true) base.OnShowPopup(pagePopupName, action);
    }

    public IEnumerator InitBackgroundImage()
    {
        // without losing a frame, since the animation leaves no background behind
        while (!IsLoadCommonScene) yield return null;
        if (backgroundParts == null) yield break;
        var isShown = false;
        BackCanvas.Instance!.Add(backgroundParts.Copy(), () => isShown = true);
        yield return Wait.Until(() => isShown);
    }

    public void SetMedalTradeButton(bool isMedalAdd) => medalTradeButton?.Active = isMedalAdd;

    public void OnOpenItemDetailPopup(int type, int id)
    {
        var reward = new Reward(type, id);
        // Types that are neither card, item nor crystal open nothing.
        if (reward.Type is ObjectType.Card or ObjectType.RareCard) ShowCard(id, hasVoice: true);
        else if (reward.IsItem || reward.IsCrystal) RewardDetailExtension.Show(reward);
    }

    /// <summary>To the top page, which chooses its tab itself.</summary>
    protected void TransitionPlainGachaEvent() => base.OnTransitionSceneStart(nameof(SceneType.GachaEvent));

    protected void ShowCard(int cardMstId, bool hasVoice, Action? closed = null)
    {
        // Without a model for the id nothing opens and closed isn't passed on, so no caller may
        // rely on hearing from it.
        if (CardModelRepository.Instance.GetCardModel(cardMstId) is { } card)
            Open(CardPopup, new(ParentSceneType.Other, card, false) { voiceButtonVisibility = hasVoice, closeAction = closed });
    }
}
