using System.Collections;
using Duzoru.Config;
using Engine;
using Zephan;

namespace Duzoru.View.Common;

/// <summary>
/// Pictures for the screens that all features share, by what they show. Each load ends in its callback, with nothing when
/// there is no such picture.
/// </summary>
static class PictureShelf
{
    // in the order of the emotions
    static readonly string[] faces =
        ["smile", "talk", "angry", "sad", "surprised", "puzzled", "scared", "smug", "shy", "laugh", "calm", "hurt", "cross"];

    static readonly string[] moods =
        ["smile", "laugh", "angry", "sad", "surprised", "think", "scared", "smug", "shy", "star", "talk", "sleep", "wink"];

    public static IEnumerator LoadMember(int qiraMemberMstId, Action<Sprite?> callback) => Load($"member/{qiraMemberMstId}", callback);

    public static IEnumerator LoadMemberEmotion(int qiraMemberMstId, int emotionType, Action<Sprite?> callback) =>
        Load($"member/{qiraMemberMstId}/{Of(faces, emotionType)}", callback);

    public static IEnumerator LoadNaviEmotion(int emotionType, Action<Sprite?> callback) => Load($"story/navi/{Of(moods, emotionType)}", callback);

    /// <summary>A picture as the master data name it: "home_stage_day".</summary>
    public static IEnumerator LoadResource(string? resourceName, Action<Sprite?> callback) => Load((resourceName ?? "").Replace('_', '/'), callback);

    static string Of(string[] names, int emotionType) => names[Math.Clamp(emotionType - (int)ConversationConfig.EmotionType.Default, 0, names.Length - 1)];

    static IEnumerator Load(string name, Action<Sprite?> callback)
    {
        var sprites = DefaultContainer.Resolve<Sprites>();
        callback(name != "" && sprites.Has(name) ? sprites.Get(name) : null);
        yield break;
    }
}
