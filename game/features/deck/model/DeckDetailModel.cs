using System.Collections;
using Duzoru.Data.Deck;
using Duzoru.Net.Http.Deck;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Deck;

/// <summary>A slot: one card's place in a main deck or in a team's sub deck.</summary>
public sealed class DeckDetailModel(DeckDetailDataRecord slot)
{
    [Spare] public int DeckDetailDataId => slot.deckDetailDataId;
    public int DeckDataId => slot.deckDataId;
    public int CardDataId => slot.cardDataId;
    public int Index => slot.index;
    public bool IsSubDeck => slot.isSubDeck;

    /// <summary>A <see cref="QiraTeam"/>, for the slot of a sub deck.</summary>
    public int TeamId => slot.teamId;
}

public sealed class DeckDetailModelFactory()
    : ModelFactory<DeckDetailModelFactory, DeckDetailDataRecord, DeckDetailModel>(static row => new(row));

public sealed class DeckDetailModelRepository() : ModelRepository<DeckDetailModelRepository, DeckDetailDataRecord, DeckDetailModel>(
    static row => DeckDetailModelFactory.Instance.Create(row))
{
    public List<DeckDetailModel> GetByRecordList(IEnumerable<DeckDetailDataRecord> records) =>
        [.. records.Select(static row => DeckDetailModelFactory.Instance.Create(row))];

    public List<DeckDetailModel> GetByDeckDataId(int deckDataId) => Read(row => row.deckDataId == deckDataId);

    /// <param name="callback">Receives an empty list for a deck that is gone.</param>
    public IEnumerator GetDeckDetailModelList(int deckId, Action<List<DeckDetailModel>> callback, Errors? onError,
        bool isWithoutMask = false) =>
        CacheOrDownload.Get(GetByDeckDataId(deckId).Count > 0, () => GetByDeckDataId(deckId),
            done => DeckApi.GetDeckDetailDataList(_ => done(), onError, isWithoutMask), callback);

    public IEnumerator GetAllFromDownload(Action<List<DeckDetailModel>> callback, Errors? onError, bool isWithoutMask = false) =>
        DeckApi.GetDeckDetailDataList(_ => callback(GetAll()), onError, isWithoutMask);
}
