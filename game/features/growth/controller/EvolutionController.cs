/*
 * Runs the evolution screen from the comparison of both cards to the new card's details. Present
 * looks up the evolution's row first, since the item lists are derived from it, then requests a
 * preview without waiting for it. ShowPreview sets newCardModel and requiredMoney and opens up the
 * buttons and popups that depend on them. OnEvolutionExecute replaces the previewed card with the
 * one the server made and starts the effect. When the details from Introduce close, the scene is
 * opened again with isAfterEvolution, which reaches the base card selection through BaseSelection.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Item;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Net.Http.Card;
using Duzoru.Util;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Duzoru.View.Evolution;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Evolution;

/// <summary>Sets the base card beside its next form, and evolves it.</summary>
public sealed class EvolutionController : GrowthController, ICardEvolutionEventHandler
{
    public sealed record InitialData(IReadOnlyList<int> cardDataIdList, bool isFromCardMenu)
        : CardGrowthInitialData(cardDataIdList, isFromCardMenu)
    {
        /// <summary>
        /// Travels through the scene's reload: Introduce sets it, and BaseSelection reads it from
        /// initial.
        /// </summary>
        public bool isAfterEvolution { get; init; }
    }

    const float EffectDelay = 0.8f;

    static readonly Popup<EvolutionConfirmPopupViewData> Confirmation = new(nameof(EvolutionConfirmPopupParts));
    static readonly Popup<EvolutionDetailPopupData> Details = new(nameof(EvolutionDetailPopupParts));
    static readonly Popup<EvolutionCardSkillPopUp.InitialData> Skills = new("EvolutionCardSkillPopUpParts");

    [Authored] EvolutionMaterial evolutionMaterial = null!;
    [Authored] EvolutionView evolutionView = null!;
    [Authored] EvolutionEffectCutinParts evolutionEffectCutInParts = null!;

    /// <summary>They compare the two cards, so they wait for the preview.</summary>
    [Authored] Button[] comparisonButtons = [];

    /// <summary>
    /// Set in Present before anything else there uses it; RequiredItemIds, PossessionCounts and
    /// ShowItems can't be called earlier.
    /// </summary>
    CardEvolutionMstModel cardEvolutionMstModel = null!;
    /// <summary>
    /// First the server's preview of the next form, then the evolved card itself. While it is null
    /// the comparison popups aren't opened here.
    /// </summary>
    CardModel? newCardModel;
    int requiredMoney;

    protected override int StoredBaseId => Kvs.Instance.GetDataSync<CardEvolutionBaseValue>()?.cardDataId ?? 0;

    /// <summary>
    /// The type test makes plain CardGrowthInitialData, and the default one, count as not after an
    /// evolution.
    /// </summary>
    protected override CardBaseSelectionController.InitialData BaseSelection => new(CardBaseSelectionController.PageType.Evolution,
        isAfterEvolution: initial is InitialData { isAfterEvolution: true }, isAfterLimitBreak: false, isFromCardMenu: false);

    /// <summary>
    /// An id of 0 marks an entry without an item and is dropped. Ids 12, 0 and 15 give 12 and 15,
    /// and an owner of three of item 12 and none of item 15 gets the counts 3 and 0.
    /// </summary>
    List<int> RequiredItemIds => [.. cardEvolutionMstModel.Items.Select(static need => need.ItemMstId).Where(static id => id != 0)];
    List<int> PossessionCounts => RequiredItemIds.ConvertAll(static id => Owned(id)?.Count ?? 0);

    public void OnEvolutionSelectComplete()
    {
        // requiredMoney comes from the preview and is 0 until then, so this relies on the
        // evolution button being enabled by ShowPreview.
        Open(Confirmation, new(userModel.Money, userModel.Money - requiredMoney, cardEvolutionMstModel, PossessionCounts));
        // The item pictures can be set only after Open, when the popup's parts exist; the type
        // test skips them if another popup is on top or none is.
        if (popupParts?.Popup is EvolutionConfirmPopupParts popup) ShowItems(popup.GetEvolutionMaterial());
    }

    /// <summary>
    /// newCardModel is assigned while the argument is evaluated, so the popups already know the
    /// real card before the effect begins. A missing answer, a refusal or a card that can't be had
    /// all end in OnChangeRefused, which frees the screen for another try.
    /// </summary>
    public void OnEvolutionExecute() => Send(() => CardApi.Evolution(baseCardModel.CardDataId, answer =>
    {
        if (answer is { success: true } && CardModelRepository.Instance.GetCardModel(answer.cardData) is { } evolved)
            Run(EvolutionEffectSequence(newCardModel = evolved));
        else OnChangeRefused(answer?.message);
    }, OnChangeFailed));

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // Until there is a next card each name goes to the base class, as these popups would have
        // nothing to compare.
        if (newCardModel is not { } next) base.OnShowPopup(pagePopupName, action);
        else if (pagePopupName == Details.Name) Open(Details, new(baseCardModel, next));
        else if (pagePopupName == Skills.Name) Open(Skills, new(baseCardModel, next));
        else if (pagePopupName == nameof(CardDataDetailPopupParts)) Introduce(next);
        else base.OnShowPopup(pagePopupName, action);
    }

    /// <summary>Also after an evolution, when this scene only leads on to the choice of the next card.</summary>
    protected override void OnPlayerLoaded() => Welcome(CommonVoiceConfig.EvolutionTransition);

    protected override IEnumerator Present(List<CardModel> cards)
    {
        // A card without an evolution row can't be shown at all, so the screen gives up before any
        // view is filled.
        if (CardEvolutionMstModelRepository.Instance.GetByCardMstId(baseCardModel.CardMstId) is not { } evolution)
        {
            GiveUp([new() { reason = "不正なベースカードです" }], GiveUpBase, showsPage: false);
            yield break;
        }
        cardEvolutionMstModel = evolution;
        evolutionMaterial.SetMaterialRequiredCount(evolution);
        evolutionMaterial.SetMaterialPossessionCount(PossessionCounts, evolution);
        ShowItems(evolutionMaterial);
        StartTransitionInAnimation();
        // The answer arrives through ShowPreview while the picture is still loading or later, so
        // neither waits for the other.
        CardApi.PreEvolution(baseCardModel.CardDataId, ShowPreview, OnShowErrorPopup);
        yield return this.Await(LoadPicture(baseCardModel, evolutionView.SetBaseCardView));
    }

    /// <summary>Nothing for an item that the player has never had.</summary>
    static ItemModel? Owned(int itemMstId) => ItemModelRepository.Instance.GetAll().Find(item => item.ItemMstId == itemMstId);

    static IEnumerator LoadPicture(CardModel card, Action<Sprite?, int> show) =>
        CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, sprite => show(sprite, card.Rarity));

    /// <summary>
    /// Slots follow the full Items list, entries with id 0 included, whereas PossessionCounts
    /// leaves those out. An item never owned passes null to the panel.
    /// </summary>
    void ShowItems(EvolutionMaterial panel)
    {
        foreach (var (slot, need) in cardEvolutionMstModel.Items.Index()) panel.SetMaterialCardImage(slot, Owned(need.ItemMstId));
    }

    /// <summary>Developers get to their launch pad. It is closed to players, who get home instead.</summary>
    void GiveUpBase()
    {
        // The stored choice has to go, or the next visit would find the same unusable card and end
        // here again.
        Kvs.Instance.Delete<CardEvolutionBaseValue>();
        OnTransitionSceneStart(SceneType.Top);
    }

    void ShowPreview(CardPreEvolutionRes? answer)
    {
        // The answer may come after the player has left, so a dead controller must not touch its
        // views.
        if (answer == null || !this.IsAlive() || CardModelRepository.Instance.GetCardModel(answer.newCardData) is not { } next) return;
        (newCardModel, requiredMoney) = (next, answer.evolutionCost);
        // The flag is true only when money falls short: 500 against a cost of 800 sets it, exactly
        // 800 doesn't.
        evolutionMaterial.SetMoneyValueText(requiredMoney.Grouped(), userModel.Money < requiredMoney);
        evolutionMaterial.SetEvolutionButton(answer.canEvolution);
        foreach (var button in comparisonButtons) button.Interactable = true;
        evolutionView.SetView(baseCardModel, next, answer.canEvolutionMessage);
        LoadNamePlate(evolutionView.SetCardNameValueJpImage);
        Run(LoadPicture(next, evolutionView.SetNewCardView));
    }

    /// <summary>
    /// Loads all the pictures first, then starts the particles, and hands everything to the cut-in
    /// after the short delay.
    /// </summary>
    IEnumerator EvolutionEffectSequence(CardModel evolved)
    {
        var loader = CardAssetLoader.Instance;
        MixImageHolder before = new(null), after = new(null);
        // Filled by the callbacks, so the order is that in which the pictures come, not that of
        // the ids, and the count below is of those that have come.
        List<Sprite?> items = [];
        yield return PrepareEffect(
        [
            loader.LoadCardLSprite(baseCardModel.CardMst, found => before = found),
            evolved.Rarity >= Labels.HighRarity
                ? loader.LoadCardSimpleLSprite(evolved.CardMst, found => after = found)
                : loader.LoadCardLSprite(evolved.CardMst, found => after = found),
            .. RequiredItemIds.Select(id => ItemAssetLoader.Instance.LoadItemSSprite(id, items.Add)),
        ]);
        evolutionMaterial.MaterialListParticleStart(items.Count);
        yield return Wait.Seconds(EffectDelay);
        // a copy: an item's picture that comes late must not change it
        evolutionEffectCutInParts.Initialize(evolved, before, after, [.. items], effectMask);
    }

    /// <summary>The old card is gone, so the reload after the new one's details ends in the choice of another.</summary>
    void Introduce(CardModel evolved)
    {
        evolutionEffectCutInParts.Node.Active = false;
        // Subscribed before the details open, so that their closing can't be missed. Passing
        // isFromCardMenu as true makes Welcome greet the player again after the reload.
        CardDetails.Closed += () =>
            GoTo(SceneType.Evolution, new InitialData([], isFromCardMenu: true) { isAfterEvolution = true });
        CardDetails.OnPressCard(evolved.CardMstId, evolved.CardDataId, null);
    }
}
