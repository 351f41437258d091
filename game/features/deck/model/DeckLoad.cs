using System.Collections;
using Duzoru.Model.Card;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Zephan.Http;

namespace Duzoru.Model.Deck;

/// <summary>Fetches what the screens need of one deck. The first failure is told, and ends it.</summary>
public sealed class DeckLoad(Errors onError)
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
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => User = user, Fail);
        if (!HasFailed && deckDataId != 0) yield return DeckModelRepository.Instance.GetDeckModel(deckDataId, deck => Deck = deck, Fail);
        if (!HasFailed && deckDataId != 0)
            yield return DeckDetailModelRepository.Instance.GetDeckDetailModelList(deckDataId, slots => Slots = slots, Fail);
        if (!HasFailed) yield return JobBonusModelRepository.Instance.GetJobBonusModel(bonus => JobBonus = bonus, Fail);
        if (HasFailed) yield break;

        List<CardModel>? cards = null;
        yield return areCardsDownloaded
            ? CardModelRepository.Instance.GetAllFromDownload(found => cards = found, Fail, isBlock: true)
            : CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, Fail, isBlock: true);
        // a call that the player gives up on the way to the title tells nobody
        HasFailed |= cards == null || User == null;
        Cards = cards ?? [];
    }

    void Fail(IEnumerable<NubboResError> errors)
    {
        HasFailed = true;
        onError(errors);
    }
}
