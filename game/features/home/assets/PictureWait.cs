using Engine;

namespace Duzoru.View.MyPage;

static class PictureWait
{
    const float LongestSeconds = 10;

    /// <summary>Waits for a picture, but not for ever: whatever stands in its place will do.</summary>
    public static IWait Until(Func<bool> hasCome)
    {
        var world = World.Current;
        var end = world.Now + LongestSeconds;
        return Wait.Until(() => hasCome() || world.Now >= end);
    }
}
