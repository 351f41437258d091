using Duzoru.View.Common;

namespace Duzoru.View.Coin;

/// <summary>The form for the player's birthday; its OK reads the fields.</summary>
public sealed class CoinAgeRegistrateDialogView : PopupView
{
    public sealed record InitialData;
}
