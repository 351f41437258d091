/*
 * Shows the entered birthday for confirmation and gives the same date and minor flag to the OK
 * button, which passes them on when pressed.
 */
using System.Globalization;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Coin;

/// <summary>Shows the birthday once more, since it can be registered only once.</summary>
public sealed class CoinBirthdayConfirmDialogView : PopupView
{
    public sealed record InitialData(DateTime birthday, bool isMinor);

    [Authored] CoinBirthdayConfirmOkButton coinBirthdayConfirmOkButton = null!;
    [Authored] Text birthdayText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var birthday, var isMinor)) return;
        // Must happen before the popup opens, or OK could send a default date. 5 March 2010 is
        // shown as 2010年3月5日.
        coinBirthdayConfirmOkButton.SetData(birthday, isMinor);
        birthdayText.Content = birthday.ToString("yyyy年M月d日", CultureInfo.InvariantCulture);
        base.Show(container, data, action);
    }
}
