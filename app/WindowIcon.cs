using System.Collections;
using Engine;
using SkiaSharp;

namespace App;

/// <summary>
/// Is drawn on another thread while the window opens. The first drawing of a run also wakes the drawing library, which takes
/// a third of a second; so no screen has to wait for that.
/// </summary>
sealed class WindowIcon
{
    readonly Task drawing;
    SKImage? picture;

    public WindowIcon(Sprites sprites) => drawing = Task.Run(() => picture = sprites.Draw("title/icon"));

    public IEnumerator PutOn(GameWindow window)
    {
        yield return Wait.For(drawing);
        using (picture)
            if (picture != null) window.SetIcon(picture);
    }
}
