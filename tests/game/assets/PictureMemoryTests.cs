/*
 * Shows a picture in an image, takes it away again and keeps only a weak reference, which must be
 * empty after garbage collection.
 */
using System.Runtime.CompilerServices;
using Engine;
using LumoCommon.AssetBundles;
using Zephan;

namespace Tests.Assets;

public sealed class PictureMemoryTests
{
    [Fact]
    public void A_picture_goes_with_the_last_who_shows_it()
    {
        using var game = new GameWorld();
        Downloaded.Put("Common/items", "Drink");
        var picture = Load(game);
        game.Frames(3);
        // What a finalizer releases can be collected only in a later round, hence several.
        for (var i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        Assert.False(picture.TryGetTarget(out _));
    }

    /// <summary>
    /// Not inlined, because the image and texture locals could otherwise live on in the test
    /// method's frame and keep the picture from being collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference<Texture> Load(GameWorld game)
    {
        var image = game.Canvas.AddChild("Image").Add<Image>();
        ZephanCoroutine.Process(AssetLoader.Instance.LoadSpriteFromAssetBundle("Common/items", "Drink", sprite => image.Sprite = sprite));
        game.Frames(3);
        var texture = new WeakReference<Texture>(image.Sprite!.Texture);
        image.Sprite = null;
        return texture;
    }
}
