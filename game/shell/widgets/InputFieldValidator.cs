using Engine;

namespace Duzoru.View.Common;

/// <summary>Keeps characters out of a field that other players' devices may not be able to show.</summary>
public sealed class InputFieldValidator : Component
{
    const char Instead = '●';

    protected override void OnStarted() => Get<TextInput>()!.Validate = static (_, _, letter) => letter switch
    {
        // they only join others or colour them
        >= '\ufe00' and <= '\ufe0f' or '\u200d' => '\0',
        _ => char.IsSurrogate(letter) || !char.IsControl(letter) && !Text.CanShow(letter) ? Instead : letter,
    };
}
