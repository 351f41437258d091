using Duzoru.Model.User;

namespace Duzoru.Model.Card;

// Which cards pass the filter, and which may be proposed as material.
public sealed partial class CardListSettingModel
{
    public bool IsRefineOn => refineSets.Values.Any(static set => set.IsOn);

    /// <summary>Every row that is on must fit.</summary>
    public bool IsRefined(CardModel card, UserModel? user) => refineSets.Values.All(set => set.Passes(card, user));

    /// <summary>Whether the player would use it up: any row may fit.</summary>
    public bool IsRecommended(CardModel card) => CardSwitches.Recommend.Keys.Any(type => IsRecommend(type, card));

    /// <summary>By the record: cards are only used up on terms that the player has confirmed.</summary>
    bool IsRecommend(CardRecommendType type, CardModel card)
    {
        var row = CardSwitches.Recommend[type];
        return row.Fits(row.Read(Record), card);
    }
}
