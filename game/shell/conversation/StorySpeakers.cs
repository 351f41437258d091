using System.Collections;
using Duzoru.AssetBundle.Emotion;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Who speaks a line, with which face.</summary>
/// <param name="MemberId">0 for the navigator.</param>
readonly record struct StorySpeaker(int MemberId, int Emotion, string? Resource)
{
    public bool IsNavi => MemberId == 0;
}

/// <summary>The pictures of everybody in a story, loaded before it begins.</summary>
sealed class StorySpeakers
{
    readonly Dictionary<StorySpeaker, Sprite?> pictures = [];

    /// <summary>Nothing for a picture that couldn't be had.</summary>
    public Sprite? Find(StorySpeaker speaker) => pictures.GetValueOrDefault(speaker);

    public IEnumerator Load(IEnumerable<StorySpeaker> speakers)
    {
        foreach (var speaker in speakers.Distinct())
        {
            // one a frame, so that the screen goes on meanwhile
            yield return null;
            yield return Load(speaker, picture => pictures[speaker] = picture);
        }
    }

    static IEnumerator Load(StorySpeaker speaker, Action<Sprite?> callback) => speaker.IsNavi
        ? EmotionAssetLoader.Instance.LoadNaviCharacterEmotionSprite(speaker.Emotion, picture => callback(picture.ImageSprite))
        : EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(speaker.MemberId, speaker.Emotion, picture => callback(picture.ImageSprite));
}
