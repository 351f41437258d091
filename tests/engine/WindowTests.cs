using System.Numerics;
using Engine;

namespace Tests;

public class WindowTests
{
    /// <summary>A window of another shape has bars beside or above the screen.</summary>
    [Theory]
    [InlineData(750, 1334, 0, 0)]
    [InlineData(1500, 1334, 375, 0)]
    [InlineData(375, 867, 0, 100)]
    public void Points_find_the_told_screen_and_back(int width, int height, float left, float top)
    {
        var box = new Letterbox(new Vector2(750, 1334), new Vector2(width, height));

        Assert.Equal(new Vector2(0, 1334), box.ToScreen(new Vector2(left, top)));
        Assert.Equal(new Vector2(750, 0), box.ToScreen(new Vector2(width - left, height - top)));
        var caret = box.ToWindow(new Rect(100, 1234, 50, 40));
        Assert.Equal(new Vector2(100, 1274), box.ToScreen(caret.Min));
        Assert.Equal(new Vector2(150, 1234), box.ToScreen(caret.Max));
    }

    /// <summary>A pixel that the game covered in part would show as a line along its edge.</summary>
    [Theory]
    [InlineData(674, 1200, 0, 0)]
    [InlineData(675, 1200, 0, 0)]
    [InlineData(1280, 720, 437, 0)]
    public void The_game_takes_up_whole_pixels(int width, int height, float left, float top)
    {
        var box = new Letterbox(new Vector2(750, 1334), new Vector2(width, height));

        Assert.Equal(new Rect(left, top, width - left * 2, height - top * 2), box.Place);
    }

    /// <summary>𠮷 takes two 16-bit units; the input method counts it as one character.</summary>
    [Theory]
    [InlineData(2, 1, 3, 1)]
    [InlineData(0, 2, 0, 3)]
    [InlineData(1, -1, 2, 0)]
    [InlineData(-1, -1, 5, 0)]
    [InlineData(3, 9, 4, 1)]
    public void The_caret_of_composed_text_is_counted_in_our_units(int start, int length, int caret, int marked) =>
        Assert.Equal(new TextComposed("𠮷のやま", caret, marked), WindowInput.Compose("𠮷のやま", start, length));
}
