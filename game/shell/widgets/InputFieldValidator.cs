using Engine;

namespace Duzoru.View.Common;

/// <summary>Keeps characters out of a field that other players' devices may not be able to show.</summary>
public sealed class InputFieldValidator : Component
{
    const char Instead = '●';

    protected override void OnStarted() =>
        Get<TextInput>()!.Validate = static (_, _, letter) => char.IsSurrogate(letter) ? Instead : letter;
}
