using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>The native window: hands the player's doings to a world and shows it, frame by frame.</summary>
public sealed unsafe partial class GameWindow : IDisposable
{
    // after a hitch the game goes on where it was instead of jumping ahead
    const float LongestFrame = 0.25f;

    // while its edge is dragged, the pictures are stretched: drawing all of them anew takes longer than a frame
    const double SecondsToSettle = 0.3;

    readonly SDL_Window* window;
    readonly GlSurface surface;
    readonly Surround surround;
    volatile bool closing;
    bool suspended;
    double? resizedAt;
    float scale;

    /// <param name="screen">The screen that the game is told of, in pixels. The window may have any size.</param>
    /// <param name="side">Draws what stands left of the game, and mirrored on its right, in a window that is wider.</param>
    public GameWindow(string title, Vector2 screen, Func<SKImage?>? side = null)
    {
        (Screen, surround) = (screen, new Surround(side ?? (static () => null)));
        // we show the composed text ourselves; the input method keeps its list of candidates
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        // a click on a button counts, also the one that brings the window to the front
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // the desktop's lists and volume settings name the game by these
        SDL_SetAppMetadata(title, null, AppDomain.CurrentDomain.FriendlyName);
        // it would take a signal for a click on the window's cross, which a game that is stuck never sees
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        if (!FindDisplay(out var fault)) throw NoWindowException.NoDisplay(fault);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);

        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) room = new SDL_Rect { w = (int)screen.X, h = (int)screen.Y };
        var size = Fit(room);
        window = SDL_CreateWindow(title, (int)size.X, (int)size.Y,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null) throw NoWindowException.NoOpenGl(SDL_GetError());
        MakeRoomForFrame(room);
        SDL_StopTextInput(window);
        surface = new GlSurface(window);
    }

    public Vector2 Screen { get; }

    /// <summary>How many pictures it has shown: few, on a screen where little changes.</summary>
    public int Pictures { get; private set; }

    /// <summary>Gets each frame, from the step to the picture, and runs it; a bench measures it so.</summary>
    public Action<Action> AroundFrame { get; set; } = static frame => frame();

    internal SDL_Window* Handle => window;

    /// <summary>From the window's own units, in which pointer and typing area are told.</summary>
    internal Letterbox Box
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return new Letterbox(Screen, new Vector2(width, height));
        }
    }

    /// <summary>A box of the desktop's, for a game that can't open. Comes back once it is closed, or at once without a display.</summary>
    public static void Tell(string title, string message)
    {
        if (FindDisplay(out _)) SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    static bool FindDisplay(out string? fault)
    {
        fault = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) ? null : SDL_GetError();
        // without a display SDL falls back to a screen that nobody sees
        if (SDL_GetCurrentVideoDriver() is "offscreen" or "dummy") fault = "no display is set";
        return fault == null;
    }

    /// <summary>What stands for the window in the desktop's bars and lists.</summary>
    public void SetIcon(SKImage icon)
    {
        using var pixels = new SKBitmap(new SKImageInfo(icon.Width, icon.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        icon.ReadPixels(pixels.Info, pixels.GetPixels());
        var picture = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, pixels.GetPixels(), pixels.RowBytes);
        // some desktops take none
        SDL_SetWindowIcon(window, picture);
        SDL_DestroySurface(picture);
    }

    internal void Hide() => SDL_HideWindow(window);

    /// <summary>Plays until the window is closed or the game quits.</summary>
    public void Run(World world)
    {
        world.ScreenSize = Screen;
        world.Show = () => Show(world);
        using var signals = new EndSignals(Close);
        var pace = new Pace(world);
        var seconds = 0f;
        var step = () => world.Step(seconds);
        while (!closing)
        {
            Listen(world, pace);
            if (closing) break;
            seconds = MathF.Min((float)pace.Begin(), LongestFrame);
            AroundFrame(step);
            if (world.RealNow - resizedAt > SecondsToSettle)
            {
                resizedAt = null;
                world.Touch();
            }
        }
        world.Show = null;
        world.Quit();
    }

    /// <summary>Ends <see cref="Run"/> after the frame that is on. Any thread may ask for it.</summary>
    public void Close() => closing = true;

    void Show(World world)
    {
        var picture = surface.Begin();
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        var place = new Letterbox(Screen, new Vector2(width, height)).Place;
        surround.Paint(picture.Canvas, place, surface.KeepsPixels);
        if (resizedAt == null || scale == 0) scale = MathF.Min(place.Width, world.Resolution?.X ?? place.Width) / Canvas.Width;
        world.DrawTo(picture.Canvas, place, scale);
        surface.End();
        Pictures++;
    }

    /// <summary>As large as there is room for.</summary>
    Vector2 Fit(in SDL_Rect room) => Screen * MathF.Min(room.w / Screen.X, room.h / Screen.Y);

    /// <summary>The desktop puts a title bar and edges around the window, and tells only now how thick they are.</summary>
    void MakeRoomForFrame(SDL_Rect room)
    {
        int top, left, bottom, right;
        if (!SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right) || top + left + bottom + right == 0) return;
        room = new SDL_Rect { x = room.x + left, y = room.y + top, w = room.w - left - right, h = room.h - top - bottom };
        var size = Fit(room);
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        SDL_SetWindowPosition(window, room.x + (room.w - (int)size.X) / 2, room.y + (room.h - (int)size.Y) / 2);
    }

    public void Dispose()
    {
        surround.Dispose();
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
