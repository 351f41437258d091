/*
 * Sends its cards through the shared CardFilterSortManager and keeps the result as the start of
 * the next choice. Choosing Fire and then Water therefore leaves nothing; only Initialize brings
 * cards back.
 */
using Duzoru.Manager.Card;
using Duzoru.Model.Card;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>Keeps cards, narrows them further at each choice, and tells what is left.</summary>
public sealed class CardFilterSortControllerPlugin : Component
{
    List<CardModel> cardModelList = [];
    UserModel userModel = null!;
    Action<List<CardModel>>? finished;

    static CardFilterSortManager Manager => CardFilterSortManager.Instance;

    public void Initialize(List<CardModel> cards, UserModel user, Action<List<CardModel>>? onFinish) =>
        (cardModelList, userModel, finished) = (cards, user, onFinish);

    /// <summary>
    /// The steps only build a lazy query; no card is tested until Sort makes the list.
    /// </summary>
    public void OnFilterCard(CardAttribute attribute, Consonant consonant, Favorite favorite, CardProtect protect, int rarity) =>
        Finish(Manager.Filter(cardModelList).ByAttribute(attribute).ByConsonantName(consonant).ByFavorite(favorite, userModel)
            .ByProtect(protect).ByRarity(rarity));

    public void OnSortCard() => Finish(Manager.Filter(cardModelList));

    void Finish(CardFilterSortManager narrowed)
    {
        // A new list, so the one given to Initialize stays whole. The callback receives the very
        // list kept here.
        cardModelList = narrowed.Sort();
        finished?.Invoke(cardModelList);
    }
}
