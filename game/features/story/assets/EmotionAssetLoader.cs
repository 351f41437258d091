/*
 * Turns emotion numbers into bundle and resource names and loads the faces by them. The public
 * loaders differ only in how they build the two names; all end in LoadEmotionSprite, which leaves
 * the loading to Pictures. Each returns a routine that the caller has to run, and the result
 * arrives through the callback.
 */
using System.Collections;
using Duzoru.Util;
using Zephan;
using static Duzoru.Util.MixImageHolder;

namespace Duzoru.AssetBundle.Emotion;

/// <summary>The faces that the guide and the members make, by the numbers of their emotions.</summary>
public sealed class EmotionAssetLoader : ZephanSingleton<EmotionAssetLoader>
{
    /// <summary>
    /// One bundle holds all of the guide's faces, and the number picks the resource: emotion 2 is
    /// "NaviCharacter002".
    /// </summary>
    public const string NaviCharacterAssetbundleName = "navicharacteremotion", NaviCharacterResourceName = "NaviCharacter{0:D3}";
    /// <summary>
    /// Each member has a bundle of her own. Member 19 with emotion 4 is "QiraMemberEmotion019004"
    /// in "qiramemberemotion019".
    /// </summary>
    public const string QiraMemberAssetbundleName = "qiramemberemotion{0:D3}", QiraMemberResourceName = "QiraMemberEmotion{0:D3}{1:D3}";
    const string NaviMemberAssetbundleName = "navimemberemotion", NaviMemberResourceName = "NaviMember{0:D3}";

    public IEnumerator LoadNaviCharacterEmotionSprite(int emotionType, Action<MixImageHolder>? callback) =>
        LoadEmotionSprite(NaviCharacterAssetbundleName, NaviCharacterResourceName.Filled(emotionType), callback);

    public IEnumerator LoadNaviMemberEmotionSprite(int emotionType, Action<MixImageHolder>? callback) =>
        LoadEmotionSprite(NaviMemberAssetbundleName, NaviMemberResourceName.Filled(emotionType), callback);

    public IEnumerator LoadQiraMemberEmotionSprite(
        int qiraMemberMstId, int emotionType, Action<MixImageHolder>? callback, ImageMode mode = ImageMode.Image)
    {
        var bundle = QiraMemberAssetbundleName.Filled(qiraMemberMstId);
        return LoadEmotionSprite(bundle, QiraMemberResourceName.Filled(qiraMemberMstId, emotionType), callback, mode);
    }

    /// <summary>In the clothes of a story.</summary>
    public IEnumerator LoadQiraMemberQuestEmotionSprite(int qiraMemberMstId, int emotionType,
        string qiraMemberAssetbundleName, string qiraMemberResourceName, Action<MixImageHolder>? callback)
    {
        // The given names are only prefixes: "summer" and "Summer" for member 19 with emotion 4
        // give the bundle "summer_019" and the resource "Summer019004". Only the bundle has the
        // underscore.
        var bundle = $"{qiraMemberAssetbundleName}_{qiraMemberMstId:D3}";
        return LoadEmotionSprite(bundle, $"{qiraMemberResourceName}{qiraMemberMstId:D3}{emotionType:D3}", callback);
    }

    public IEnumerator LoadEmotionSprite(
        string assetBundleName, string resourceName, Action<MixImageHolder>? callback, ImageMode mode = ImageMode.Image) =>
        Pictures.LoadMixed(assetBundleName, resourceName, mode, callback);
}
