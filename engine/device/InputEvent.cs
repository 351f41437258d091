using System.Numerics;

namespace Engine;

/// <summary>
/// What a player did, as the device reports it and as tests and files of steps make it up.
/// Places are pixels of the screen that the game is told of, from its lower left corner.
/// </summary>
public abstract record InputEvent;

public sealed record PointerPressed(Vector2 At) : InputEvent;
public sealed record PointerMoved(Vector2 At) : InputEvent;
public sealed record PointerReleased(Vector2 At) : InputEvent;

/// <summary>The wheel turned by so many notches, upwards positive.</summary>
public sealed record WheelTurned(Vector2 At, Vector2 Notches) : InputEvent;

/// <param name="Key">Its plain name: "Escape", "Enter", "Left", "A" ...</param>
public sealed record KeyPressed(string Key, bool Shift = false, bool Control = false, bool Repeated = false) : InputEvent;

/// <summary>Finished text, typed or chosen from the input method.</summary>
public sealed record TextEntered(string Text) : InputEvent;

/// <summary>What the input method is still composing, shown in the field at the caret; empty when it ends.</summary>
/// <param name="Caret">The caret within that text.</param>
/// <param name="Marked">How many characters from the caret on are being converted.</param>
public sealed record TextComposed(string Text, int Caret, int Marked = 0) : InputEvent;
