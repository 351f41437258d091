/*
 * Fetches pictures of members, emotions, quiz questions and cards through the asset loaders and
 * keeps them in one cache for each kind, under a string key. The member and quiz methods run their
 * own routine and answer by callback, while the card methods return a routine that the caller has
 * to run. LoadQuizPicturesInTurn and DeckCardAssetLoad fill the caches ahead of use, and
 * GetCardSSprite then reads without loading. Clear ends the quiz preload and empties the caches.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Model.Card;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Quiz;
using Duzoru.Util;
using Engine;
using Zephan;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// Keeps the pictures that a battle shows again and again, until it is left. What is kept is handed over within the call.
/// </summary>
public sealed class GvgBattleResourceCacheManager : RootSingleton<GvgBattleResourceCacheManager>
{
    readonly PictureCache<MixImageHolder> qiraMemberLSpriteCache = new(), qiraMemberEmotionSpriteCache = new();
    readonly PictureCache<Sprite> qiraMemberSSpriteCache = new(), cardSSpriteCache = new(), qiraMemberQuizSpriteCache = new();

    Routine? quizPreload;

    static QiraMemberAssetLoader MemberPictures => QiraMemberAssetLoader.Instance;

    public void LoadQiraMemberL(int qiraMemberMstId, Action<MixImageHolder> callback) => Run(qiraMemberLSpriteCache.Load(
        $"{qiraMemberMstId}",
        found => Together.Await(done => MemberPictures.LoadQiraMemberLSprite(qiraMemberMstId, picture =>
        {
            // The picture is handed over before done ends the wait, so the routine never goes on
            // without it.
            found(picture);
            done();
        })),
        picture => callback(picture!)));

    public void LoadQiraMemberS(int qiraMembberMstId, Action<Sprite?> callback) => Run(qiraMemberSSpriteCache.Load(
        $"{qiraMembberMstId}", found => MemberPictures.LoadQiraMemberSSprite(qiraMembberMstId, found), callback));

    /// <summary>
    /// The key holds both the member and the emotion; with the member alone, her second emotion
    /// would get the picture of the first.
    /// </summary>
    public void LoadQiraMemberEmotion(int qiraMemberMstId, EmotionType type, Action<MixImageHolder> callback) =>
        Run(qiraMemberEmotionSpriteCache.Load($"{qiraMemberMstId} {type}",
            found => EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(qiraMemberMstId, (int)type, found),
            picture => callback(picture!)));

    public void LoadQiraMemberQuizSprite(int quizMstId, Action<Sprite?> callback)
    {
        // An unknown question, or one without a picture, gets null within the call and touches no
        // cache. Otherwise the key is made from bundle and resource, so questions that share a
        // picture share one entry.
        if (QuizModelRepository.Instance.FindByQuizMstId(quizMstId) is not { HaveResourceAssetBundle: true } quiz) callback(null);
        else
        {
            Run(qiraMemberQuizSpriteCache.Load($"{quiz.assetBundleName}@{quiz.resourceName}",
                found => MemberPictures.LoadQiraMemberQuizSprite(quiz, found), callback));
        }
    }

    /// <summary>One after the other, so that they never keep the stage waiting. Each is needed only when its question is drawn.</summary>
    public void LoadQuizPicturesInTurn()
    {
        // Held so that Clear can stop the preload midway.
        quizPreload = Run(Steps());

        IEnumerator Steps()
        {
            // The callback ignores the picture, as only the cache entry is wanted. Its done also
            // comes for a question that is answered with null, so that one can't hold up the rest.
            foreach (var quiz in QuizModelRepository.Instance.GetAll().Where(static quiz => quiz.HaveResourceAssetBundle))
                yield return Together.Await(done => LoadQiraMemberQuizSprite(quiz.quizMstId, _ => done()));
        }
    }

    public IEnumerator LoadCardSSprite(CardMstModel mstModel, Action<Sprite?>? callback) => LoadCardSSprite(mstModel.CardMstId, callback);

    public IEnumerator LoadCardSSprite(int cardMstId, Action<Sprite?>? callback) =>
        cardSSpriteCache.Load($"{cardMstId}", found => CardAssetLoader.Instance.LoadCardSSprite(cardMstId, found), callback);

    public IEnumerator LoadCardSSpriteList(IEnumerable<CardMstModel> mstModels, Action? callback)
    {
        // A deck can hold the same card more than once: the ids 5, 5 and 8 make two loads. The
        // callback waits for them all.
        yield return this.RunAll(mstModels.DistinctBy(card => card.CardMstId).Select(card => LoadCardSSprite(card, null)));
        callback?.Invoke();
    }

    /// <summary>
    /// OfType drops the cards that have no master row, so their pictures are not loaded and the
    /// others still are.
    /// </summary>
    public IEnumerator DeckCardAssetLoad(Action? callback) => LoadCardSSpriteList(GvgBattleCardModelRepository.Instance.FindByAll()
        .Select(card => CardMstModelRepository.Instance.GetByCardMstId(card.CardMstId)).OfType<CardMstModel>(), callback);

    /// <summary>
    /// Starts no load, so one of the card loads has to come first.
    /// </summary>
    public Sprite? GetCardSSprite(int cardMstId) => cardSSpriteCache.Find($"{cardMstId}");

    public void ResetCardSSpriteCache() => cardSSpriteCache.Clear();

    public void Clear()
    {
        // Stopped before the caches are emptied, or it would go on to fill the quiz cache again.
        quizPreload?.Stop();
        ResetCardSSpriteCache();
        qiraMemberLSpriteCache.Clear();
        qiraMemberSSpriteCache.Clear();
        qiraMemberEmotionSpriteCache.Clear();
        qiraMemberQuizSpriteCache.Clear();
    }
}
