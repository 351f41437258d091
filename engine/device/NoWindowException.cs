namespace Engine;

/// <summary>This machine can't show the game. The message tells a player what to do about it.</summary>
public sealed class NoWindowException(string message) : Exception(message)
{
    internal static NoWindowException NoDisplay(string? why) =>
        new($"There is no screen to open a window on ({why}): start the game from a desktop, or play without one by --steps FILE.");

    internal static NoWindowException NoOpenGl(string? why) =>
        new($"The game can't draw with OpenGL here ({why}): install the graphics driver, or Mesa's (libgl1-mesa-dri).");
}
