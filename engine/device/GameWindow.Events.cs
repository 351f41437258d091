using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class GameWindow
{
    // the release of a button that was held while the window went away never comes: SDL takes it for held still, and
    // doesn't tell when it is pressed next
    bool pressUntold;

    /// <summary>As the system has it, whatever SDL takes it for.</summary>
    static bool IsHeld => SDL_GetGlobalMouseState(null, null).HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK);

    /// <summary>Reads what happens until the next frame is due.</summary>
    void Listen(World world, Pace pace)
    {
        SDL_Event happened;
        while (true)
        {
            while (SDL_PollEvent(&happened)) Take(world, happened);
            var left = pace.Wait;
            if (closing || left <= 0 && !suspended) return;
            // put aside, a phone's game stands still until it is taken up again
            if (SDL_WaitEventTimeout(&happened, suspended ? 500 : (int)Math.Ceiling(left * 1000))) Take(world, happened);
        }
    }

    void Take(World world, in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                closing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
            case SDL_EventType.SDL_EVENT_DID_ENTER_BACKGROUND:
                Suspend(world, true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED or SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                Suspend(world, false);
                break;
            // a press may have ended while another window was in front, which SDL doesn't hear either
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED when world.Pointer.IsDown && !IsHeld:
                world.Pointer.Lose();
                pressUntold = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                resizedAt = world.RealNow;
                world.Touch();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                world.Touch();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when pressUntold && IsHeld:
                TellPress(world, happened.motion.x, happened.motion.y);
                goto default;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when pressUntold && happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                TellPress(world, happened.button.x, happened.button.y);
                goto default;
            default:
                if (WindowInput.Read(happened, Box) is { } input) world.Inputs.Enqueue(input);
                break;
        }
    }

    void TellPress(World world, float x, float y)
    {
        pressUntold = false;
        var press = new SDL_MouseButtonEvent
        {
            type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = (byte)SDLButton.SDL_BUTTON_LEFT, x = x, y = y,
        };
        Take(world, new SDL_Event { button = press });
    }

    void Suspend(World world, bool value)
    {
        if (suspended == value) return;
        suspended = value;
        if (value) pressUntold = SDL_GetMouseState(null, null).HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK);
        world.Suspend(value);
    }
}
