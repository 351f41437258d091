/*
 * Holds what the growth screens that consume cards have in common: the materials, the way to their
 * selection and the filling of the confirmation. PresentBase rebuilds the materials from the ids
 * that the screen was opened with, and the ids sent to the server, the confirmation and the way
 * back depend on that list. A subclass therefore calls PresentBase before it uses the materials,
 * and names its own selection page through MaterialPage.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Card;
using Duzoru.ControllerExtension.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>A way of growing that uses other cards up.</summary>
public abstract class MaterialGrowthController : GrowthController
{
    /// <summary>For the materials to vanish.</summary>
    protected const float EffectDelay = 1;

    static readonly Popup<CommonCardSkillPopUp.InitialData> Skills = new("CommonCardSkillPopUpParts");

    [Authored] protected CardStatus cardStatus = null!;
    [Authored] protected SkillStatus skillStatus = null!;
    [Authored] SimpleCardView baseCardImage = null!;

    protected List<CardModel> materials = [];

    protected static int SilverMedals => ItemModelRepository.Instance.GetSilverMedalModel()?.Count ?? 0;
    /// <summary>
    /// Without a medal item there is no upper bound, while SilverMedals counts 0.
    /// </summary>
    protected static int MostSilverMedals => ItemModelRepository.Instance.GetSilverMedalModel()?.MaxNum ?? int.MaxValue;

    protected int[] MaterialIds => [.. materials.Select(static card => card.CardDataId)];
    protected abstract CardMaterialSelectionController.PageType MaterialPage { get; }

    public override void OnClickCard(int cardMstId, int cardDataId, Node view) =>
        OnTransitionSceneStart(cardDataId == baseCardModel.CardDataId ? SceneType.CardBaseSelection : SceneType.CardMaterialSelection);

    public override void OnTransitionSceneStart(string sceneName)
    {
        // The material selection needs to know the present choice and the base card, so it gets
        // its own data; other scenes are left to the base class.
        if (sceneName != nameof(SceneType.CardMaterialSelection)) base.OnTransitionSceneStart(sceneName);
        else GoTo(sceneName,
            new CardMaterialSelectionController.InitialData(MaterialPage, [.. MaterialIds], baseCardModel.CardDataId));
    }

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // Handled here because the popup needs the base card; the action passed in isn't used for
        // it.
        if (pagePopupName == Skills.Name) Open(Skills, new(baseCardModel.CardMstId, baseCardModel));
        else base.OnShowPopup(pagePopupName, action);
    }

    protected override void GoBack()
    {
        if (materials.Count == 0) OnTransitionSceneStart(SceneType.CardMenu);
        else base.GoBack();
    }

    /// <summary>Shows the base card and finds the materials. Those of the history may be gone by now, or have become the base.</summary>
    protected IEnumerator PresentBase(List<CardModel> cards)
    {
        // Follows the order of the ids. An id without a card gives null, which OfType drops: ids
        // 7, 9, 4 with card 9 gone leave cards 7 and 4.
        materials = [.. initial.cardDataIdList.Select(id => cards.Find(card => card.CardDataId == id)).OfType<CardModel>()];
        materials.Remove(baseCardModel);
        CardDetails.CanProtect = static _ => false;
        LoadNamePlate(cardStatus.SetCardNameValueJpImage);
        baseCardImage.Init(baseCardModel);
        // The method has no yield of its own, so all the steps above have run once the call
        // returns, and only the picture is left to wait for.
        return this.Await(CardAssetLoader.Instance.LoadCardSSprite(baseCardModel.CardMst, baseCardImage.SetCardImage));
    }

    /// <summary>Puts the materials into the confirmation that has just opened.</summary>
    protected void FillConfirmation()
    {
        // Does nothing when no popup is open or when it is of another kind.
        if (popupParts?.Popup is CardSpendingPopup popup) Run(CardListControllerExtension.Fill(popup.GetCardViewList(), materials, popup));
    }
}
