using System.Collections;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Common;

/// <summary>The faces of everybody in a story, loaded before it begins.</summary>
/// <param name="load">Fetches the face of a key.</param>
sealed class StoryFaces<T>(Func<T, Action<MixImageHolder>, IEnumerator> load) where T : notnull
{
    readonly Dictionary<T, MixImageHolder> faces = [];

    public IEnumerator Load(IEnumerable<T> keys)
    {
        foreach (var key in keys.Distinct())
        {
            // one a frame, so that the screen goes on meanwhile
            yield return null;
            yield return load(key, face => faces[key] = face);
        }
    }

    /// <summary>Shows a face that stands on its container's place. Nothing for one that couldn't be had.</summary>
    public Image? Place(T key, Node container)
    {
        if (faces.GetValueOrDefault(key) is not { ImageSprite: { } sprite } face) return null;
        var node = container.AddChild(sprite.Name);
        node.Area!.Pivot = new(0.5f, 0);
        var image = node.Add<Image>();
        face.SetImage(image);
        image.Color = Color.White.WithAlpha(0);
        image.CatchesTaps = false;
        image.SetNativeSize();
        return image;
    }
}
