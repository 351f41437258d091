/*
 * Identifies a speaker with a face by value, so that equal ones share a key in StoryFaces and
 * StorySide can tell whether anything changed. LoadFace chooses the loader for that value and
 * passes the picture to the callback.
 */
using System.Collections;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Who speaks a line, with which face.</summary>
/// <param name="MemberId">0 for the navigator.</param>
/// <param name="Bundle">With the resource: in the clothes of this story.</param>
readonly record struct StorySpeaker(int MemberId, int Emotion, string? Bundle = null, string? Resource = null)
{
    public bool IsNavi => MemberId == 0;

    /// <summary>
    /// The first match wins: the navigator ignores a resource, and the default emotion gets the
    /// portrait only where no resource is named.
    /// </summary>
    public IEnumerator LoadFace(Action<MixImageHolder> callback) => this switch
    {
        { IsNavi: true } => EmotionAssetLoader.Instance.LoadNaviCharacterEmotionSprite(Emotion, callback),
        { Resource: null or "", Emotion: (int)ConversationConfig.EmotionType.Default } => LoadPortrait(MemberId, callback),
        { Resource: null or "" } => EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(MemberId, Emotion, callback),
        _ => EmotionAssetLoader.Instance.LoadQiraMemberQuestEmotionSprite(MemberId, Emotion, Bundle ?? "", Resource, callback),
    };

    static IEnumerator LoadPortrait(int memberId, Action<MixImageHolder> callback)
    {
        MixImageHolder? portrait = null;
        QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(memberId, came => portrait = came);
        // This loader answers through a callback, so the routine polls the local and ends only
        // once the face was handed on.
        yield return Wait.Until(() => portrait != null);
        callback(portrait!);
    }
}
