using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.Net.Common;
using Duzoru.Util;
using Engine;
using LumoCommon.AssetBundles;

namespace Duzoru.AssetBundle;

/// <summary>
/// What the loaders of all kinds of pictures share. A loader only knows what its pictures are called; each of its loads is
/// run by the caller and ends in its callback, with nothing when there is no such picture.
/// </summary>
static class Pictures
{
    /// <summary>Every picture with a mask of its own has it beside it, under its own name and this.</summary>
    public const string Mask = "Mask";

    /// <summary>The seconds for which the player waits for a picture.</summary>
    public const float Patience = 8;

    public static IEnumerator LoadSprite(string? bundle, string? asset, Action<Sprite?>? callback) =>
        AssetLoader.Instance.LoadSpriteFromAssetBundle($"Common/{bundle}", asset ?? "", callback);

    public static IEnumerator LoadTexture(string? bundle, string? asset, Action<Texture?>? callback) =>
        AssetLoader.Instance.LoadTexture2DFromAssetBundle($"Common/{bundle}", asset ?? "", callback);

    /// <summary>A part of a texture as a picture of its own.</summary>
    public static IEnumerator LoadCut(string? bundle, string? asset, Rect cut, Action<Sprite?>? callback) =>
        LoadTexture(bundle, asset, texture => callback?.Invoke(texture == null ? null : new Sprite(texture, cut, new(0.5f))));

    public static IEnumerator LoadMixed(string? bundle, string? asset, MixImageHolder.ImageMode mode, Action<MixImageHolder>? callback)
    {
        Texture? main = null, mask = null;
        yield return LoadTexture(bundle, asset, texture => main = texture);
        yield return LoadTexture(bundle, asset + Mask, texture => mask = texture);
        callback?.Invoke(new MixImageHolder(main, mask, MixImageHolder.Whole, mode, 0.5f, 0.5f));
    }

    /// <summary>
    /// For what a screen or popup shows from the first. The player sees at once that her tap was heard, and can press nothing
    /// meanwhile; but she never waits for long: then whatever stands in the picture's place will do until it comes.
    /// </summary>
    public static IEnumerator Await(this Component owner, IEnumerator load)
    {
        var loading = owner.Run(load);
        if (!loading.Ended) yield return Busy.While(Together.AwaitAtMost(Patience, () => loading.Ended));
    }

    /// <param name="open">Called once, with nothing for a picture that is late.</param>
    public static IEnumerator Await(this Component owner, Func<Action<Sprite?>, IEnumerator> load, Action<Sprite?> open)
    {
        Sprite? picture = null;
        yield return owner.Await(load(found => picture = found));
        open(picture);
    }

    /// <summary>Runs a load with the scene that is being played, and ends with it.</summary>
    public static void RunWithScene(IEnumerator load) =>
        BaseController.Tell<ICoroutineEventHandler>(scene => scene.StartCoroutineFromController(load));
}
