using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Turns what the window reports into what the game understands.</summary>
static class WindowInput
{
    /// <param name="box">Measured in the window's own units, in which the pointer is reported.</param>
    public static InputEvent? Read(in SDL_Event happened, in Letterbox box) => happened.Type switch
    {
        SDL_EventType.SDL_EVENT_MOUSE_MOTION => new PointerMoved(box.ToScreen(new Vector2(happened.motion.x, happened.motion.y))),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN => Press(happened.button, box),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT =>
            new PointerReleased(box.ToScreen(new Vector2(happened.button.x, happened.button.y))),
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL => Turn(happened.wheel, box),
        SDL_EventType.SDL_EVENT_KEY_DOWN => Key(happened.key),
        SDL_EventType.SDL_EVENT_TEXT_INPUT => new TextEntered(happened.text.GetText() ?? ""),
        SDL_EventType.SDL_EVENT_TEXT_EDITING => Compose(happened.edit.GetText() ?? "", happened.edit.start, happened.edit.length),
        _ => null,
    };

    static PointerPressed? Press(in SDL_MouseButtonEvent button, in Letterbox box)
    {
        if (button.Button != SDLButton.SDL_BUTTON_LEFT) return null;
        var at = box.ToScreen(new Vector2(button.x, button.y));
        // the bars beside the screen are no part of the phone
        return new Rect(0, 0, box.Screen.X, box.Screen.Y).Contains(at) ? new PointerPressed(at) : null;
    }

    static WheelTurned Turn(in SDL_MouseWheelEvent wheel, in Letterbox box)
    {
        var sign = wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
        return new WheelTurned(box.ToScreen(new Vector2(wheel.mouse_x, wheel.mouse_y)), new Vector2(wheel.x, wheel.y) * sign);
    }

    static KeyPressed Key(in SDL_KeyboardEvent key)
    {
        var name = key.key switch
        {
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => "Enter",
            SDL_Keycode.SDLK_AC_BACK => "Escape",
            _ => SDL_GetKeyName(key.key) ?? "",
        };
        // on a Mac the command key does what control does elsewhere
        var shift = (key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
        var command = (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        return new KeyPressed(name, shift, command, key.repeat);
    }

    /// <summary>The input method counts whole characters, we count 16-bit units; it says -1 for what it doesn't know.</summary>
    internal static TextComposed Compose(string text, int start, int length)
    {
        var caret = start < 0 ? text.Length : Units(text, start);
        var end = length <= 0 ? caret : Units(text, start + length);
        return new TextComposed(text, caret, Math.Max(0, end - caret));
    }

    static int Units(string text, int characters)
    {
        var units = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            if (characters-- <= 0) break;
            units += rune.Utf16SequenceLength;
        }
        return units;
    }
}
