/*
 * Lets the player choose a card for one slot of the home cards. Initialize takes the slot and its
 * present card, then InitializeView loads the data, opens the sorting and filter controls and
 * shows the list. A tap sends the change to the server at once, and success leads back. ShowCards
 * and Arrange are the two steps a subclass replaces to show the list in another way.
 */
using System.Collections;
using Duzoru.Config.Profile;
using Duzoru.ControllerExtension.Card;
using Duzoru.Model.Card;
using Duzoru.Net.Http.Profile;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.HomeCard;

/// <summary>Fills one slot with the card that is tapped, or empties it when that is its own.</summary>
public class HomeCardSelectController : HomeCardController
{
    /// <param name="index">The slot, from 1.</param>
    /// <param name="cardDataId">What stands in it; 0 for nothing.</param>
    public sealed record InitialData(int index, int cardDataId) : BaseInitialData;

    static readonly CardRefineType[] refineTypes =
        [CardRefineType.Rarity, CardRefineType.FavoriteMember, CardRefineType.Consonant, CardRefineType.CardType, CardRefineType.Team];

    int index = 1, targetCardDataId;

    protected HomeCardListControllerExtension cardListControllerExtension => Get<HomeCardListControllerExtension>()!;

    protected CardListSettingModel cardListSettingModel => Arranger.Setting;

    CardArrangeExtension Arranger => Get<CardArrangeExtension>()!;

    public override void Initialize(BaseInitialData data)
    {
        // Any other data leaves the defaults, which stand for slot 1 with nothing in it.
        if (data is InitialData slot) (index, targetCardDataId) = slot;
    }

    public IEnumerator InitializeView()
    {
        yield return Load();
        // Load sets userModel only when all parts have arrived, so null here means that it failed
        // and there is nothing to show.
        if (userModel == null) yield break;
        // Has to come before ShowCards and Arrange, since both read the setting from the arranger.
        Arranger.Open(cardExtensionMstId, refineTypes);
        Arranger.SetCardCount(cardModelList.Count, userModel.MaxCard);
        Arranger.Sorted += Arrange;
        Arranger.Refined += Arrange;
        Details.Protected += changed =>
        {
            // The mark is kept in two places, the model and the shown list. Changing only the list
            // would lose it at the next Arrange, which works from the models.
            cardModelList.Find(card => card.CardDataId == changed.CardDataId)?.IsProtect = changed.IsProtect;
            cardListControllerExtension.SetProtect(changed);
        };
        ShowCards();
        Arrange();
    }

    public override void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // With card 77 in the slot, a tap on 77 sends 0 and empties it, while a tap on 80 sends
        // 80.
        var isTakenOut = cardDataId == targetCardDataId;
        // The last filled slot can't be emptied, so at least one home card remains; this is
        // refused here without asking the server.
        if (isTakenOut && homeCardModelList.Count == 1) OnShowOkPopup(ProfileConfig.ErrorEditCardNumMessage2, null, null);
        else ProfileApi.SetHomeCardData(index, isTakenOut ? 0 : cardDataId, answer =>
        {
            if (answer.success) OnTransitionSceneBackStart();
            else OnShowOkPopup((answer.message ?? "").Literal(), null, null);
        }, OnShowErrorPopup);
    }


    protected override void OnStarted() => Run(InitializeView());

    protected virtual void ShowCards() =>
        cardListControllerExtension.SetCardList(cardModelList, cardListSettingModel, homeCardModelList, targetCardDataId);

    /// <summary>
    /// Runs once after the list is built and again whenever the player sorts or filters.
    /// </summary>
    protected virtual void Arrange() =>
        cardListControllerExtension.SortingHomeCardList(cardModelList, cardListSettingModel, homeCardModelList, userModel);
}
