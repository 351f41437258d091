using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>What merge, limit break and evolution share: the base card of the settings, and a change that can't be left half way.</summary>
public abstract class GrowthController : BaseController, ICardViewClickEventHandler
{
    /// <summary>Covers the screen between the server's answer and the cut-in.</summary>
    [Authored] protected Node effectMask = null!;

    protected CardModel baseCardModel = null!;
    protected UserModel userModel = null!;
    protected CardGrowthInitialData initial = new([], isFromCardMenu: false);

    /// <summary>A change is on its way to the server, or being shown.</summary>
    protected bool onEffectProcess;

    public override bool IsAutoTransition => false;

    /// <summary>0 while the player has chosen none.</summary>
    protected abstract int StoredBaseId { get; }

    protected abstract CardBaseSelectionController.InitialData BaseSelection { get; }

    /// <summary>Stands beside the controller, and hears long presses and the protection's button itself.</summary>
    protected CardDetailExtension CardDetails => Get<CardDetailExtension>()!;

    public override void Initialize(BaseInitialData data) => initial = data as CardGrowthInitialData ?? initial;

    public virtual void OnClickCard(int cardMstId, int cardDataId, Node view) => OnTransitionSceneStart(SceneType.CardBaseSelection);

    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName != nameof(SceneType.CardBaseSelection)) base.OnTransitionSceneStart(sceneName);
        else GoTo(sceneName, BaseSelection);
    }

    public override void OnTransitionSceneBackStart()
    {
        if (!onEffectProcess) GoBack();
    }

    /// <summary>The player is known, and her base card still to be looked for.</summary>
    protected virtual void OnPlayerLoaded() { }

    protected virtual void GoBack() => base.OnTransitionSceneBackStart();
    protected virtual bool CanGrow(CardModel card) => true;

    /// <summary>Fills the screen and lets it in, once the player, her items and the base card are there.</summary>
    protected abstract IEnumerator Present(List<CardModel> cards);

    protected override void OnStarted() => Run(Begin());

    protected void Welcome(int voice)
    {
        if (initial.isFromCardMenu) Greet(userModel.FavoriteQiraMember1, voice);
    }

    protected void LoadNamePlate(Action<Sprite?> show)
    {
        if (baseCardModel.QiraMemberMstId != 0)
            Run(QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(baseCardModel.QiraMemberMstId, show));
    }

    /// <summary>Closes the popup that asked, and sends the change.</summary>
    protected void Send(Action change)
    {
        if (onEffectProcess) return;
        onEffectProcess = true;
        OnHideTopPopup(change);
    }

    protected void OnChangeFailed(IEnumerable<NubboResError> errors)
    {
        onEffectProcess = false;
        OnShowErrorPopup(errors);
    }

    protected void OnChangeRefused(string? message)
    {
        onEffectProcess = false;
        OnShowOkPopup(message ?? "", null, null);
    }

    /// <summary>The change is made, and the cut-in's pictures come while nothing can be pressed.</summary>
    protected IEnumerator PrepareEffect(params IEnumerator[] loads)
    {
        yield return this.Await(loads.GetEnumerator());
        effectMask.Active = true;
    }

    protected override void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors, () => OnTransitionSceneStart(SceneType.CardMenu));

    IEnumerator Begin()
    {
        effectMask.Active = false;
        CardSounds.StopGauge();
        UserModel? user = null;
        List<ItemModel>? items = null;
        List<CardModel>? cards = null;
        yield return Wait.Until(static () => IsLoadCommonScene);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, GiveUp);
        if (user != null) yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(found => items = found, GiveUp);
        if (items != null) yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, GiveUp, true);
        if (user == null || cards == null) yield break;
        userModel = user;
        OnPlayerLoaded();

        var baseId = StoredBaseId;
        if (cards.Find(each => each.CardDataId == baseId) is not { } card || !CanGrow(card))
        {
            RemoveLastInitialData();
            OnTransitionSceneStart(SceneType.CardBaseSelection);
            yield break;
        }
        baseCardModel = card;
        yield return Present(cards);
    }
}
