using Duzoru.View.Common;

namespace Duzoru.View.Battle;

/// <summary>Says that the machine has no network. There is nothing to press: the battle closes it when the line is back.</summary>
public class DisconnectPopupView : PopupView
{
    public override void Close() { }
}
