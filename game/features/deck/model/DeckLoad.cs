using System.Collections;
using Duzoru.Model.Card;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.Util;
using Engine;
using Zephan.Http;

namespace Duzoru.Model.Deck;

/// <summary>Fetches what a screen needs of one deck, all at once. Only the first failure is told.</summary>
public sealed class DeckLoad(Component screen, Errors onError)
{
    public bool HasFailed { get; private set; }
    public UserModel User { get; private set; } = null!;
    public JobBonusModel? JobBonus { get; private set; }
    public DeckModel Deck { get; private set; } = DeckModelRepository.Instance.GetInitData();
    public List<DeckDetailModel> Slots { get; private set; } = [];

    /// <summary>All that the player has.</summary>
    public List<CardModel> Cards { get; private set; } = [];

    /// <param name="deckDataId">0 for a deck that is still to be made.</param>
    /// <param name="areCardsDownloaded">Even if they are stored.</param>
    public IEnumerator All(int deckDataId, bool areCardsDownloaded = false)
    {
        List<CardModel>? cards = null;
        var user = UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => User = user, Fail);
        List<IEnumerator> loads =
        [
            JobBonusModelRepository.Instance.GetJobBonusModel(bonus => JobBonus = bonus, Fail),
            areCardsDownloaded
                ? CardModelRepository.Instance.GetAllFromDownload(found => cards = found, Fail, isBlock: true)
                : CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, Fail, isBlock: true),
        ];
        if (deckDataId != 0)
        {
            loads.Add(DeckModelRepository.Instance.GetDeckModel(deckDataId, deck => Deck = deck, Fail));
            loads.Add(DeckDetailModelRepository.Instance.GetDeckDetailModelList(deckDataId, slots => Slots = slots, Fail));
        }
        yield return screen.RunAll(loads);
        yield return user;
        // a call that the player gives up on the way to the title tells nobody
        HasFailed |= cards == null || User == null;
        Cards = cards ?? [];
    }

    void Fail(IEnumerable<NubboResError> errors)
    {
        if (!HasFailed) onError(errors);
        HasFailed = true;
    }
}
