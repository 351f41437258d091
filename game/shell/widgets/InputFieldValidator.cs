using Engine;

namespace Duzoru.View.Common;

/// <summary>Keeps characters out of a field that other players' devices may not be able to show, and says so during the typing.</summary>
public sealed class InputFieldValidator : Component
{
    const char Instead = '●';

    [Authored] Node note = null!;

    protected override void OnStarted()
    {
        var field = Get<TextInput>()!;
        field.Validate = Check;
        field.OnEnd.Add(_ => note.Active = false);
    }

    char Check(char letter)
    {
        // they only join others or colour them
        if (letter is >= '\ufe00' and <= '\ufe0f' or '\u200d') return '\0';
        if (letter == '\n' || !char.IsSurrogate(letter) && Text.CanShow(letter)) return letter;
        note.Active = true;
        return Instead;
    }
}
