using System.Collections;
using Duzoru.AssetBundle.Background;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The pictures of a background by their names, between their bundle and their renderers.</summary>
sealed class BackgroundPieces
{
    const int Tries = 3;

    readonly Dictionary<string, Sprite?> loaded = [];
    readonly List<SpriteRenderer> dressed = [];

    /// <summary>The first picture brings the bundle, and so is worth several tries.</summary>
    public IEnumerator LoadFirst(string bundle, string name, Sprite placeholder)
    {
        for (var tries = 0; tries < Tries; tries++)
        {
            yield return Load(bundle, name);
            if (loaded[name] != null) yield break;
        }
        loaded[name] = placeholder;
    }

    public IEnumerator Load(string bundle, string name) =>
        GvgBackgroundAssetLoader.Instance.LoadSpriteFromAssetBundle(bundle, name, sprite => loaded[name] = sprite);

    /// <summary>A picture that didn't come leaves them empty.</summary>
    public void Put(string name, params IEnumerable<SpriteRenderer> renderers)
    {
        foreach (var renderer in renderers)
        {
            renderer.Sprite = loaded.GetValueOrDefault(name);
            dressed.Add(renderer);
        }
    }

    /// <summary>Forgets the pictures; the renderers keep theirs.</summary>
    public void Clear() => loaded.Clear();

    /// <summary>Empties every renderer that was given a picture.</summary>
    public void TakeOff()
    {
        foreach (var renderer in dressed) renderer.Sprite = null;
        dressed.Clear();
    }
}
