/*
 * Puts a cache in front of the asset loaders for member pictures, card pictures and effect
 * templates. Each load names a key and a loader; PictureCache gets both, along with the caller's
 * callback. The large member picture starts loading by itself, while the other methods return a
 * routine that does nothing until the caller runs it. Clear empties all four caches together.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.AssetBundle.QuestBattle;
using Duzoru.Model.Card;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Engine;
using Zephan;

namespace Duzoru.Manager.QuestBattle;

/// <summary>
/// Keeps the pictures and effects that a battle shows again and again, until the battle is left. What is kept is handed over within
/// the call; a load without a callback only fills the cache.
/// </summary>
public sealed class QuestBattleResourceCacheManager : RootSingleton<QuestBattleResourceCacheManager>
{
    readonly PictureCache<MixImageHolder> qiraMemberLImageHolderCache = new();
    /// <summary>
    /// Kept apart although both hold sprites: member 7 and card 7 share the key "7".
    /// </summary>
    readonly PictureCache<Sprite> qiraMemberSImageCache = new(), cardSSpriteCache = new();
    readonly PictureCache<Node> effectTemplateCache = new();

    public void LoadQiraMemberLSprite(QiraMemberMstModel mstModel, Action<MixImageHolder>? callback) =>
        Run(qiraMemberLImageHolderCache.Load($"{mstModel.QiraMemberMstId}",
            found => Together.Await(done => QiraMemberAssetLoader.Instance.LoadQiraMemberLRenderer(mstModel, true, picture =>
            {
                // The picture is handed over before done ends the wait, so the routine doesn't
                // finish without it.
                found(picture);
                done();
            })),
            picture => callback?.Invoke(picture!)));

    public IEnumerator LoadQiraMemberSSprite(QiraMemberMstModel mstModel, Action<Sprite?>? callback) => qiraMemberSImageCache.Load(
        $"{mstModel.QiraMemberMstId}", found => QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(mstModel, found), callback);

    public IEnumerator LoadCardSSprite(int cardMstId, Action<Sprite?>? callback) =>
        cardSSpriteCache.Load($"{cardMstId}", found => CardAssetLoader.Instance.LoadCardSSprite(cardMstId, found), callback);

    /// <summary>
    /// Goes by the id alone, so it shares its entry with the overload above.
    /// </summary>
    public IEnumerator LoadCardSSprite(CardMstModel cardMstModel, Action<Sprite?>? callback) =>
        LoadCardSSprite(cardMstModel.CardMstId, callback);

    /// <summary>
    /// The name is enough as a key, because the effects come from a single bundle.
    /// </summary>
    public IEnumerator LoadEffectTemplate(string name, Action<Node?>? callback) =>
        effectTemplateCache.Load(name, found => QuestBattleEffectAssetLoader.Instance.LoadEnemySkillEffect(name, found), callback);

    /// <summary>
    /// A cache that is added to this class has to be emptied here too, or its contents outlive the
    /// battle.
    /// </summary>
    public void Clear()
    {
        qiraMemberLImageHolderCache.Clear();
        qiraMemberSImageCache.Clear();
        cardSSpriteCache.Clear();
        effectTemplateCache.Clear();
    }
}
