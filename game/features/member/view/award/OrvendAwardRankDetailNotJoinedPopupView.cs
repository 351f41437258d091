/*
 * Puts the award's name into a popup and opens it; data of a type other than InitData is ignored,
 * and the popup isn't opened.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.OrvendAward;

/// <summary>Tells a player without points how to get some.</summary>
public sealed class OrvendAwardRankDetailNotJoinedPopupView : PopupView
{
    public sealed record InitData(string orvendAwardName);

    [Authored] Text orvendAwardNameText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData(var name)) return;
        orvendAwardNameText.Content = name;
        base.Show(container, data, action);
    }
}
