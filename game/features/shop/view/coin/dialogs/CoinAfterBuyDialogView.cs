/*
 * Opens the popup shown after a purchase, with the old balance as a fixed number, the new one
 * counting up from it, and a chime.
 */
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Coin;

/// <summary>The crystals pour into their jar while the balance counts up.</summary>
public sealed class CoinAfterBuyDialogView : PopupView
{
    public sealed record InitialData(int beforeBalance, int afterBalance);

    /// <summary>
    /// Length of the count-up in seconds, whatever the amount bought.
    /// </summary>
    const float PouringSeconds = 1.8f;

    [Authored] Text beforeRemainCoinText = null!;
    [Authored] CountUpText afterRemainCoinText = null!;
    [Authored] SoundPlayData chime = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var before, var after)) return;
        base.Show(container, data, action);
        beforeRemainCoinText.Content = before.Grouped();
        // Sets the starting point, so that a purchase taking 300 to 800 counts from 300 and not
        // from an earlier value.
        afterRemainCoinText.Value = before;
        afterRemainCoinText.CountTo(after, PouringSeconds);
        SoundManager.Instance?.Play(chime);
    }
}
