/*
 * Reads the player's decks from the local database and downloads them when they are missing. The
 * GetBy methods look only at what is stored and answer at once. The coroutines go through Need,
 * which pairs such a read with a download of the whole deck list and hands the result to a
 * callback. UpdateModel is the one way here to write a deck back.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Duzoru.Data.Deck;
using Duzoru.Net.Http.Deck;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Deck;

/// <summary>The player's decks. Every request ends in its callback or in its error handler, also when the deck is gone.</summary>
public sealed class DeckModelRepository()
    : ModelRepository<DeckModelRepository, DeckDataRecord, DeckModel>(static row => DeckModelFactory.Instance.Create(row))
{
    const string NoDeck = "デッキデータが存在しません。";

    /// <summary>
    /// Null when no stored deck has the id; callers have to check.
    /// </summary>
    public DeckModel? GetByDeckDataId(int deckDataId) => Read(row => row.deckDataId == deckDataId).FirstOrDefault();
    public DeckModel? GetByIsQuest() => GetAll().Find(static deck => deck.IsQuest);
    public DeckModel? GetGvgDeck() => GetAll().Find(static deck => deck.IsGvg);

    [return: NotNullIfNotNull(nameof(record))]
    public DeckModel? GetByDeckRecord(DeckDataRecord? record) => DeckModelFactory.Instance.Create(record);

    public List<DeckModel> GetByDeckRecordList(IEnumerable<DeckDataRecord> records) => [.. records.Select(row => GetByDeckRecord(row))];

    /// <summary>A deck that has nothing yet, not even a name.</summary>
    public DeckModel GetInitData() => GetByDeckRecord(new());

    /// <summary>Stores whether it is the quest deck, and nothing else: the totals are the server's.</summary>
    public void UpdateModel(DeckModel model)
    {
        // Looks for the stored row first, so a model without one, such as that of GetInitData, is
        // logged and not inserted.
        if (Rdb.Instance.GetDataSync<DeckDataRecord>().Find(row => row.deckDataId == model.DeckDataId) is not { } stored)
        {
            Log.Warning("In Deck, no record you wanna update model exist");
            return;
        }
        stored.isQuest = model.IsQuest;
        Rdb.Instance.RegistrationDataAtLocalDB(stored);
    }

    public IEnumerator GetDeckModelList(Action<List<DeckModel>> callback, Errors? onError = null) => Need(AllIfAny, callback, onError);

    /// <summary>
    /// If deck 7 isn't stored, the whole list is downloaded and 7 is looked up again; if it is
    /// still missing, onError gets the NoDeck message.
    /// </summary>
    public IEnumerator GetDeckModel(int deckId, Action<DeckModel> callback, Errors? onError = null) =>
        Need(() => GetByDeckDataId(deckId), callback, onError);

    public IEnumerator GetGvgDeckDataModel(Action<DeckModel> callback, Errors? onError) => Need(GetGvgDeck, callback, onError);

    public IEnumerator GetDeckModelListFromDownload(Action<List<DeckModel>> callback, Errors? onError = null) =>
        Need(AllIfAny, callback, onError, isAlwaysDownloaded: true);

    /// <summary>
    /// Turns an empty list into null, because Need takes null, not an empty list, as the sign that
    /// nothing was found.
    /// </summary>
    List<DeckModel>? AllIfAny() => GetAll() is [_, ..] decks ? decks : null;

    /// <summary>
    /// The download's answer is ignored: the result comes from read, which relies on the request
    /// having stored the decks.
    /// </summary>
    static IEnumerator Need<T>(Func<T?> read, Action<T> callback, Errors? onError, bool isAlwaysDownloaded = false) where T : class =>
        CacheOrDownload.Need(read, done => DeckApi.GetDeckDataList(_ => done(), onError), callback, onError, NoDeck, isAlwaysDownloaded);
}
