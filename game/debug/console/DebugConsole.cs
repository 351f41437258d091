using System.Numerics;
using Engine;
using Zephan;

namespace Duzoru.Development.View;

/// <summary>
/// Lies over every scene and every mask. F12 or three taps into the upper left corner open it, Escape closes it.
/// Its panel is made when it's first wanted.
/// </summary>
public sealed class DebugConsole : Component
{
    const int TapsToOpen = 3;
    const float CornerSize = 90, LongestPause = 1;

    DebugConsolePanel? panel;
    int taps;
    double lastTap;

    [Authored] Node panelTemplate = null!;

    /// <summary>Nothing for a player.</summary>
    public static ref DebugConsole? Current => ref RunningGame.Keeps<DebugConsole?>();

    public LogTail Tail { get; } = new();

    public bool IsOpen => panel.IsAlive() && panel.Node.Active;

    public void Show()
    {
        if (!panel.IsAlive()) panel = panelTemplate.Copy(Node).Get<DebugConsolePanel>();
        panel!.Node.Active = true;
    }

    public void Hide()
    {
        if (IsOpen) panel!.Node.Active = false;
    }

    public void DestroyPanel()
    {
        if (panel.IsAlive()) panel.Node.Destroy();
    }

    protected override void OnCreated()
    {
        Current = this;
        Log.Written += Tail.Add;
    }

    protected override void OnStarted() => World.ExpectPictures(panelTemplate.Get<DebugConsolePanel>()!.Templates);

    protected override void OnDestroyed() => Log.Written -= Tail.Add;

    protected override void OnFrame()
    {
        for (var i = 0; i < World.Happened.Count; i++)
            switch (World.Happened[i])
            {
                case KeyPressed { Key: "F12" }: Show(); break;
                case KeyPressed { Key: "Escape" }: Hide(); break;
                case PointerReleased tap: Count(tap.At); break;
            }
    }

    // it only watches, so that whatever lies in the corner can still be pressed
    void Count(Vector2 at)
    {
        var isInCorner = at.X < CornerSize && at.Y > World.ScreenSize.Y - CornerSize;
        taps = !isInCorner ? 0 : World.Now - lastTap > LongestPause ? 1 : taps + 1;
        lastTap = World.Now;
        if (taps == TapsToOpen) Show();
    }
}
