using Duzoru.Model.Card;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Zephan;

namespace Duzoru.Manager.Card;

/// <summary>Narrows cards down by one choice of each kind, step by step, for screens without a stored arrangement.</summary>
public sealed class CardFilterSortManager : RootSingleton<CardFilterSortManager>
{
    IEnumerable<CardModel> cardModelList = [];

    public CardFilterSortManager Filter(IEnumerable<CardModel> cards)
    {
        cardModelList = cards;
        return this;
    }

    public CardFilterSortManager ByAttribute(CardAttribute attribute) =>
        Keep(card => attribute == CardAttribute.None || card.Attribute == attribute);

    public CardFilterSortManager ByRarity(int rarity) => Keep(card => rarity == 0 || card.Rarity == rarity);

    /// <summary>Leaves out no card: protected ones are listed everywhere, if only in shadow.</summary>
    public CardFilterSortManager ByProtect(CardProtect cardProtect) => this;

    public CardFilterSortManager ByFavorite(Favorite favorite, UserModel user) => favorite switch
    {
        Favorite.First => Keep(card => card.QiraMemberMstId == user.FavoriteQiraMember1),
        Favorite.Second => Keep(card => card.QiraMemberMstId == user.FavoriteQiraMember2),
        Favorite.Third => Keep(card => card.QiraMemberMstId == user.FavoriteQiraMember3),
        _ => this,
    };

    public CardFilterSortManager ByConsonantName(Consonant row) => row == Consonant.all
        ? this
        : Keep(card => card.QiraMemberConsonantName == CardListSettingModel.GetCardConsonant((CardRefineConsonant)row));

    /// <summary>What is left, in the order in which it came.</summary>
    public List<CardModel> Sort() => [.. cardModelList];

    CardFilterSortManager Keep(Func<CardModel, bool> fits) => Filter(cardModelList.Where(fits));
}
