/*
 * Turns the numbers of members and emotions into names of bundles and assets, and loads the face
 * into a MixImageHolder. The public methods differ only in how they build the names; all end in
 * LoadEmotionSprite, which passes them to Pictures. Numbers are padded to three digits, and a
 * longer one is kept whole.
 */
using System.Collections;
using Duzoru.Util;
using Zephan;

namespace Duzoru.AssetBundle.Emotion;

/// <summary>The faces that the guide and the members make, by the numbers of their emotions.</summary>
public sealed class EmotionAssetLoader : ZephanSingleton<EmotionAssetLoader>
{
    const string NaviCharacterAssetbundleName = "navicharacteremotion", NaviMemberAssetbundleName = "navimemberemotion";

    /// <summary>
    /// All these faces share one bundle, and the number only picks the asset: emotion 7 is
    /// "NaviCharacter007".
    /// </summary>
    public IEnumerator LoadNaviCharacterEmotionSprite(int emotionType, Action<MixImageHolder>? callback) =>
        LoadEmotionSprite(NaviCharacterAssetbundleName, $"NaviCharacter{emotionType:D3}", callback);

    public IEnumerator LoadNaviMemberEmotionSprite(int emotionType, Action<MixImageHolder>? callback) =>
        LoadEmotionSprite(NaviMemberAssetbundleName, $"NaviMember{emotionType:D3}", callback);

    /// <summary>
    /// Each member has a bundle of their own. Member 12 with emotion 3 is "QiraMemberEmotion012003"
    /// in "qiramemberemotion012". In a story the bundle's name has an underscore before the
    /// member's number, the asset's has none.
    /// </summary>
    public IEnumerator LoadQiraMemberEmotionSprite(
        int qiraMemberMstId, int emotionType, Action<MixImageHolder>? callback, MixImageHolder.ImageMode mode = MixImageHolder.ImageMode.Image) =>
        LoadEmotionSprite($"qiramemberemotion{qiraMemberMstId:D3}", $"QiraMemberEmotion{qiraMemberMstId:D3}{emotionType:D3}", callback, mode);

    /// <summary>In the clothes of a story.</summary>
    public IEnumerator LoadQiraMemberQuestEmotionSprite(
        int qiraMemberMstId, int emotionType, string qiraMemberAssetbundleName, string qiraMemberResourceName, Action<MixImageHolder>? callback) =>
        LoadEmotionSprite($"{qiraMemberAssetbundleName}_{qiraMemberMstId:D3}", $"{qiraMemberResourceName}{qiraMemberMstId:D3}{emotionType:D3}", callback);

    /// <summary>
    /// For callers that have both names ready. Only here and for a member's usual faces can the
    /// mode be chosen; the others use Image.
    /// </summary>
    public IEnumerator LoadEmotionSprite(
        string assetBundleName, string resourceName, Action<MixImageHolder>? callback, MixImageHolder.ImageMode mode = MixImageHolder.ImageMode.Image) =>
        Pictures.LoadMixed(assetBundleName, resourceName, mode, callback);
}
